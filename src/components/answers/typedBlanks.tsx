import { isRightTyping, markTyping } from '@/marking/blanks';
import { type Paragraph, readBlankText } from '@/marking/questionText';

import type { AnswerKind } from './answerKind';
import { GapText } from './GapText';
import { TypedBlank } from './TypedBlank';

/** A text, what belongs in its blanks, and what was typed there. */
export type TypedAnswer = {
  paragraphs: readonly Paragraph[];
  right: readonly string[];
  typed: Readonly<Record<number, string>>;
};

type Differences = {
  /** The most characters that a blank takes. */
  limit?: number;
  /** A wrong word is sent as it was typed, not in small letters. */
  isCaseKept?: boolean;
};

/** Blanks to type in. */
export const typedBlanks = ({ limit, isCaseKept }: Differences = {}): AnswerKind<TypedAnswer> => ({
  isTyped: true,
  begin: ({ qtext }) => ({ ...readBlankText(qtext), typed: {} }),
  isEmpty: ({ right, typed }) => right.length > 0 && !Object.values(typed).some(Boolean),
  isUntouched: ({ typed }) => !Object.values(typed).some((word) => word.trim()),
  mark: ({ right, typed }) =>
    markTyping(
      right,
      right.map((_, blank) => typed[blank]),
      { isCaseKept },
    ),
  View: ({ answer, onChange, isLocked, isRevealed }) => (
    <GapText
      paragraphs={answer.paragraphs}
      renderBlank={(blank) => {
        const word = answer.typed[blank] ?? '';
        const right = answer.right[blank] ?? '';
        return (
          <TypedBlank
            number={blank + 1}
            word={word}
            onType={(typed) => onChange({ ...answer, typed: { ...answer.typed, [blank]: typed } })}
            limit={limit}
            isLocked={isLocked}
            solution={isRevealed ? { right, isRight: isRightTyping(right, word) } : undefined}
          />
        );
      }}
    />
  ),
});
