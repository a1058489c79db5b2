import { useText } from '@/localisation';
import { toParagraphs } from '@/marking/questionText';

import { SpeakingPage } from './SpeakingPage';
import { useSpeakingTask } from './useSpeakingTask';

/** The student hears a lecture and tells what it was about. */
export function ReTellLecture() {
  const t = useText();
  const task = useSpeakingTask(({ answer }) => ({ answer }));
  const script = toParagraphs(task.question?.detail.answer ?? '').join(' ');
  return <SpeakingPage task={task} answer={{ label: t('VEXA_240'), text: script }} />;
}
