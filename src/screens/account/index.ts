export { Announcement } from './announcements/Announcement';
export { ContactUs } from './ContactUs';
export { LanguageScreen } from './language/LanguageScreen';
export { SelectLanguageScreen } from './language/SelectLanguageScreen';
export { EditProfileScreen } from './profile/EditProfileScreen';
export { DarkModeScreen } from './theme/DarkModeScreen';
export { WhiteLabelAccountScreen } from './WhiteLabelAccountScreen';
