import type { SavedFilters } from '@/api/records/question';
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
  saved?: RestorableFilters,
): ListPatch {
  if (!saved) return {};
  const wanted: ListFilters = {
    practiceValue: saved.practice ?? list.practiceValue,
    currentPageCount: saved.pageNumber ?? list.currentPageCount,
    searchQuestion: saved.searchText ?? '',
    ...savedBookmarks(saved),
    ...savedOrder(saved, list),
    ...(list.describeImageTypeFilter !== undefined && {
      describeImageTypeFilter: saved.diCategory ?? null,
    }),
  };
  const current = new Map<string, unknown>(Object.entries(list));
  const changes = Object.entries(wanted).filter(([name, value]) => current.get(name) !== value);
  // Bookmarks come and go without the filter: their list is always loaded again.
  if (!changes.length && !saved.isAllBookMark) return {};
  return { ...Object.fromEntries(changes), isQueListCalled: false, isSkeleton: true };
}

function savedBookmarks({ isAllBookMark, bookmark, prediction }: RestorableFilters) {
  if (isAllBookMark) return { predictValue: 4, bookmarkLevel: 0 } as const;
  if (bookmark) return { predictValue: 4, bookmarkLevel: bookmark } as const;
  return { predictValue: prediction === 1 ? 21 : 1, bookmarkLevel: '' } as const;
}

function savedOrder(
  { frequency, sortByLength, orderBy }: RestorableFilters,
  list: ListFilters,
): Pick<ListFilters, 'orderBy' | 'orderByField' | 'selectShortedData'> {
  const selectShortedData =
    sortByLength ?? (list.selectShortedData ? null : list.selectShortedData);
  if (frequency === 1)
    return { selectShortedData, orderByField: 'appeared', orderBy: list.orderBy };
  if (sortByLength)
    return {
      selectShortedData,
      orderByField: 'answer_word_count',
      orderBy: sortByLength === 2 ? 'ASC' : 'DESC',
    };
  return {
    selectShortedData,
    orderByField: 'date_created',
    orderBy: orderBy === 'ASC' ? 'ASC' : 'DESC',
  };
}
