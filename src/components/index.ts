import { later } from '@/common/later';

export { AiScorePracticeFrom } from './scores/AiScorePracticeFrom';
export { AppAuthHeader } from './AppAuthHeader';
export { AppBottomSheet } from './AppBottomSheet';
export { AppButton } from './AppButton';
export { AppButtonHeader } from './AppButtonHeader';
export { AppContainer } from './AppContainer';
export { AppContinueButton } from './AppContinueButton';
export { AppDownloadLoader } from './AppDownloadLoader';
export { AppearedModal } from './practice/questionHeader/AppearedModal';
export { AppLoader } from './AppLoader';
export { AppLoadingImage } from './AppLoadingImage';
export { AppModal } from './AppModal';
export { AppRadioButton } from './AppRadioButton';
export { AppScrollView } from './AppScrollView';
export { AppSearchBar } from './AppSearchBar';
export { AppShadow } from './AppShadow';
export { AppTargetScore } from './scores/AppTargetScore';
export { AppTextInput } from './AppTextInput';
export { AppTouchableIcon } from './AppTouchableIcon';
export { AppWhiteLabelContainer } from './AppWhiteLabelContainer';
export { AppWhiteLabelInputContainer } from './AppWhiteLabelInputContainer';
export { AreYouSureModal } from './dialogs/AreYouSureModal';
export { AudioPlayer } from './practice/AudioPlayer';
export { BottomWritingItem } from './practice/BottomWritingItem';
export { CodePushModal } from './CodePushModal';
export { CommentDeleteModal } from './dialogs/CommentDeleteModal';
export { CommentModal } from './scores/editors/CommentModal';
export { CommonErrorModal } from './dialogs/CommonErrorModal';
export { DeleteComponent } from './dialogs/DeleteComponent';
export { LanguageModal } from './practice/LanguageModal';
export { ListItem } from './ListItem';
export { LogoutModal } from './dialogs/LogoutModal';
export { MainForumCommentModal } from './scores/editors/MainForumCommentModal';
export { OptionContainer } from './OptionContainer';
export { OTPTextView } from './OTPTextView';
export { PermissionModal } from './dialogs/PermissionModal';
export { PrerequisitesModal } from './dialogs/PrerequisitesModal';
export { PressableOpacity } from './PressableOpacity';
export { QuestionNotFoundModal } from './dialogs/QuestionNotFoundModal';
export { QuestionTimer } from './practice/QuestionTimer';
export { ResetComponent } from './dialogs/ResetComponent';
export { ScoreDisappear } from './scores/ScoreDisappear';
export { SetTargetModal } from './target/SetTargetModal';
export { SkillProgress } from './scores/SkillProgress';
export { SliderList } from './photos/SliderList';
export { SoundPlayer } from './practice/SoundPlayer';
export { SpeakingDescriptiveModal } from './practice/questionHeader/SpeakingDescriptiveModal';
export { TimeTakenContainer } from './scores/TimeTakenContainer';
export { UserResponseSuggestion } from './scores/UserResponseSuggestion';
export { VoiceComponent } from './practice/VoiceComponent';
export { WordTimeLanguageContainer } from './scores/WordTimeLanguageContainer';

/** The calendar is large, and needed late. */
export const DateRangePicker = later(
  async () => (await import('./DateRangePicker')).DateRangePicker,
);
