export { BookmarkIcon, SvgImage, SvgImageWithGradient } from './bookmarks';
export type { ListPatch, Page } from './listRequest';
export { PaginationItems } from './PaginationItems';
export { PracticeFilter } from './PracticeFilter';
export { PredictionFilter } from './PredictionFilter';
export { SearchQuestion } from './SearchQuestion';
export { TotalQuestion } from './TotalQuestion';
export { type BlockProps, type QuestionListHandle, useQuestionList } from './useQuestionList';
export { type SavedList, useSavedList } from './useSavedList';
