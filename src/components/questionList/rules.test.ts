import { emptyList } from '@/store/questionList';
import { text } from '@/localisation';

import { type ListPatch, toListRequest, toPage } from './listRequest';
import { chooseLength, describeOrder, toggleDate, toggleFrequency } from './order';
import { toPageBoxes } from './pages';

const requests: [string, ListPatch, object][] = [
  ['numbers are found without their sign', { searchQuestion: '#51#2' }, { search_text: '512' }],
  ['every bookmark', { predictValue: 4, bookmarkLevel: 0 }, { bookmark_level: undefined }],
  ['blue bookmarks', { predictValue: 4, bookmarkLevel: 3 }, { filter_value: 4, bookmark_level: 3 }],
  [
    'a picture category of another type',
    { describeImageTypeFilter: 4 },
    { diCategoryId: undefined },
  ],
  ['by frequency', { orderByField: 'appeared', orderBy: 'ASC' }, { order_by: 'DESC' }],
];

test.each(requests)('the request asks for %s', (_, patch, expected) => {
  const request = toListRequest('q_speaking_read_aloud', { ...emptyList, ...patch }, false);
  expect(request).toMatchObject(expected);
});

test('an empty list has no pages and no ids', () => {
  const page = toPage({ result: [], total: 0, idList: '' });
  expect(page).toMatchObject({ totalPageNumber: 0, questionId: [] });
  expect(toPage({ result: [], total: 41, idList: '7,8' }).totalPageNumber).toBe(3);
});

test('the caption tells the order that is asked for, whatever was pressed before', () => {
  let list = { ...emptyList };
  const after = (patch: ListPatch) => {
    list = { ...list, ...patch };
    const { order_by_field, order_by } = toListRequest(undefined, list, false);
    return [describeOrder(list, text), order_by_field, order_by];
  };
  expect(after({})).toEqual(['(New to Old )', 'date_created', 'DESC']);
  expect(after(chooseLength(list, 2))).toEqual([
    '(Short to Long | Old to New )',
    'answer_word_count',
    'ASC',
  ]);
  expect(after(toggleFrequency(list))).toEqual(['(High to Low Frequency)', 'appeared', 'DESC']);
  expect(after(chooseLength(list, 0))[1]).toBe('appeared');
  expect(after(chooseLength(list, 2))[1]).toBe('answer_word_count');
  after(toggleFrequency(list));
  expect(after(toggleFrequency(list))).toEqual(['(New to Old )', 'date_created', 'DESC']);
  after(chooseLength(list, 1));
  expect(after(toggleDate(list))).toEqual(['(Old to New )', 'date_created', 'ASC']);
});

test.each([
  [0, 1, ''],
  [1, 1, '[1]'],
  [2, 1, '[1] ... 2'],
  [2, 2, '1 ... [2]'],
  [3, 1, '[1] 2 ... 3'],
  [3, 2, '[2] ... 3'],
  [3, 3, '2 ... [3]'],
  [10, 4, '[4] ... 10'],
  [10, 10, '9 ... [10]'],
])('the bar of %i pages on page %i', (total, current, bar) => {
  const boxes = toPageBoxes(current, total).map(({ page, isCurrent }) =>
    isCurrent ? `[${page}]` : `${page ?? '...'}`,
  );
  expect(boxes.join(' ')).toBe(bar);
});
