import type { QuestionDetail } from '@/api/records/question';
import type { SectionDetail } from '@/common/taskTypes';

/** What each tool of the header works on. */
export type ToolProps = {
  question: QuestionDetail;
  task: SectionDetail;
  /** Of the section. */
  color: string;
};

/** Milliseconds. The clock of an essay runs on while a tool covers the app. */
export const PATIENCE = 15_000;
