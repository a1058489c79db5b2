import { Text } from '@/components/basics';
import { useText } from '@/localisation';
import { toParagraphs, withoutTags } from '@/marking/questionText';

import { SpeakingPage } from './SpeakingPage';
import { useSpeakingTask } from './useSpeakingTask';

/** The student reads and hears of a situation and says what one would say in it. */
export function RespondToSituation() {
  const t = useText();
  const task = useSpeakingTask(({ qtext }) => ({ answer: withoutTags(qtext) }));
  const paragraphs = toParagraphs(task.question?.detail.qtext ?? '');
  return (
    <SpeakingPage task={task} answer={{ label: t('VEXA_240'), text: paragraphs.join('\n\n') }}>
      {paragraphs.map((paragraph, place) => (
        <Text key={place}>{paragraph}</Text>
      ))}
    </SpeakingPage>
  );
}
