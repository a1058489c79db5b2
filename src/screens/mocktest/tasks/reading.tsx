import { severalChoices, singleChoice } from '@/components/answers/choices';
import { dropDowns } from '@/components/answers/dropDowns';
import { paragraphOrder } from '@/components/answers/paragraphOrder';
import { wordBank } from '@/components/answers/wordBank';
import { sentPoints } from '@/marking/sentPoints';

import { markedTask } from './MarkedTask';

export const MultipleChoiceSingleAnswer = markedTask({
  type: 'q_reading_mcsa',
  instruction: 'VEXA_494',
  kind: singleChoice,
  hasQuestion: true,
  pointFields: sentPoints.read,
});

export const MultipleChoiceMultipleAnswers = markedTask({
  type: 'q_reading_mcma',
  instruction: 'VEXA_493',
  kind: severalChoices,
  hasQuestion: true,
  pointFields: sentPoints.read,
});

export const ReadingFillInTheBlanks = markedTask({
  type: 'q_reading_read_fill_blank',
  instruction: 'VEXA_495',
  kind: wordBank,
  pointFields: sentPoints.read,
});

export const ReadingWritingFillInTheBlanks = markedTask({
  type: 'q_reading_read_write_blank',
  instruction: 'VEXA_492',
  kind: dropDowns,
  pointFields: sentPoints.readAndWritten,
});

export const ReOrderParagraph = markedTask({
  type: 'q_reading_reorder',
  instruction: 'VEXA_496',
  kind: paragraphOrder,
  pointFields: sentPoints.read,
});
