import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import type { Colors } from '@/common/palette';
import { space, useStyles } from '@/common/theme';
import { Text } from '@/components/basics';
import { AreYouSureModal } from '@/components/dialogs/AreYouSureModal';
import { IndicatorScrollView } from '@/components/IndicatorScrollView';

import type { MockTaskProps } from '../mockTask';
import { TimesUpModal } from '../TimesUpModal';
import { BottomControlPanel } from './BottomControlPanel';
import { BottomControlPanelWithoutTimer } from './BottomControlPanelWithoutTimer';
import type { MockTaskRun } from './useMockTask';

type Props = {
  host: Pick<MockTaskProps, 'onPressSaveAndExit' | 'isFromRedo'>;
  task: MockTaskRun;
  instruction: string;
  /** There is nothing to send yet. */
  isEmpty?: boolean;
  /** Lies over the foot of the page, above the panel. */
  foot?: ReactNode;
  children: ReactNode;
};

/** A task with what it asks for, and the panel below. */
export function MockTaskPage({ host, task, instruction, isEmpty = false, foot, children }: Props) {
  const styles = useStyles(myStyles);
  const { course, phase, dialog, show } = task;
  const isReady = phase === 'over' ? !isEmpty : phase === 'recording';
  const Panel = course.has('recording') ? BottomControlPanel : BottomControlPanelWithoutTimer;
  const close = () => show((open) => (open === 'timesUp' ? open : undefined));
  return (
    <>
      <View style={styles.fill}>
        <IndicatorScrollView
          key={task.round} // begun anew, it shows its top
          nestedScrollEnabled
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.page}
        >
          <Text style={styles.instruction}>{instruction}</Text>
          {children}
        </IndicatorScrollView>
        {foot}
      </View>
      <Panel
        course={course}
        phase={phase}
        onPressSaveAndExit={host.onPressSaveAndExit}
        onPressRedo={() => show('redo')}
        onPressNextSkip={task.next}
        isNextBtnDisabled={!isReady && !task.isDue}
        isFromRedo={host.isFromRedo}
      />
      <AreYouSureModal
        isVisible={dialog === 'next' || dialog === 'redo'}
        onPressYes={dialog === 'redo' ? task.redo : () => task.send()}
        onPressCancel={close}
      />
      {dialog === 'timesUp' && <TimesUpModal onPress={() => task.send()} />}
    </>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    fill: { flex: 1 },
    page: { alignSelf: 'center', gap: space.l, maxWidth: 760, padding: space.l, width: '100%' },
    instruction: { color: colors.grayShade63, fontFamily: Fonts.bold, lineHeight: 22 },
  });
