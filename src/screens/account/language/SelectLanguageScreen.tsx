import { AppButtonHeader } from '@/components/AppButtonHeader';
import { AppContainer } from '@/components/AppContainer';
import { useText } from '@/localisation';

import { LanguageList } from './LanguageList';
import { useSelectLanguageScreen } from './useSelectLanguageScreen';

/** The languages of the app's texts. */
export function SelectLanguageScreen() {
  const t = useText();
  return (
    <AppContainer>
      <AppButtonHeader isWhiteLabel isImageVisible={false} title={t('VEXA_707')} />
      <LanguageList {...useSelectLanguageScreen()} />
    </AppContainer>
  );
}
