/** What the practice screens of all areas are made of. */
export { useSectionColor, useTaskType } from '../taskType';
export { MicrophoneModal } from '../dialogs/MicrophoneModal';
export { ErrorToolTipModal } from '../scores/ErrorToolTipModal';
export { UserScoreProfile } from '../scores/UserScoreProfile';
export { AnswerClock, useAnswerClock } from './AnswerClock';
export { AnswerSwitch } from './AnswerSwitch';
export { AudioPlayerCircle } from './AudioPlayerCircle';
export { BeginningCountdown } from './BeginningCountdown';
export { BottomWritingItem } from './BottomWritingItem';
export { FilterIconButton } from './FilterIconButton';
export { InterruptedScreenModal } from './InterruptedScreenModal';
export { American, British, type Language } from './LanguageModal';
export { OwnPractice } from './OwnPractice';
export { type Badge, badgesOf } from './questionHeader/badges';
export { QuestionHeader } from './questionHeader/QuestionHeader';
export { SpeakingDefinitionModal } from './questionHeader/SpeakingDefinitionModal';
export { QuestionNavigation } from './QuestionNavigation';
export { QuestionPlayer } from './QuestionPlayer';
export { QuestionTimer } from './QuestionTimer';
export { RedoOrSubmit } from './RedoOrSubmit';
export { SectionHeader } from './SectionHeader';
export { SectionHost } from './SectionHost';
export { TaskAnswer, TaskFoot } from './TaskAnswer';
export { Line, TaskPage } from './TaskPage';
export {
  type CountdownHandle,
  useBeginningCountdown,
  useCountdownValue,
} from './useBeginningCountdown';
export { useCovered, useReturned } from './useCovered';
export { useQuestionAudio } from './useQuestionAudio';
export { useQuestionBar } from './useQuestionBar';
export { useQuestionEvent } from './useQuestionEvent';
export { type Task, type TaskRules, timeSince, useTask } from './useTask';
export { newVoiceRecorder } from './voiceRecorder';
export { WrittenAnswer } from './WrittenAnswer';
