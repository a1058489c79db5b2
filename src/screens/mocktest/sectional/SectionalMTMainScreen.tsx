import { Const } from '@/common/constants';
import { emitEvents, Emitter, useAppEvent } from '@/common/events';
import { useScreenEvent } from '@/common/useScreenEvent';
import { useText } from '@/localisation';
import { useAppSelector } from '@/store';

import { RunPage, useTestRun } from '../run/RunPage';
import { SectionalContinueComponent } from './SectionalContinueComponent';
import { SectionalRun } from './SectionalRun';
import { sectionLabel } from './sectionalTest';

/** A student takes a test of one section. */
export function SectionalMTMainScreen() {
  useScreenEvent(Const.analytics.SectionalMTMainScreen);
  const t = useText();
  const test = useAppSelector(
    ({ SectionalMocktest }) => SectionalMocktest.currentSectionalMockTest,
  );
  const [run, view] = useTestRun((outside) => new SectionalRun(outside));
  // The sound of a question waits for a student who turns to another app.
  useAppEvent(emitEvents.appStateChange, (state) => Emitter.emit(emitEvents.appStates, state));

  const { section_type = 'speaking', total_time = 0 } = test ?? {};
  return (
    <RunPage
      title={t('VEXA_424')}
      run={run}
      view={view}
      intro={
        <SectionalContinueComponent
          previousQuestionSequence={section_type}
          totalTiming={total_time}
          onTimeEnd={run.continue}
        />
      }
      section={sectionLabel(section_type, view.tasks[view.index]?.category ?? section_type)}
    />
  );
}
