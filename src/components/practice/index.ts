/** What the practice screens of all areas are made of. */
export { MicrophoneModal } from '../dialogs/MicrophoneModal';
export { ErrorToolTipModal } from '../scores/ErrorToolTipModal';
export { UserScoreProfile } from '../scores/UserScoreProfile';
export { AudioPlayerCircle } from './AudioPlayerCircle';
export { BeginningCountdown } from './BeginningCountdown';
export { BottomWritingItem } from './BottomWritingItem';
export { FilterIconButton } from './FilterIconButton';
export { InterruptedScreenModal } from './InterruptedScreenModal';
export { OwnPractice } from './OwnPractice';
export { type Badge, badgesOf } from './questionHeader/badges';
export { QuestionHeader } from './questionHeader/QuestionHeader';
export { SpeakingDefinitionModal } from './questionHeader/SpeakingDefinitionModal';
export { QuestionNavigation } from './QuestionNavigation';
export { QuestionPlayer } from './QuestionPlayer';
export { QuestionTimer, useAnswerTimer } from './QuestionTimer';
export { RedoOrSubmit } from './RedoOrSubmit';
export { SectionHeader } from './SectionHeader';
export { SectionHost } from './SectionHost';
export { TaskPage } from './TaskPage';
export { useTaskType } from './taskType';
export {
  type CountdownHandle,
  useBeginningCountdown,
  useCountdownValue,
} from './useBeginningCountdown';
export { useCovered } from './useCovered';
export { useInterruption } from './useInterruption';
export { useQuestionAudio } from './useQuestionAudio';
export { useQuestionBar } from './useQuestionBar';
export { useQuestionEvent } from './useQuestionEvent';
export { type TaskRules, timeSince, useTask } from './useTask';
export { newVoiceRecorder } from './voiceRecorder';
