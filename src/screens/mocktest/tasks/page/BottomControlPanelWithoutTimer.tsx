import { ControlPanel, type ControlPanelProps } from './ControlPanel';
import type { Course, Phase } from '../Course';
import { PhaseText } from './PhaseText';

/** Under the tasks that are not spoken. Those with a sound tell how far it is. */
export const BottomControlPanelWithoutTimer = ({
  course,
  phase,
  ...buttons
}: ControlPanelProps & { course: Course; phase: Phase }) => (
  <ControlPanel {...buttons}>
    {course.has('playing') && <PhaseText course={course} phase={phase} />}
  </ControlPanel>
);
