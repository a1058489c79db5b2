import { text } from '@/localisation';

import { Images } from './images';
import { sectionColorKeys } from './palette';
import { type SectionIndex, type TaskCode, type TaskRow, taskTable } from './taskTable';

export type { SectionIndex, TaskCode };
export const sectionIndexes: SectionIndex[] = [0, 1, 2, 3];

// prettier-ignore
export const sections = [
  { category: 'speaking', nameKey: 'VEXA_98', colorKey: sectionColorKeys[0],
    picture: Images.speaking, icon: Images.MicFillIcon },
  { category: 'writing', nameKey: 'VEXA_96', colorKey: sectionColorKeys[1],
    picture: Images.writing, icon: Images.SpeakingWritingIcon },
  { category: 'reading', nameKey: 'VEXA_95', colorKey: sectionColorKeys[2],
    picture: Images.reading, icon: Images.bookRead },
  { category: 'listening', nameKey: 'VEXA_97', colorKey: sectionColorKeys[3],
    picture: Images.listening, icon: Images.headPhone },
] as const;

export type TaskType = Omit<TaskRow, 'imageFile'> & { imageFile: number };

/** Everything about the exam's task types, in the order of the lists. Each other table is a view of this one. */
export const questionTypes: readonly TaskType[] = taskTable.map((row) => ({
  ...row,
  imageFile: Images[row.imageFile],
}));

export function rowOf(code: TaskCode): TaskType {
  const found = questionTypes.find(({ type }) => type === code);
  if (!found) throw new Error(`No task type ${code}`);
  return found;
}

/** A task type as screens pass it on. */
export type SectionDetail = {
  type: TaskCode;
  sub_category: string;
  sub_category_id: number;
  activeIndex: SectionIndex;
  textName: string;
  imageFile: number;
  requestQuestionId?: number;
  score_sub_category?: string;
  is_pte_core?: true;
};

/** Looks the name up whenever it is read; a copy keeps the name of its moment. */
export function describeType(row: TaskType): SectionDetail {
  const { type, sub_category, sub_category_id, activeIndex, imageFile, nameKey } = row;
  return {
    type,
    sub_category,
    sub_category_id,
    activeIndex,
    imageFile,
    get textName() {
      return text(nameKey);
    },
  };
}

/** For score reports, which know a type by its `score_sub_category`, and the search, which knows its `type`. */
export const scoreQuestionTypes: readonly SectionDetail[] = questionTypes.map((row) =>
  Object.assign(
    describeType(row),
    { score_sub_category: row.score_sub_category },
    row.exam === 'core' && { is_pte_core: true },
  ),
);

/** Whether a type is missing from the student's form of the exam: 0 PTE Academic, 1 PTE Core. */
export const isHidden = ({ exam }: Pick<TaskType, 'exam'>, pteMode: number | undefined) =>
  (exam === 'academic' && pteMode === 1) || (exam === 'core' && pteMode === 0);

/** What a student can choose from; everything while nobody is signed in. */
export const offeredTypes = (pteMode: number | undefined, section?: SectionIndex) =>
  questionTypes.filter(
    (row) => !isHidden(row, pteMode) && (section === undefined || row.activeIndex === section),
  );

/** What the student can choose for a playlist. */
export const heardTypes = (pteMode: number | undefined) =>
  offeredTypes(pteMode).filter(({ playlistKey }) => playlistKey);

/** The record with which a list opens a type. */
export const toSectionDetail = (row: TaskType): SectionDetail => ({
  ...describeType(row),
  requestQuestionId: row.requestQuestionId,
});
