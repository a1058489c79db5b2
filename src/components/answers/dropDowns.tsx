import { type DropDown, isRightWord, markWords, toDropDowns } from '@/marking/blanks';
import { type Paragraph, readDropDownText } from '@/marking/questionText';

import type { AnswerKind } from './answerKind';
import { DropDownBlank } from './DropDownBlank';
import { blankWidth, GapText } from './GapText';

/** A text, what its blanks offer, and what was chosen for each. */
export type DropDownAnswer = {
  paragraphs: readonly Paragraph[];
  blanks: readonly DropDown[];
  chosen: Readonly<Record<number, string>>;
};

/** Blanks that each offer some words. */
export const dropDowns: AnswerKind<DropDownAnswer> = {
  begin: ({ qtext, answers }) => ({
    paragraphs: readDropDownText(qtext),
    blanks: toDropDowns(answers),
    chosen: {},
  }),
  isEmpty: ({ blanks, chosen }) => blanks.length > 0 && Object.keys(chosen).length === 0,
  mark: ({ blanks, chosen }) =>
    markWords(
      blanks.map(({ right }) => right),
      blanks.map((_, blank) => chosen[blank]),
    ),
  View: ({ answer, onChange, isRevealed, ...view }) => {
    const minWidth = blankWidth(answer.blanks.flatMap(({ options }) => options));
    return (
      <GapText
        paragraphs={answer.paragraphs}
        renderBlank={(blank) => {
          const { options = [], right = '' } = answer.blanks[blank] ?? {};
          const word = answer.chosen[blank];
          return (
            <DropDownBlank
              {...view}
              number={blank + 1}
              options={options}
              word={word}
              minWidth={minWidth}
              onChoose={(chosen) =>
                onChange({ ...answer, chosen: { ...answer.chosen, [blank]: chosen } })
              }
              solution={isRevealed ? { right, isRight: isRightWord(right, word) } : undefined}
            />
          );
        }}
      />
    );
  },
};
