import { useState } from 'react';

import { Const } from '@/common/constants';
import { useScreenEvent } from '@/common/useScreenEvent';
import { AppButtonHeader } from '@/components/AppButtonHeader';
import { AppContainer } from '@/components/AppContainer';
import { useText } from '@/localisation';

import { MockTestScoreListScreen } from '../results/MockTestScoreListScreen';
import { SwipeTabs } from '../SwipeTabs';
import { MockTestListScreen } from './MockTestListScreen';

/** All full tests, and what the student has reached in them. */
export function FullMockTestListScreen() {
  useScreenEvent(Const.analytics.MockTestDashboardScreen);
  const t = useText();
  const [index, setIndex] = useState(0);
  return (
    <AppContainer isBottomSafeArea={false}>
      <AppButtonHeader isWhiteLabel isImageVisible={false} title={t('VEXA_475')} />
      <SwipeTabs
        isSwitch
        labels={[t('VEXA_169'), t('VEXA_178')]}
        index={index}
        onIndexChange={setIndex}
      >
        {(place) =>
          place === 0 ? (
            <MockTestListScreen index={index} />
          ) : (
            <MockTestScoreListScreen index={index} />
          )
        }
      </SwipeTabs>
    </AppContainer>
  );
}
