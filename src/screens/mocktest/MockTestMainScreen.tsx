import { Const } from '@/common/constants';
import { useScreenEvent } from '@/common/useScreenEvent';
import { useText } from '@/localisation';

import { ContinueComponent } from './run/ContinueComponent';
import { FullRun } from './run/FullRun';
import { RunPage, useTestRun } from './run/RunPage';

/** A student takes a full test. */
export function MockTestMainScreen() {
  useScreenEvent(Const.analytics.FullMockStartScreen);
  const t = useText();
  const [run, view] = useTestRun((outside) => new FullRun(outside));
  return (
    <RunPage
      title={t('VEXA_475')}
      run={run}
      view={view}
      intro={
        <ContinueComponent
          previousQuetionSequence={view.section ?? 'speaking'}
          onTimeEnd={run.continue}
        />
      }
    />
  );
}
