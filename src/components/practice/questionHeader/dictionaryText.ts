import type { QuestionDetail } from '@/api/records/question';
import type { TaskCode } from '@/common/taskTypes';
import { tagsToLines, toPassage, withoutTags } from '@/marking/questionText';

type Texts = Pick<QuestionDetail, 'qtext' | 'explain_text' | 'answer' | 'transcript' | 'answers'>;

const paragraphs = (html: string) => withoutTags(toPassage(html));

const mainText = ({ qtext, explain_text, answer }: Texts) =>
  [tagsToLines(qtext), paragraphs(explain_text), paragraphs(answer)].find((text) => text.trim()) ??
  '';

const withOptions = (question: Texts) =>
  [
    mainText(question),
    ...question.answers.map(({ anstext }) => anstext.replace(/\s/g, ' ').trimStart()),
  ].join('\n');

function withBlanksFilled({ qtext, answers }: Texts) {
  let blank = 0;
  return paragraphs(qtext).replace(/\S*\[\[options\]\]\S*/g, () => answers[blank++]?.anstext ?? '');
}

const passage = ({ qtext }: Texts) => paragraphs(qtext);

const texts: Record<TaskCode, (question: Texts) => string> = {
  q_speaking_read_aloud: mainText,
  q_speaking_repeat_sentence: mainText,
  q_speaking_describe_image: mainText,
  q_speaking_retell: mainText,
  q_speaking_respond_to_situation: mainText,
  q_speaking_asq: ({ transcript, answer }) => transcript + answer,
  q_writing_summarize: passage,
  q_writing_summarize_pte_core: mainText,
  q_writing_essay: mainText,
  q_writing_email: mainText,
  q_reading_read_write_blank: withBlanksFilled,
  q_reading_read_write_blank_pte_core: withBlanksFilled,
  q_reading_mcma: mainText,
  q_reading_reorder: withOptions,
  q_reading_read_fill_blank: passage,
  q_reading_mcsa: mainText,
  q_listening_summarize: mainText,
  q_listening_summarize_pte_core: mainText,
  q_listening_mcma: withOptions,
  q_listening_fill_blank: passage,
  q_listening_hc_summary: withOptions,
  q_listening_mcsa: withOptions,
  q_listening_missing_word: withOptions,
  q_listening_highlight_words: passage,
  q_listening_write_dictation: mainText,
};

/** The words of a question that can be looked up. */
export const dictionaryText = (type: TaskCode, question: Texts): string => texts[type](question);

/** The pieces between the blanks; a line break is a piece of its own. */
export const toPieces = (text: string): string[] =>
  withoutTags(text.trim()).replaceAll('\n', ' \n ').split(' ');

/** What to look up for a piece: no punctuation, no digits; "" when nothing is left. */
export const wordOf = (piece: string): string => /[a-z][a-z-]*/i.exec(piece)?.[0] ?? '';
