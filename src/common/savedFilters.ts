import type { SavedFilters } from '@/api/records';
import type { QuestionListState } from '@/store/questionList';

type ListFilters = Pick<
  QuestionListState,
  | 'practiceValue'
  | 'currentPageCount'
  | 'orderBy'
  | 'orderByField'
  | 'predictValue'
  | 'bookmarkLevel'
  | 'searchQuestion'
  | 'selectShortedData'
> & {
  /** Playlists have no pictures. */
  describeImageTypeFilter?: number | null;
};

type ListPatch = Partial<ListFilters & Pick<QuestionListState, 'isQueListCalled' | 'isSkeleton'>>;

/** The server counts practised questions on a scale of its own. */
const practiceToSave = { 0: 1, 1: 0, 3: 2 } as const;
const practiceToList: Record<number, QuestionListState['practiceValue']> = { 0: 1, 1: 0, 2: 3 };

/** Where the student can continue: the list's filters as the server keeps them, without standard values. */
export function FilterMappingForContinueForSetInAPI(list: ListFilters): SavedFilters {
  const { bookmarkLevel, describeImageTypeFilter, selectShortedData } = list;
  return {
    practice: practiceToSave[list.practiceValue],
    pageNumber: list.currentPageCount,
    ...(list.orderBy === 'ASC' && list.orderByField === 'date_created' && { orderBy: 'ASC' }),
    ...(list.predictValue === 21 && { prediction: 1 }),
    ...(bookmarkLevel === 0 && { isAllBookMark: true }),
    ...(bookmarkLevel && { bookmark: bookmarkLevel }),
    ...(list.orderByField === 'appeared' && { frequency: 1 }),
    ...(list.searchQuestion && { searchText: list.searchQuestion }),
    ...(typeof describeImageTypeFilter === 'number' && { diCategory: describeImageTypeFilter }),
    ...(selectShortedData && { sortByLength: selectShortedData }),
  };
}

export type RestorableFilters = Omit<SavedFilters, 'practice'> & {
  practice?: QuestionListState['practiceValue'];
};

/** The server's record on the scale of the lists: do this once, when it arrives. */
export const readSavedFilters = ({ practice, ...filters }: SavedFilters): RestorableFilters => ({
  ...filters,
  practice: practice === undefined ? undefined : practiceToList[practice],
});

/** What has to change in a list to continue where the student stopped; nothing when it already fits. */
export function FilterMappingForContinueForSetInRedux(
  list: ListFilters,
  saved: RestorableFilters = {},
): ListPatch {
  const patch: ListPatch = {};
  const reloadWith = (changes: ListPatch) =>
    Object.assign(patch, changes, { isQueListCalled: false, isSkeleton: true });

  // A value that was not saved leaves the list as it is.
  const { practice = list.practiceValue, pageNumber = list.currentPageCount } = saved;
  if (practice !== list.practiceValue || pageNumber !== list.currentPageCount)
    reloadWith({ practiceValue: practice, currentPageCount: pageNumber });
  if (saved.prediction === 1 && list.predictValue !== 21) reloadWith({ predictValue: 21 });
  if (saved.orderBy === 'ASC' && list.orderBy !== 'ASC') reloadWith({ orderBy: 'ASC' });

  if (saved.isAllBookMark) reloadWith({ bookmarkLevel: 0, predictValue: 4 });
  if (saved.bookmark && saved.bookmark !== list.bookmarkLevel)
    reloadWith({ bookmarkLevel: saved.bookmark, predictValue: 4 });
  if (!saved.isAllBookMark && !saved.bookmark && list.bookmarkLevel)
    reloadWith({ bookmarkLevel: '' });

  if (saved.frequency === 1 && list.orderByField !== 'appeared')
    reloadWith({ orderByField: 'appeared' });
  if (!saved.frequency && list.orderByField === 'appeared')
    reloadWith({ orderByField: 'date_created' });

  const searchQuestion = saved.searchText ?? '';
  if (searchQuestion !== list.searchQuestion) reloadWith({ searchQuestion });
  if (saved.diCategory !== undefined && saved.diCategory !== list.describeImageTypeFilter)
    reloadWith({ describeImageTypeFilter: saved.diCategory });
  if (saved.sortByLength && saved.sortByLength !== list.selectShortedData)
    reloadWith({ selectShortedData: saved.sortByLength });
  return patch;
}
