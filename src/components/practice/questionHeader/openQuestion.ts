import type { QuestionDetail } from '@/api/records';
import { Emitter, emitEvents } from '@/common/events';
import type { SectionDetail } from '@/common/taskTypes';

/** What each tool of the header works on. */
export type ToolProps = {
  question: QuestionDetail;
  task: SectionDetail;
  /** Of the section. */
  color: string;
};

const WRITING = 1;

type Section = { activeIndex?: number };
export const isWriting = ({ activeIndex }: Section) => activeIndex === WRITING;

/** The student turns from the answer to something else: it stops for good. Only writing goes on. */
export function freeze(task: Section) {
  if (!isWriting(task)) Emitter.emit(emitEvents.freezeTimer);
}
