import type { SectionName } from '../src/api/records/mocktest.ts';
import type {
  MockTestResultDetail,
  MockTestResultListItem,
  MockTestStudentRecord,
} from '../src/api/records/mockTestResult.ts';
import { sectionNames } from './data/mockTests.ts';
import { findQuestion } from './data/questions.ts';
import { type Attempt, type MockAnswer, sequencesOf } from './mockAttempts.ts';
import type { Student } from './state.ts';

const shareOf = (fraction = ''): number | undefined => {
  const [got, total] = fraction.split('/').map(Number);
  return got !== undefined && total ? got / total : undefined;
};

/** How much of what was possible an answer has earned. */
function earnedBy({ marks }: MockAnswer): number {
  const { speaking_90, speech_transcript, listening_score, reading_score } = marks;
  if (speaking_90 !== undefined) return speaking_90 / 90;
  const { content = 0, form = 0, grammer_count = 0, vocab_range = 0 } = speech_transcript ?? {};
  if (speech_transcript) return Math.min(1, (content + form + grammer_count + vocab_range) / 8);
  return shareOf(listening_score) ?? shareOf(reading_score) ?? Number(marks.speaking_score ?? 0);
}

const average = (shares: number[]) =>
  Math.round((90 * shares.reduce((sum, share) => sum + share, 0)) / (shares.length || 1));

function scoresOf({ test, answers }: Attempt) {
  const given = [...answers.values()].filter(({ question }) => question);
  const of = (section: SectionName) =>
    // What counts for the section of a sectional test comes from all sections.
    average(
      given
        .filter(({ category }) => test.section === section || category === section)
        .map(earnedBy),
    );
  const [speaking, writing, reading, listening] = sectionNames.map(of);
  return {
    overall: average(given.map(earnedBy)),
    speaking: speaking ?? 0,
    writing: writing ?? 0,
    reading: reading ?? 0,
    listening: listening ?? 0,
  };
}

export const resultOf = (attempt: Attempt): MockTestResultListItem => ({
  id: attempt.id,
  mock_test_id: attempt.test.id,
  mock_test_name: attempt.test.name,
  created_at: attempt.created_at,
  section_type: attempt.test.section,
  ...scoresOf(attempt),
});

const recordOf = (
  { question: id, marks, ...answer }: MockAnswer,
  { id: student_mock_test_result_id, test }: Attempt,
  { record }: Student,
): MockTestStudentRecord => {
  const question = findQuestion(id);
  return {
    ...answer,
    question_id: id,
    student_id: record.student_id,
    student_name: record.student_name,
    student_image: record.student_image,
    student_mock_test_result_id,
    mock_test_id: test.id,
    practice_from: 2,
    hasLike: 0,
    likeCnt: 0,
    hasComment: 0,
    commentList: [],
    answer_compare: '',
    ...marks,
    questionInfo: question && {
      question_id: id,
      hash_id: question.number,
      hash_tags: question.title,
      explain_text_british: question.content.explain_text_british,
    },
  };
};

export function detailOfResult(attempt: Attempt, student: Student): MockTestResultDetail {
  const { id, created_at, test, answers } = attempt;
  const [one, two, three, four] = sequencesOf(test).map((each) => JSON.stringify(each));
  return {
    mock_test_result: [{ id, created_at, ...scoresOf(attempt) }],
    mock_test_detail: [
      {
        mock_test_name: test.name,
        sequence_part_1: one ?? '',
        sequence_part_2: two ?? '',
        sequence_part_3: three ?? '',
        sequence_part_4: four ?? '',
        section_type: test.section,
      },
    ],
    mock_test_student_records: [...answers.values()].map((each) =>
      recordOf(each, attempt, student),
    ),
  };
}
