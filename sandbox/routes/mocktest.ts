import type { MockTestKind } from '../../src/api/mockTestEndPoints.ts';
import type {
  MockTestData,
  MockTestList,
  MockTestListItem,
  SectionalMockTestListItem,
} from '../../src/api/records/mocktest.ts';
import { failure, success } from '../answers.ts';
import { type Calls, form, mockTestCall } from '../calls.ts';
import { catalogue, type MockTest } from '../data/mockTests.ts';
import { findQuestion } from '../data/questions.ts';
import { count, fileIfAny, number, optional, text, withDefault } from '../fields.ts';
import {
  attemptAt,
  canGoOn,
  dataOf,
  findAttempt,
  findTest,
  historyOf,
  keepAnswer,
  type MockTestHistory,
} from '../mockAttempts.ts';
import { keepFile, newId, type Student } from '../state.ts';
import { timeOnPhone } from './scores.ts';

const gone = failure('This test does not exist any more');
const anAttempt = { mock_test_id: number, student_mt_result_id: number };
const maybe = withDefault(text, '');

/** A test in a list, with what the student has done of it. */
function rowOf(test: MockTest, { attempts }: MockTestHistory) {
  const own = attempts.filter((attempt) => attempt.test.id === test.id);
  return {
    id: test.id,
    mock_test_name: test.name,
    total_question: test.questions.length,
    mock_test_tag: test.tag,
    created_at: test.created_at,
    mock_test_done: own.some(({ isFinished }) => isFinished),
    mock_test_resume: own.some(canGoOn),
  };
}
const isOf =
  (kind: MockTestKind, { record }: Student) =>
  (test: MockTest) =>
    test.kind === kind && test.exam === record.pte_mode;

/** What would be thrown away for a new test of this kind. */
const unfinished = ({ attempts }: MockTestHistory, kind: MockTestKind, section?: string) =>
  attempts.filter(
    (attempt) => canGoOn(attempt) && attempt.test.kind === kind && attempt.test.section === section,
  );

/** What both kinds of test are run with. */
const running = (kind: MockTestKind): Calls => ({
  ...mockTestCall(
    kind,
    'load',
    form({ mock_test_id: number }, ({ mock_test_id }, student, state) => {
      const history = historyOf(student, state);
      const test = findTest(mock_test_id, history);
      if (test?.kind !== kind) return gone;
      return success<MockTestData>(dataOf(attemptAt(test, history, state), student, state));
    }),
  ),

  ...mockTestCall(
    kind,
    'saveRequirements',
    form(
      { writing_language: text, mock_test_id: number, is_requirement_complete: number },
      ({ writing_language, mock_test_id }, student, state) => {
        const history = historyOf(student, state);
        const test = findTest(mock_test_id, history);
        if (!test) return gone;
        Object.assign(attemptAt(test, history, state), { writing_language, isReady: true });
        return success(null);
      },
    ),
  ),

  ...mockTestCall(
    kind,
    'submitAnswer',
    form(
      {
        ...anAttempt,
        category: text,
        sub_category: text,
        question_id: number,
        answer: text,
        user_answer: text,
        student_time: text,
        total_time_taken: text,
        other_details: text,
        question_position: optional(number),
        id: optional(number),
        audio_duration: count,
        language_pref: count,
        reading_id: maybe,
        listening_id: maybe,
        writing_score: maybe,
        time_taken: maybe,
        audio_document: optional(fileIfAny),
      },
      ({ student_mt_result_id, question_id, id, audio_document, ...given }, student, state) => {
        const attempt = findAttempt(student_mt_result_id, historyOf(student, state));
        if (!attempt) return gone;
        const answer = {
          id: id ?? newId(state),
          question: question_id,
          category: given.category,
          sub_category: given.sub_category,
          user_time: timeOnPhone(given.student_time),
          audio_mp3: audio_document ? keepFile(state, audio_document) : '',
          redo_status: id === undefined ? 0 : 1,
        };
        keepAnswer(attempt, answer, findQuestion(question_id), given);
        return success({});
      },
    ),
  ),

  ...mockTestCall(
    kind,
    'saveAndResume',
    form(
      { ...anAttempt, current_part: text, current_time: text, current_question: number },
      ({ student_mt_result_id, current_part, current_time, current_question }, student, state) => {
        const attempt = findAttempt(student_mt_result_id, historyOf(student, state));
        const place = { question: current_question, time: current_time };
        attempt?.places.set(current_part, place);
        return attempt ? success({}) : gone;
      },
    ),
  ),

  ...mockTestCall(
    kind,
    'saveAndExit',
    form({ ...anAttempt, current_section: text }, (fields, student, state) => {
      const attempt = findAttempt(fields.student_mt_result_id, historyOf(student, state));
      attempt?.closed.add(fields.current_section);
      return attempt ? success({}) : gone;
    }),
  ),

  ...mockTestCall(
    kind,
    'processResult',
    form(anAttempt, ({ student_mt_result_id }, student, state) => {
      const attempt = findAttempt(student_mt_result_id, historyOf(student, state));
      if (!attempt?.closed.size) return gone;
      attempt.isFinished = true;
      return success({});
    }),
  ),

  ...mockTestCall(
    kind,
    'deleteUnfinished',
    form({ section_type: optional(text) }, ({ section_type }, student, state) => {
      const history = historyOf(student, state);
      const ended = unfinished(history, kind, section_type);
      history.attempts = history.attempts.filter((attempt) => !ended.includes(attempt));
      return success(null);
    }),
  ),
});

const full: Calls = {
  ...mockTestCall(
    'full',
    'list',
    form({ device_id: text }, (_, student, state) => {
      const history = historyOf(student, state);
      const rows = (tests: MockTest[]): MockTestListItem[] =>
        tests.filter(isOf('full', student)).map((test) => ({
          ...rowOf(test, history),
          name: test.name.replace('Full Mock ', ''),
          cyo_status: test.pattern ? 1 : 0,
          mts_cyo_name: test.pattern ?? '',
        }));
      return success<MockTestList>({
        mock_test_list: rows(catalogue),
        cyo_mock_test_list: rows(history.composed),
        resume_test_count: unfinished(history, 'full').length,
      });
    }),
  ),
  ...mockTestCall(
    'full',
    'startPart',
    form({ ...anAttempt, current_section: text }, () => success({})),
  ),
  ...mockTestCall(
    'full',
    'deleteComposed',
    form({ mock_test_id: number }, ({ mock_test_id }, student, state) => {
      const history = historyOf(student, state);
      history.composed = history.composed.filter(({ id }) => id !== mock_test_id);
      return success(null);
    }),
  ),
};

const sectional: Calls = {
  ...mockTestCall(
    'sectional',
    'list',
    form({}, (_, student, state) => {
      const history = historyOf(student, state);
      const resumable = (section: string) => unfinished(history, 'sectional', section).length;
      const rows = catalogue
        .filter(isOf('sectional', student))
        .map((test): SectionalMockTestListItem => ({
          ...rowOf(test, history),
          section_type: test.section ?? 'speaking',
          total_time: 30,
        }));
      return success({
        mock_test_list: rows,
        speaking_resume_test_count: resumable('speaking'),
        writing_resume_test_count: resumable('writing'),
        reading_resume_test_count: resumable('reading'),
        listening_resume_test_count: resumable('listening'),
      });
    }),
  ),
  ...mockTestCall(
    'sectional',
    'finish',
    form({ ...anAttempt, section_type: text }, () => success({})),
  ),
};

export const mockTestCalls: Calls = {
  ...running('full'),
  ...running('sectional'),
  ...full,
  ...sectional,
};
