import { type ComponentType, lazy } from 'react';

import type { RouteParams } from '@/common/navigation';
import { Announcement } from '@/screens/account/announcements/Announcement';
import { ContactUs } from '@/screens/account/ContactUs';
import { LanguageScreen } from '@/screens/account/language/LanguageScreen';
import { SelectLanguageScreen } from '@/screens/account/language/SelectLanguageScreen';
import { EditProfileScreen } from '@/screens/account/profile/EditProfileScreen';
import { DarkModeScreen } from '@/screens/account/theme/DarkModeScreen';
import { WhiteLabelAccountScreen } from '@/screens/account/WhiteLabelAccountScreen';
import { WhiteLabelInstitute } from '@/screens/auth/WhiteLabelInstitute';
import { WhiteLabelLogin } from '@/screens/auth/WhiteLabelLogin';
import { WhiteLabelOtpVerification } from '@/screens/auth/WhiteLabelOtpVerification';
import { ReadingDetailScreen } from '@/screens/reading/ReadingDetailScreen';
import { AppearedScreen } from '@/screens/practice/appeared/AppearedScreen';
import { CityScreen } from '@/screens/practice/appeared/CityScreen';
import { QuestionListScreen } from '@/screens/practice/questionList/QuestionListScreen';
import { SearchScreen } from '@/screens/practice/search/SearchScreen';
import { SectionScreen } from '@/screens/practice/sections/SectionScreen';
import { WhiteLabelHomeScreen } from '@/screens/home/WhiteLabelHomeScreen';
import { SpeakingDetailScreen } from '@/screens/speaking/SpeakingDetailScreen';

import { MaintenanceScreen } from './maintenance/MaintenanceScreen';
import { NotThereYet } from './NotThereYet';

/** Brings the renderer of the institute's HTML with it. */
const AnnouncementDetail = lazy(() => import('@/screens/account/announcements/AnnouncementDetail'));
/** Nobody needs it before the first answer. */
const SpeakingScoreDetailsScreen = lazy(
  () => import('@/screens/speaking/score/SpeakingScoreDetailsScreen'),
);
const StrategiesScreen = lazy(() => import('@/screens/study/strategies/StrategiesScreen'));
const StrategiesDetailsScreen = lazy(
  () => import('@/screens/study/strategies/StrategiesDetailsScreen'),
);
/** The audio playlists. */
const AudioSections = lazy(() => import('@/screens/playlists/AudioSections'));
const AudioSectionQuestionList = lazy(() => import('@/screens/playlists/AudioSectionQuestionList'));
const TrackPlayer = lazy(() => import('@/screens/playlists/player/TrackPlayer'));

export type Screens = Partial<Record<keyof RouteParams, ComponentType>>;

export const signInScreens: Screens = {
  WhiteLabelInstituteCode: WhiteLabelInstitute,
  WhiteLabelLogin,
  WhiteLabelOtpVerification,
};

export const tabScreens: Screens = {
  WhiteLabelHomeScreen,
  StrategiesScreen,
  StudyPlanScreen: NotThereYet,
  WhiteLabelAccount: WhiteLabelAccountScreen,
};

/** What opens above the tabs, area by area. */
export const pushedScreens: Screens = {
  MaintenanceScreen,

  EditProfileScreen,
  LanguageScreen,
  DarkModeScreen,
  SelectLanguageScreen,
  ContactUs,
  Announcement,
  AnnouncementDetail,

  AppearedScreen,
  CityScreen,
  SectionScreen,
  QuestionListScreen,
  SearchScreen,

  SpeakingDetailsScreen: SpeakingDetailScreen,
  SpeakingScoreDetailsScreen,
  WritingDetailsScreen: NotThereYet,
  WritingScoreDetailsScreen: NotThereYet,
  ReadingDetailsScreen: ReadingDetailScreen,
  ReadingScoreDetailsScreen: NotThereYet,
  ListeningDetailsScreen: NotThereYet,
  ListeningScoreScreen: NotThereYet,

  FullMockStartScreen: NotThereYet,
  FullMockTestListScreen: NotThereYet,
  MockTestEndScreen: NotThereYet,
  MockTestScoreScreen: NotThereYet,
  MTInstructionScreen: NotThereYet,
  SystemRequirementScreen: NotThereYet,
  SectionalMockTestScreen: NotThereYet,
  SectionalMTListScreen: NotThereYet,
  SectionalMTTabsScreen: NotThereYet,
  SectionalMTMainScreen: NotThereYet,
  SectionalMTScoreScreen: NotThereYet,
  RedoForMockTestScreen: NotThereYet,
  QuestionPatternScreen: NotThereYet,
  ManualQuestionSelectionScreen: NotThereYet,
  AutoManualTabScreen: NotThereYet,

  GrammarScreen: NotThereYet,
  PredictionScreen: NotThereYet,
  TemplateScreen: NotThereYet,
  ScoreFeedbackReportScreen: NotThereYet,
  VocabBankCategoryScreen: NotThereYet,
  VocabBankScreen: NotThereYet,
  StrategiesDetailsScreen,
  DetailAnalyticsScreen: NotThereYet,
  MockTestAndSectionalMockTestAnalyticsScreen: NotThereYet,

  AudioSections,
  AudioSectionQuestionList,
  TrackPlayer,
};
