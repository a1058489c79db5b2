import { dropDowns } from '@/components/answers/dropDowns';
import { TaskAnswer } from '@/components/practice/TaskAnswer';
import { sentPoints } from '@/marking/sentPoints';

import { ReadingTaskPage } from './ReadingTaskPage';
import { useReadingTask } from './useReadingTask';

/** A text with drop-downs in it. */
export function ReadingAndWritingFIB() {
  const task = useReadingTask(dropDowns, {
    acceptsEmpty: true,
    pointFields: sentPoints.readAndWritten,
  });
  return (
    <ReadingTaskPage task={task}>
      <TaskAnswer kind={dropDowns} task={task} />
    </ReadingTaskPage>
  );
}
