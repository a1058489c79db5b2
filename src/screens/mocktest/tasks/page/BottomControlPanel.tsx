import { ControlPanel, type ControlPanelProps } from './ControlPanel';
import type { Course, Phase } from '../Course';
import { SpeakingProgress } from './SpeakingProgress';

/** Under the spoken tasks. */
export const BottomControlPanel = ({
  course,
  phase,
  ...buttons
}: ControlPanelProps & { course: Course; phase: Phase }) => (
  <ControlPanel {...buttons}>
    <SpeakingProgress course={course} phase={phase} />
  </ControlPanel>
);
