import { type ComponentType, lazy } from 'react';

import { Screen } from '@/common';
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

import { MaintenanceScreen } from './maintenance/MaintenanceScreen';
import { NotThereYet } from './NotThereYet';

/** Brings the renderer of the institute's HTML with it. */
const AnnouncementDetail = lazy(() => import('@/screens/account/announcements/AnnouncementDetail'));

type Row = [name: keyof RouteParams, screen: ComponentType];

export const signInScreens: Row[] = [
  [Screen.WhiteLabelInstituteCode, WhiteLabelInstitute],
  [Screen.WhiteLabelLogin, WhiteLabelLogin],
  [Screen.WhiteLabelOtpVerification, WhiteLabelOtpVerification],
];

export const tabScreens: Row[] = [
  [Screen.WhiteLabelHomeScreen, NotThereYet],
  [Screen.StrategiesScreen, NotThereYet],
  [Screen.StudyPlanScreen, NotThereYet],
  [Screen.WhiteLabelAccount, WhiteLabelAccountScreen],
];

/** What opens above the tabs, area by area. */
export const pushedScreens: Row[] = [
  [Screen.MaintenanceScreen, MaintenanceScreen],

  [Screen.EditProfileScreen, EditProfileScreen],
  [Screen.LanguageScreen, LanguageScreen],
  [Screen.DarkModeScreen, DarkModeScreen],
  [Screen.SelectLanguageScreen, SelectLanguageScreen],
  [Screen.ContactUs, ContactUs],
  [Screen.Announcement, Announcement],
  [Screen.AnnouncementDetail, AnnouncementDetail],

  [Screen.AppearedScreen, AppearedScreen],
  [Screen.CityScreen, CityScreen],
  [Screen.SectionScreen, SectionScreen],
  [Screen.QuestionListScreen, QuestionListScreen],
  [Screen.SearchScreen, SearchScreen],

  [Screen.SpeakingDetailsScreen, NotThereYet],
  [Screen.SpeakingScoreDetailsScreen, NotThereYet],
  [Screen.WritingDetailsScreen, NotThereYet],
  [Screen.WritingScoreDetailsScreen, NotThereYet],
  [Screen.ReadingDetailsScreen, ReadingDetailScreen],
  [Screen.ReadingScoreDetailsScreen, NotThereYet],
  [Screen.ListeningDetailsScreen, NotThereYet],
  [Screen.ListeningScoreScreen, NotThereYet],

  [Screen.FullMockStartScreen, NotThereYet],
  [Screen.FullMockTestListScreen, NotThereYet],
  [Screen.MockTestEndScreen, NotThereYet],
  [Screen.MockTestScoreScreen, NotThereYet],
  [Screen.MTInstructionScreen, NotThereYet],
  [Screen.SystemRequirementScreen, NotThereYet],
  [Screen.SectionalMockTestScreen, NotThereYet],
  [Screen.SectionalMTListScreen, NotThereYet],
  [Screen.SectionalMTTabsScreen, NotThereYet],
  [Screen.SectionalMTMainScreen, NotThereYet],
  [Screen.SectionalMTScoreScreen, NotThereYet],
  [Screen.RedoForMockTestScreen, NotThereYet],
  [Screen.QuestionPatternScreen, NotThereYet],
  [Screen.ManualQuestionSelectionScreen, NotThereYet],
  [Screen.AutoManualTabScreen, NotThereYet],

  [Screen.GrammarScreen, NotThereYet],
  [Screen.PredictionScreen, NotThereYet],
  [Screen.TemplateScreen, NotThereYet],
  [Screen.ScoreFeedbackReportScreen, NotThereYet],
  [Screen.VocabBankCategoryScreen, NotThereYet],
  [Screen.VocabBankScreen, NotThereYet],
  [Screen.StrategiesDetailsScreen, NotThereYet],
  [Screen.DetailAnalyticsScreen, NotThereYet],
  [Screen.MockTestAndSectionalMockTestAnalyticsScreen, NotThereYet],

  [Screen.AudioSections, NotThereYet],
  [Screen.AudioSectionQuestionList, NotThereYet],
  [Screen.TrackPlayer, NotThereYet],
];
