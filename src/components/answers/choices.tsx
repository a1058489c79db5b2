import { markChoices, markSingleChoice, type Option, toOptions } from '@/marking/choices';

import type { AnswerKind } from './answerKind';
import { ChoiceList } from './ChoiceList';

/** Options, and the letters of the chosen ones. */
export type Choice = { options: readonly Option[]; chosen: readonly string[] };

const begin: AnswerKind<Choice>['begin'] = ({ answers }) => ({
  options: toOptions(answers),
  chosen: [],
});
const isEmpty = ({ options, chosen }: Choice) => options.length > 0 && chosen.length === 0;

/** One right option of several. */
export const singleChoice: AnswerKind<Choice> = {
  begin,
  isEmpty,
  mark: ({ options, chosen }) => markSingleChoice(options, chosen[0]),
  View: ({ answer, onChange, ...view }) => (
    <ChoiceList
      {...view}
      {...answer}
      onPress={(letter) => onChange({ ...answer, chosen: [letter] })}
    />
  ),
};

/** Several right options; a second tap takes one back. */
export const severalChoices: AnswerKind<Choice> = {
  begin,
  isEmpty,
  mark: ({ options, chosen }) => markChoices(options, chosen),
  View: ({ answer, onChange, ...view }) => (
    <ChoiceList
      {...view}
      {...answer}
      isMultiple
      onPress={(letter) => {
        const others = answer.chosen.filter((other) => other !== letter);
        const isTakenBack = others.length < answer.chosen.length;
        onChange({ ...answer, chosen: isTakenBack ? others : [...others, letter] });
      }}
    />
  ),
};
