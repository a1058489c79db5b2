import type { SavedFilters } from '@/api/records/question';
import { emptyList } from '@/store/questionList';

import {
  FilterMappingForContinueForSetInAPI,
  FilterMappingForContinueForSetInRedux,
  readSavedFilters,
} from './savedFilters';

type List = Parameters<typeof FilterMappingForContinueForSetInAPI>[0];
const standard: List = { ...emptyList, describeImageTypeFilter: null };

const saves: [string, Partial<List>, SavedFilters][] = [
  ['standard filters', {}, { practice: 2, pageNumber: 1 }],
  [
    'not practised, predictions, by frequency',
    {
      practiceValue: 1,
      predictValue: 21,
      orderByField: 'appeared',
      orderBy: 'ASC',
      currentPageCount: 3,
    },
    { practice: 0, pageNumber: 3, prediction: 1, frequency: 1 },
  ],
  [
    'oldest first, bookmarks of any colour',
    { orderBy: 'ASC', predictValue: 4, bookmarkLevel: 0 },
    { practice: 2, pageNumber: 1, orderBy: 'ASC', isAllBookMark: true },
  ],
  [
    'short answers first, blue bookmarks',
    {
      orderBy: 'ASC',
      orderByField: 'answer_word_count',
      selectShortedData: 2,
      predictValue: 4,
      bookmarkLevel: 3,
    },
    { practice: 2, pageNumber: 1, sortByLength: 2, bookmark: 3 },
  ],
  [
    'practised pictures of a category, searched',
    { practiceValue: 0, searchQuestion: 'whale', describeImageTypeFilter: 7 },
    { practice: 1, pageNumber: 1, searchText: 'whale', diCategory: 7 },
  ],
];

test.each(saves)('saves and finds again: %s', (_, changes, saved) => {
  const list = { ...standard, ...changes };
  expect(FilterMappingForContinueForSetInAPI(list)).toEqual(saved);

  const { isAllBookMark } = saved;
  expect(FilterMappingForContinueForSetInRedux(list, readSavedFilters(saved))).toEqual(
    isAllBookMark ? { isQueListCalled: false, isSkeleton: true } : {},
  );
});

const restores: [string, Partial<List>, SavedFilters | undefined, object][] = [
  ['without a record the list stays', { practiceValue: 0, currentPageCount: 4 }, undefined, {}],
  ['a record without a page keeps the page', { currentPageCount: 4 }, { practice: 2 }, {}],
  [
    'an unknown practice filter is not taken over',
    { practiceValue: 0 },
    { practice: 9, pageNumber: 2 },
    { practiceValue: 0, currentPageCount: 2 },
  ],
  [
    'another colour',
    { bookmarkLevel: 3, predictValue: 4 },
    { practice: 2, pageNumber: 1, bookmark: 2 },
    { bookmarkLevel: 2, predictValue: 4 },
  ],
  [
    'search, frequency and colour that were not saved are taken back',
    { bookmarkLevel: 3, predictValue: 4, searchQuestion: 'whale', orderByField: 'appeared' },
    { practice: 2, pageNumber: 1 },
    { bookmarkLevel: '', predictValue: 1, searchQuestion: '', orderByField: 'date_created' },
  ],
  [
    'a length order that was not saved is taken back with its direction',
    { selectShortedData: 2, orderByField: 'answer_word_count', orderBy: 'ASC' },
    { practice: 2, pageNumber: 1 },
    { selectShortedData: null, orderByField: 'date_created', orderBy: 'DESC' },
  ],
  [
    'short answers first, in place of predictions',
    { predictValue: 21 },
    { practice: 2, pageNumber: 1, sortByLength: 2 },
    {
      predictValue: 1,
      selectShortedData: 2,
      orderByField: 'answer_word_count',
      orderBy: 'ASC',
    },
  ],
];

test.each(restores)('%s', (_, changes, saved, expected) => {
  const list = { ...standard, ...changes };
  const patch = FilterMappingForContinueForSetInRedux(list, saved && readSavedFilters(saved));
  const reload = { isQueListCalled: false, isSkeleton: true };
  expect({ ...list, ...patch }).toEqual(
    Object.keys(expected).length ? { ...list, ...expected, ...reload } : list,
  );
});
