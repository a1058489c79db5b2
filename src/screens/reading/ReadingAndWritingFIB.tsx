import { dropDowns } from '@/components/answers/dropDowns';
import { TaskAnswer } from '@/components/practice/TaskAnswer';

import { ReadingTaskPage } from './ReadingTaskPage';
import { useReadingTask } from './useReadingTask';

/** A text with drop-downs in it. It counts for writing, too. */
export function ReadingAndWritingFIB() {
  const task = useReadingTask(dropDowns, {
    acceptsEmpty: true,
    pointFields: (fraction) => ({ reading_id: fraction, writing_score: fraction }),
  });
  return (
    <ReadingTaskPage task={task}>
      <TaskAnswer kind={dropDowns} task={task} />
    </ReadingTaskPage>
  );
}
