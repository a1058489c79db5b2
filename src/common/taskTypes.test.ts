import { Const } from './constants';
import { darkMode, lightMode } from './palette';
import { offeredTypes, questionTypes, scoreQuestionTypes, type TaskCode } from './taskTypes';

test('each form of the exam has its own task types', () => {
  const offers = (type: TaskCode) =>
    [0, 1, undefined].map((pteMode) => offeredTypes(pteMode).some((row) => row.type === type));
  expect(offers('q_speaking_read_aloud')).toEqual([true, true, true]);
  expect(offers('q_listening_hc_summary')).toEqual([true, false, true]);
  expect(offers('q_writing_email')).toEqual([false, true, true]);
});

test('no two task types share a number by which others know them', () => {
  for (const column of ['requestQuestionId', 'notification', 'searchPosition'] as const)
    expect(new Set(questionTypes.map((row) => row[column])).size).toBe(questionTypes.length);
  const places = questionTypes.map((row) => `${row.activeIndex}/${row.sub_category_id}`);
  expect(new Set(places).size).toBe(questionTypes.length);
});

test('every table tells the same of an odd task type', () => {
  const type = 'q_listening_highlight_words';
  expect(scoreQuestionTypes.find((row) => row.score_sub_category === 'listening-hiw')?.type).toBe(
    type,
  );
  expect(Const.notificationTypes[23]).toMatchObject({ type, screen: 'QuestionListScreen' });
  const section = { index: 3, name: 'Highlight Incorrect Words' };
  expect(Const.totalScoreForEachModuleInCYO[type]).toEqual(section);
  expect(Const.mtAndSMTSectionNameAndColor(darkMode.colors).listening_hiw_score).toEqual({
    ...section,
    color: darkMode.colors.themeDarkBlueDM1,
  });
  expect(Const.mtAndSMTSectionFillTime(lightMode.colors).listening_hiw_time_format).toMatchObject({
    fillKey: 'listening_hiw_fill',
  });
});
