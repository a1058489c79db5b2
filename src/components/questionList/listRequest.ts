import type { QuestionListPage } from '@/api/records/question';
import type { TaskCode } from '@/common/taskTypes';
import type { QuestionListState } from '@/store/questionList';

export type ListState = QuestionListState & {
  /** A picture category of Describe Image. */
  describeImageTypeFilter?: number | null;
};
export type ListPatch = Partial<ListState>;

const PAGE_SIZE = 20;

/** Lists by frequency begin with the most frequent; a chosen length comes before the date. */
function directionOf({ orderByField, orderBy, selectShortedData }: ListState) {
  if (orderByField === 'appeared' || selectShortedData === 1) return 'DESC';
  return selectShortedData === 2 ? 'ASC' : orderBy;
}

/** Asks for the page of a list that its state describes. */
export const toListRequest = (
  type: TaskCode | undefined,
  list: ListState,
  needAllQIds: boolean,
) => ({
  questionType: type,
  search_text: list.searchQuestion.replaceAll('#', ''), // students write #512 for a number
  filter_value: list.predictValue,
  practice_value: list.practiceValue,
  page: list.currentPageCount,
  order_by_field: list.orderByField,
  order_by: directionOf(list),
  needAllQIds,
  pageSize: PAGE_SIZE,
  diCategoryId: type === 'q_speaking_describe_image' ? list.describeImageTypeFilter : undefined,
  // Neither "no bookmarks" nor "every colour" is a level.
  bookmark_level: list.bookmarkLevel || undefined,
});

/** What an answer changes in the list. */
export const toPage = ({ result, total, idList }: QuestionListPage) => ({
  questionList: result,
  unmarked: [],
  totalQuestionCount: total,
  totalPageNumber: Math.ceil(total / PAGE_SIZE),
  questionId: idList ? idList.split(',') : [],
  isQueListCalled: true,
  isSkeleton: false,
});
export type Page = ReturnType<typeof toPage>;
