export {
  bookmarkColor,
  BookmarkIcon,
  bookmarkLevels,
  SvgImage,
  SvgImageWithGradient,
} from './bookmarks';
export { type ListPatch, type Page, toFilterFields } from './listRequest';
export { PaginationItems } from './PaginationItems';
export { PracticeFilter } from './PracticeFilter';
export { PredictionFilter } from './PredictionFilter';
export { SearchQuestion } from './SearchQuestion';
export { TotalQuestion } from './TotalQuestion';
export { type BlockProps, type QuestionListHandle, useQuestionList } from './useQuestionList';
export { type SavedList, useSavedList } from './useSavedList';
