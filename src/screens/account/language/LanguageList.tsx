import { ScrollView } from '@/components/basics';

import { LanguageRow } from './LanguageRow';
import type { Language } from './languages';

type Props = {
  list: Language[];
  selectedLanguage: string;
  onSelectLanguage(language: Language): void;
};

export const LanguageList = ({ list, selectedLanguage, onSelectLanguage }: Props) => (
  <ScrollView showsVerticalScrollIndicator={false}>
    {list.map((language) => (
      <LanguageRow
        key={language.fileCode}
        language={language}
        isSelected={language.fileCode === selectedLanguage}
        onSelect={onSelectLanguage}
      />
    ))}
  </ScrollView>
);
