import { SpeakingPage } from './SpeakingPage';
import { useSpeakingTask } from './useSpeakingTask';

/** What the scoring takes for the length of a sentence that could not be measured. */
const USUAL_LENGTH = 2.866;

/** The student hears a sentence and says it again. */
export function RepeatSentence() {
  const task = useSpeakingTask(({ answer }, promptSeconds) => ({
    original_audio_duration: promptSeconds || USUAL_LENGTH,
    answer,
    countAverageWord: true,
  }));
  return <SpeakingPage task={task} answer={{ text: task.question?.detail.answer }} />;
}
