import type { Fields } from './fields';

/** An answer on its way to the server. What the student said, wrote or chose is `given` everywhere in the app. */
export type AnswerFields = Fields & { given: string };

/** Only here it has the server's name. */
export const toAnswer = ({ given, ...fields }: AnswerFields): Fields => ({
  user_answer: given,
  ...fields,
});
