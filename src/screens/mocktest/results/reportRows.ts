import type { MockTestKind } from '@/api/mockTestEndPoints';
import type { MockTestResultDetail, MockTestStudentRecord } from '@/api/records/mockTestResult';
import { sections, type SectionIndex, sectionIndexes } from '@/common/taskTypes';

/** The slugs of a test's tasks in their order; none when the text makes no sense. */
function readSequence(sequence = ''): unknown[] {
  try {
    return Object.values(JSON.parse(sequence) ?? {});
  } catch {
    return [];
  }
}

/** Answers whose place is unknown stand first; those of one place keep the order in which they came. */
const sortBy = (
  records: readonly MockTestStudentRecord[],
  placeOf: (record: MockTestStudentRecord) => number,
) => records.toSorted((a, b) => placeOf(a) - placeOf(b));

const categories: readonly string[] = sections.map(({ category }) => category);

/**
 * The answers that a report lists: by section for a full test, each in the order of its tasks; for a sectional
 * test all in one.
 */
export function rowsOf(
  kind: MockTestKind,
  detail: MockTestResultDetail,
): MockTestStudentRecord[][] {
  // What students say of themselves has no score.
  const answers = detail.mock_test_student_records.filter(
    ({ sub_category }) => sub_category !== 'intro',
  );
  if (kind === 'sectional')
    return [sortBy(answers, ({ category }) => categories.indexOf(category))];
  const [test] = detail.mock_test_detail;
  const orders = [
    test?.sequence_part_1,
    test?.sequence_part_2,
    test?.sequence_part_3,
    test?.sequence_part_4,
  ].map(readSequence);
  return sectionIndexes.map((index) =>
    sortBy(
      answers.filter(({ category }) => category === categories[index]),
      ({ sub_category }) => orders[index]?.indexOf(sub_category) ?? -1,
    ),
  );
}

/** The section that a sectional test is about, by the first of these names that is one. */
export const sectionNamed = (...names: (string | undefined)[]): SectionIndex | undefined =>
  sectionIndexes.find((index) => names.includes(sections[index].category));
