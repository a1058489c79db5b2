import { markSingleChoice, type Option, toOptions } from '@/marking/choices';

import type { AnswerKind } from './answerKind';
import { ChoiceList } from './ChoiceList';

export type Choice = { options: readonly Option[]; chosen?: string };

/** One right option of several. */
export const singleChoice: AnswerKind<Choice> = {
  begin: ({ answers }) => ({ options: toOptions(answers) }),
  isEmpty: ({ chosen }) => chosen === undefined,
  mark: ({ options, chosen = '' }) => markSingleChoice(options, chosen),
  View: ({ answer, onChange, ...view }) => (
    <ChoiceList
      {...view}
      options={answer.options}
      chosen={answer.chosen === undefined ? [] : [answer.chosen]}
      onPress={(chosen) => onChange({ ...answer, chosen })}
    />
  ),
};
