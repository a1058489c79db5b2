/** The ways of answering a question. They know no screen: practice and mock tests show the same. */
export type { AnswerKind, AnswerViewProps } from './answerKind';
export { AnswerBox, WordCount } from './AnswerBox';
export { type Choice, severalChoices, singleChoice } from './choices';
export { type Draft, newDraft, useDraft } from './draft';
export { dropDowns } from './dropDowns';
export { incorrectWords } from './incorrectWords';
export { RightLetters } from './RightLetters';
export { typedBlanks } from './typedBlanks';
export { typedText } from './typedText';
export { wordBank } from './wordBank';
