import { questions } from './data/questions.ts';
import { phone } from './phone.ts';
import { type Sandbox, startSandbox } from './sandbox.ts';
import { unspoken } from './speech.ts';

let sandbox: Sandbox;
beforeEach(async () => {
  sandbox = await startSandbox();
});
afterEach(() => sandbox.close());

type Row = {
  question_id: number;
  is_prediction: number;
  isPracticed: number;
  appearedCount: number;
};
const readAloud = { questionType: 'q_speaking_read_aloud', practice_value: 3, filter_value: 1 };

test('a list is filtered, sorted and paged, and names all its questions', async () => {
  const { signIn, form, json } = phone(sandbox);
  await signIn('amy');
  const list = async (wish: Record<string, string | number>) => {
    const { data } = await form('questions', { ...readAloud, pageSize: 20, page: 1, ...wish });
    const { total, idList }: { total: number; idList: string } = data;
    const rows: Row[] = data.result;
    return { total, rows, ids: idList.split(',').map(Number) };
  };

  const [first, last] = [await list({}), await list({ page: 3 })];
  expect(first).toMatchObject({ total: 50, rows: { length: 20 }, ids: { length: 50 } });
  expect(last.rows.map((row) => row.question_id)).toEqual(first.ids.slice(40));

  const predicted = await list({ filter_value: 21, practice_value: 1, order_by_field: 'appeared' });
  expect(predicted.ids).toHaveLength(predicted.total);
  expect(predicted.rows.every((row) => row.is_prediction && !row.isPracticed)).toBe(true);
  const counts = predicted.rows.map((row) => row.appearedCount);
  expect(counts).toEqual(counts.toSorted((a, b) => b - a));

  const question = { question_type: readAloud.questionType, question_id: first.ids[0] ?? 0 };
  await json('questions/doBookmarkOrFrequency', { ...question, value: 3, bookmark_level: 2 });
  const purple = await list({ filter_value: 4, bookmark_level: 2 });
  expect(purple.ids).toContain(question.question_id);
  expect(purple.rows).toHaveLength(purple.total);

  const found = await list({ search_text: 'honeybees grows too large' });
  expect(found).toMatchObject({ total: 1, rows: [{ hash_tags: 'Bees' }] });
});

test('all sounds and pictures of the questions can be loaded', async () => {
  expect(unspoken()).toEqual([]); // after a change: npx node sandbox/makeSpeech.ts
  const files = new Set(JSON.stringify(questions).match(/(?<=sandbox:\/\/)[^"]+/g));
  expect(files.size).toBeGreaterThan(150);
  const missing = [];
  for (const file of files) {
    const { ok, headers } = await fetch(`${sandbox.url}/${file}`);
    if (!ok || !Number(headers.get('content-length'))) missing.push(file);
  }
  expect(missing).toEqual([]);
});

test('a list can be continued where the last answer was given, playlists apart', async () => {
  const { signIn, json } = phone(sandbox);
  await signIn('dev');
  const type = { question_type: 'q_reading_mcsa' };
  const saved = async (isMp3: boolean) =>
    (await json('questions/getSavedFilters', { ...type, isMp3 })).data;

  const filters = { practice: 0, pageNumber: 2, prediction: 1 };
  await json('questions/saveFilters', { ...type, isMp3: false, filters });
  expect(await saved(false)).toEqual([]);
  await json('questions/updateQuestionPractice', { ...type, question_id: 8004 });
  expect(await saved(false)).toMatchObject({ last_question: 8004, filters });
  expect(await saved(true)).toEqual([]);
});
