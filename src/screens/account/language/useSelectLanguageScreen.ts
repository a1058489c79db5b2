import { useState } from 'react';

import { Const } from '@/common/constants';
import { Storage } from '@/common/storage';
import { useScreenEvent } from '@/common/useScreenEvent';
import { changeLanguage, resolvedLanguage } from '@/localisation';

import { type Language, languages } from './languages';

/** The choice of the language. One without texts stays marked until the screen closes. */
export function useSelectLanguageScreen() {
  useScreenEvent(Const.analytics.LanguageScreen);
  const [selectedLanguage, setSelectedLanguage] = useState(resolvedLanguage);

  function onSelectLanguage({ fileCode }: Language) {
    void changeLanguage(fileCode);
    void Storage.setLanguage(fileCode);
    setSelectedLanguage(fileCode);
  }

  return { list: languages, selectedLanguage, onSelectLanguage };
}
