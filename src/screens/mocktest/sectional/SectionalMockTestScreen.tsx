import { useState } from 'react';

import { Const } from '@/common/constants';
import { useScreenEvent } from '@/common/useScreenEvent';
import { AppButtonHeader } from '@/components/AppButtonHeader';
import { AppContainer } from '@/components/AppContainer';
import { useText } from '@/localisation';

import { SectionalMTTScoreTabsScreen } from '../results/SectionalMTTScoreTabsScreen';
import { SwipeTabs } from '../SwipeTabs';
import { SectionalMTTabsScreen } from './SectionalMTTabsScreen';

/** All tests of a single section, and what the student has reached in them. */
export function SectionalMockTestScreen() {
  useScreenEvent(Const.analytics.SectionalMockTestScreen);
  const t = useText();
  const [index, setIndex] = useState(0);
  return (
    <AppContainer isBottomSafeArea={false}>
      <AppButtonHeader isWhiteLabel isImageVisible={false} title={t('VEXA_424')} />
      <SwipeTabs
        isSwitch
        labels={[t('VEXA_424'), t('VEXA_178')]}
        index={index}
        onIndexChange={setIndex}
        swipeEnabled={false}
      >
        {(place) =>
          place === 0 ? (
            <SectionalMTTabsScreen activate={index === 0} />
          ) : (
            <SectionalMTTScoreTabsScreen activate={index === 1} />
          )
        }
      </SwipeTabs>
    </AppContainer>
  );
}
