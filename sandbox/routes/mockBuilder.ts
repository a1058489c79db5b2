import { paths } from '../../src/api/paths.ts';
import { type TaskCode, taskTable } from '../../src/common/taskTable.ts';
import { failure, success } from '../answers.ts';
import { type Calls, json } from '../calls.ts';
import { type Pattern, patterns } from '../data/patterns.ts';
import { type Question, questions } from '../data/questions.ts';
import { count, dictionary, number, optional, type Read, record, text } from '../fields.ts';
import { historyOf } from '../mockAttempts.ts';
import { newId, serverTime, type Student } from '../state.ts';

const autoFilter = {
  /** 0 all, 2 predictions, 3 new ones. */
  filterType1: count,
  /** 1 practised, 0 not. */
  practice: optional(number),
  /** 4 for bookmarked questions, of one colour where a level is told. */
  bookmark: optional(number),
  bookmark_level: count,
};
const filter = record({ ...autoFilter, questionFilterType: text, questionIds: optional(text) });
type Filter = Partial<Read<typeof filter>>;

const MOST_TESTS = 5;
const unknown = failure('We do not offer this pattern any more');

const findPattern = (wanted: number, { record: { pte_mode } }: Student) =>
  patterns.find(({ id, exam }) => id === wanted && exam === pte_mode);

/** The questions of a type among which a test can choose, the ones that the student picked in their order. */
function fitting(type: string, wish: Filter, { practice }: Student): Question[] {
  const ofType = questions.filter((question) => question.type === type);
  if (wish.questionFilterType === 'manual')
    return (wish.questionIds ?? '')
      .split(',')
      .flatMap((picked) => ofType.filter(({ id }) => `${id}` === picked));
  return ofType.filter(({ id, isPrediction, age }) => {
    const level = practice.bookmarks.get(id) ?? 0;
    return (
      (wish.filterType1 !== 2 || isPrediction) &&
      (wish.filterType1 !== 3 || age < 3) &&
      (wish.practice === undefined || practice.practised.has(id) === (wish.practice === 1)) &&
      (wish.bookmark !== 4 || level > 0) &&
      (!wish.bookmark_level || level === wish.bookmark_level)
    );
  });
}

/** The sections write their types down as JSON, with a time among them. */
function toRecord({ id, name, counts }: Pattern) {
  const sequence = (section: number) =>
    JSON.stringify({
      ...Object.fromEntries(
        taskTable
          .filter(({ type, activeIndex }) => activeIndex === section && counts[type])
          .map(({ type, score_sub_category }) => [type, score_sub_category]),
      ),
      time: '30',
    });
  return {
    id,
    cyo_name: name,
    sequence_part_1: sequence(0),
    sequence_part_2: sequence(1),
    sequence_part_3: sequence(2),
    sequence_part_4: sequence(3),
    ...Object.fromEntries(
      Object.entries(counts).map(([type, needed]) => [type, { questions: `${needed}` }]),
    ),
  };
}

export const mockBuilderCalls: Calls = {
  [paths.cyoPatternList]: json({}, (_, { record: { pte_mode } }) =>
    success(patterns.filter(({ exam }) => exam === pte_mode).map(toRecord)),
  ),

  [paths.cyoCheckQuestionAvailability]: json(
    { ...autoFilter, pattern_id: number, cyo_type: text, question_category: text },
    ({ pattern_id, question_category, ...wish }, student) => {
      const needed = findPattern(pattern_id, student)?.counts[question_category as TaskCode];
      if (!needed) return unknown;
      const found = fitting(question_category, wish, student).length;
      return found < needed
        ? failure(`Only ${found} of ${needed} questions fit this filter`)
        : success(null);
    },
  ),

  [paths.cyoCreate]: json(
    { pattern_id: number, cyo_type: text, questionList: optional(dictionary(filter)) },
    ({ pattern_id, cyo_type, questionList = {} }, student, state) => {
      const pattern = findPattern(pattern_id, student);
      if (!pattern) return unknown;
      const { composed } = historyOf(student, state);
      if (composed.length >= MOST_TESTS) return failure('Please delete one of your tests first');
      const chosen = taskTable.map(({ type }) => {
        const needed = pattern.counts[type] ?? 0;
        const wish = cyo_type === 'auto' ? {} : questionList[type];
        const found = wish ? fitting(type, wish, student).slice(0, needed) : [];
        return { found, isEnough: found.length === needed };
      });
      if (!chosen.every(({ isEnough }) => isEnough))
        return failure('Some questions are still missing');
      composed.push({
        kind: 'full',
        id: newId(state),
        name: `My test ${composed.length + 1}`,
        exam: pattern.exam,
        tag: '',
        questions: chosen.flatMap(({ found }) => found),
        created_at: serverTime(),
        pattern: pattern.name,
      });
      return success(null);
    },
  ),
};
