import { useState } from 'react';

import { useParams } from '@/common/navigation';
import { useTheme } from '@/common/theme';
import { AppButtonHeader } from '@/components/AppButtonHeader';
import { AppContainer } from '@/components/AppContainer';
import { Tabs } from '@/components/Tabs';
import { useText } from '@/localisation';

import type { Filter } from './useWords';
import { WordList } from './WordList';

const tabs = [
  { filter: 'all', label: 'VEXA_224' },
  { filter: 'known', label: 'VEXA_225' },
  { filter: 'unknown', label: 'VEXA_226' },
] as const satisfies { filter: Filter; label: string }[];

/** The words of a list, and those of them that the student knows or does not know. */
export function VocabBankScreen() {
  const t = useText();
  const { colors } = useTheme();
  const { type, name } = useParams('VocabBankScreen');
  const [filter, setFilter] = useState<Filter>('all');
  return (
    <AppContainer
      backgroundColor={colors.darkBlueShade}
      barStyle="light-content"
      mainContainerBackGround={colors.whiteDM4}
      isBottomSafeArea={false}
    >
      <AppButtonHeader isWhiteLabel isImageVisible={false} title={`${t('VEXA_122')} - ${name}`} />
      <Tabs
        labels={tabs.map(({ label }) => t(label))}
        chosen={tabs.findIndex((tab) => tab.filter === filter)}
        onPress={(place) => setFilter(tabs[place]?.filter ?? 'all')}
      />
      <WordList key={filter} type={type} filter={filter} />
    </AppContainer>
  );
}
