import type { MockTestData } from '../src/api/records/mocktest.ts';
import { catalogue } from './data/mockTests.ts';
import { phone } from './phone.ts';
import { type Sandbox, startSandbox } from './sandbox.ts';

let sandbox: Sandbox;
beforeEach(async () => {
  sandbox = await startSandbox();
});
afterEach(() => sandbox.close());

const tests = [
  {
    family: 'mocktest',
    list: 'mock_test_list',
    mock_test_id: 301,
    parts: [/speaking|writing/, /reading/, /listening/],
  },
  { family: 'sectionMt', list: 'list', mock_test_id: 521, parts: [/./] },
];

test.each(tests)(
  'a test of $family goes on where it stopped, until its last part is closed',
  async ({ family, list, mock_test_id, parts }) => {
    const { signIn, form } = phone(sandbox);
    await signIn('amy');
    const load = async (): Promise<MockTestData> =>
      (await form(`${family}/getMockTestQuestions`, { mock_test_id })).data;
    const row = async () => {
      const { data } = await form(`${family}/${list}`, { device_id: 'android' });
      return data.mock_test_list.find(({ id }: { id: number }) => id === mock_test_id);
    };

    const { studentMockTestResult: begun } = await load();
    expect(begun).toMatchObject({ is_requirement_complete: 0, test_resume: 0 });
    const writing_language = 'en-GB';
    const ready = { writing_language, mock_test_id, is_requirement_complete: 1 };
    await form(`${family}/saveMtRequirementDetails`, ready);
    expect(await row()).toMatchObject({ mock_test_resume: false, mock_test_done: false });

    const attempt = { mock_test_id, student_mt_result_id: begun.id };
    const { questions = [] } = catalogue.find(({ id }) => id === mock_test_id) ?? {};
    for (const [i, part] of parts.entries()) {
      const ofPart = questions.filter(({ type }) => part.test(type.split('_')[1] ?? ''));
      const place = { current_part: `part-${i + 1}`, current_time: '02:10', current_question: 2 };
      await form(`${family}/saveAndResume`, { ...attempt, ...place });
      const { studentMockTestResult, mockTestInfo } = await load();
      const kept = i ? {} : { part_1_save_question: 2, save_question: 2, save_time: '02:10' };
      const expected = { ...kept, id: begun.id, test_resume: 1, writing_language };
      expect(studentMockTestResult).toMatchObject(expected);
      expect(mockTestInfo.total_question).toBe(ofPart.length);
      expect(await row()).toMatchObject({ mock_test_resume: true });
      const current_section = ['speaking', 'reading', 'listening'][i];
      await form(`${family}/saveAndExit`, { ...attempt, current_section });
    }
    await form(`${family}/mockTestResultProcess`, attempt);
    expect(await row()).toMatchObject({ mock_test_resume: false, mock_test_done: true });
    expect((await load()).studentMockTestResult.id).not.toBe(begun.id);
  },
);
