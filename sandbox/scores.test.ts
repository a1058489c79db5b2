import { discussionPage } from '../src/api/records/forum.ts';
import { scoreRecord } from '../src/api/records/score.ts';
import { taskTable } from '../src/common/taskTable.ts';
import { questions } from './data/questions.ts';
import { phone } from './phone.ts';
import { type Sandbox, startSandbox } from './sandbox.ts';
import { scoresOf } from './scores.ts';

let sandbox: Sandbox;
beforeEach(async () => {
  sandbox = await startSandbox();
});
afterEach(() => sandbox.close());

const sent = {
  student_time: 'Sat Mar 09 2024 17:05:00 GMT+0530',
  other_details: '{}',
  total_time_taken: '01-15',
};
const readAloud = { category: 'speaking', sub_category: 'read-aloud', question_id: 1001 };

test('a spoken answer is marked word for word and heads the scores of its question', async () => {
  const { signIn, form, json } = phone(sandbox);
  await signIn('amy');
  const { data } = await form('questions/submitAnswer', {
    ...sent,
    ...readAloud,
    audio_duration: 4,
    user_answer: 'when a colony of honeybees grows to large about',
  });
  expect(scoreRecord(data)).toMatchObject({ student_id: 501, user_time: '2024-03-09 17:05:00' });
  expect(data.final_transcript_mobile).toMatch(/grows\[\[\/CORRECT]] \[\[AVERAGE]]to\[\[/);
  expect(data.speaking_90).toBeGreaterThan(10);
  expect(data.speaking_90).toBeLessThan(40);

  const scores = async (parameter: number, page: number): Promise<{ id: number }[]> =>
    (await form('questions/getCommunityScore', { ...readAloud, parameter, page })).data.list;
  expect((await scores(1, 1))[0]).toMatchObject({ id: data.id });
  expect((await scores(2, 1))[0]).toMatchObject({ id: data.id });
  expect(await scores(1, 2)).toHaveLength(1);

  await json('questions/deleteScore', { id: data.id });
  expect((await scores(1, 1)).map(({ id }) => id)).not.toContain(data.id);
});

test('every task type has scores that the app can read', () => {
  const newest = questions.filter(({ age }) => age === 0);
  expect(newest).toHaveLength(taskTable.length);
  for (const question of newest)
    for (const { record } of scoresOf(question, sandbox.state)) {
      const { speaking_90, speech_transcript, reading_score, listening_score } = record;
      const shown = speaking_90 ?? speech_transcript ?? reading_score ?? listening_score;
      expect([question.type, shown]).not.toContain(undefined);
      expect(JSON.stringify(record)).not.toMatch(/NaN|"0\/0"/);
    }
});

test('a written answer has its faults marked and explained in the same order', async () => {
  const { signIn, form } = phone(sandbox);
  await signIn('amy');
  const { data } = await form('questions/submitAnswer', {
    ...sent,
    category: 'writing',
    sub_category: 'write-essay',
    question_id: 7001,
    language_pref: 0,
    time_taken: '08:15',
    user_answer: 'Free buses are a excellent idea.  They help the the enviroment. they save time.',
  });
  const { final_text_mobile, wrong_tooltip } = scoreRecord(data).speech_transcript ?? {};
  expect(final_text_mobile).toBe(
    'Free buses are <wrong>a excellent</wrong> idea.<wrong>  </wrong>They help ' +
      '<wrong>the the</wrong> <wrong>enviroment</wrong><wrong>. t</wrong>hey save time.',
  );
  expect(wrong_tooltip?.map((fault) => fault?.suggestion)).toEqual([
    'an excellent',
    'one blank',
    'the',
    'environment',
    '. T',
  ]);
});

test('a report from the exam stands in the forum until it is taken back', async () => {
  const { signIn, form, json } = phone(sandbox);
  await signIn('amy');
  const question = { question_type: 'q_speaking_read_aloud', question_id: 1003 };
  const report = { ...question, exam_date: '2025-03-01', exam_venue_name: 'India/Punjab' };
  const { data } = await form('questions/saveAppeared', report);

  const posts = async () => {
    const page = { ...question, page: 1, pageSize: 10 };
    return discussionPage((await form('questions/getDiscussionList', page)).data).result;
  };
  const detail = async () => {
    const asked = { ...question, requireQIdList: 'false' };
    return (await form('questions/getQuestionDetail', asked)).data.detail;
  };
  expect(await posts()).toMatchObject([{ id: data[0].id, comment_type: 0 }]);
  const { appearedCount, isAppeared } = await detail();
  expect(isAppeared).toBe(true);

  await json('questions/removeAppeared', { ...question, id: data[0].reference_id });
  expect(await posts()).toEqual([]);
  expect(await detail()).toMatchObject({ appearedCount: appearedCount - 1, isAppeared: false });
});
