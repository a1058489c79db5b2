import type { QuestionAnswer, QuestionDetail } from '../../src/api/records/question.ts';
import { type TaskCode, taskTable } from '../../src/common/taskTable.ts';
import { fileAddress } from '../answers.ts';
import { spoken } from '../speech.ts';
import { charts, pictureKinds } from './charts.ts';
import { lectures } from './texts/lectures.ts';
import { readings } from './texts/readings.ts';
import { dictations, shortQuestions, spokenSentences, unfinished } from './texts/sentences.ts';
import { situations } from './texts/situations.ts';
import { type Choice, gapsOf, plain, type Topic, withGaps } from './texts/topic.ts';
import { emails, essays, ordered } from './texts/writing.ts';

type Content = Pick<
  QuestionDetail,
  | 'qtext'
  | 'qdtext'
  | 'qaudio'
  | 'qimage'
  | 'answer'
  | 'answers'
  | 'transcript'
  | 'explain_text'
  | 'explain_text_british'
  | 'multipleAudio'
>;
type Draft = { title: string; picture?: number; answerAudio?: string } & Partial<Content>;

export interface Question {
  type: TaskCode;
  /** The name under which its answers are sent. */
  sub_category: string;
  id: number;
  /** Shown to students after "#". */
  number: string;
  title: string;
  /** The newest is 0. */
  age: number;
  isPrediction: boolean;
  /** How often it was reported from the exam before the sandbox was started. */
  appeared: number;
  /** By which long and short questions are told apart. */
  words: number;
  /** The kind of picture, to filter by. */
  picture?: number;
  /** Playlists tell the answer, too. */
  answerAudio?: string;
  content: Content;
}

const topics: Topic[] = [...lectures, ...readings];
const html = (paragraphs: string[]) => paragraphs.map((text) => `<p>${text}</p>`).join('');
const textsOf = ({ paragraphs }: Topic) => paragraphs.map(({ text }) => plain(text));
const alphabetical = (texts: string[]) => texts.toSorted((a, b) => a.localeCompare(b));

/** In alphabetical order the right answers stand anywhere, and always at the same place. */
const choices = (right: string[], wrong: string[]): QuestionAnswer[] =>
  alphabetical([...right, ...wrong]).map((anstext) => ({
    anstext,
    anscheck: right.includes(anstext) ? 1 : 0,
  }));
const single = ({ right, wrong }: Pick<Choice, 'right' | 'wrong'>) => choices([right], wrong);
const whichAreTrue = 'Which of the following statements are true?';

const readAloud = (): Draft[] => {
  const heard = new Set(lectures.flatMap(textsOf));
  const inVoices = new Set(lectures.slice(0, 2).flatMap(textsOf));
  return topics.flatMap(({ paragraphs }) =>
    paragraphs.map(({ title, text }) => {
      const passage = plain(text);
      return {
        title,
        qtext: html([passage]),
        qaudio: heard.has(passage) ? spoken([passage]) : '',
        multipleAudio: inVoices.has(passage)
          ? [
              { speaker_id: 4, speaker_name: 'Male (US)', qaudio: spoken([passage], 'rms') },
              { speaker_id: 7, speaker_name: 'Male (UK)', qaudio: spoken([passage], 'awb') },
            ]
          : [],
      };
    }),
  );
};

/** Whole lectures, then their halves as short ones. */
const retell = (): Draft[] =>
  [
    ...lectures.map((topic) => ({ title: topic.title, texts: textsOf(topic) })),
    ...lectures.flatMap(({ paragraphs }) =>
      paragraphs.map(({ title, text }) => ({ title: `${title} (short)`, texts: [plain(text)] })),
    ),
  ].map(({ title, texts }) => ({
    title,
    qaudio: spoken(texts),
    answer: html(texts),
    transcript: texts.join(' '),
  }));

const summarizeText = (): Draft[] =>
  topics.map((topic) => ({ title: topic.title, qtext: html(textsOf(topic)) }));

const chooseWords = (): Draft[] =>
  topics.map(({ title, paragraphs }) => ({
    title,
    qtext: html(paragraphs.map(({ text }) => withGaps(text, () => '[[options]]'))),
    answers: paragraphs
      .flatMap(({ text }) => gapsOf(text))
      .map((options, i) => ({
        anstext: options[0] ?? '',
        anscheck: 1,
        order: i + 1,
        options: alphabetical(options),
      })),
  }));

const summarizeSpeech = (): Draft[] =>
  lectures.map((topic) => ({
    title: topic.title,
    qaudio: spoken(textsOf(topic)),
    explain_text: html(textsOf(topic)),
    transcript: textsOf(topic).join(' '),
  }));

const heardTopic = (topic: Topic) => ({
  title: topic.title,
  qaudio: spoken(textsOf(topic)),
  transcript: textsOf(topic).join(' '),
});

/** Each paragraph of the lectures, with its blanks drawn in one way or another. */
const heardWithGaps = (draw: (words: string[]) => string): Draft[] =>
  lectures.flatMap(({ paragraphs }) =>
    paragraphs.map(({ title, text }) => ({
      title,
      qaudio: spoken([plain(text)]),
      transcript: plain(text),
      qtext: html([withGaps(text, draw)]),
    })),
  );

const drafts: Record<TaskCode, () => Draft[]> = {
  q_speaking_read_aloud: readAloud,
  q_speaking_repeat_sentence: () =>
    spokenSentences.map(([title, text]) => ({
      title,
      qaudio: spoken([text]),
      answer: text,
      transcript: text,
    })),
  q_speaking_describe_image: () =>
    charts.map(({ title, name, kind }) => ({
      title,
      qimage: fileAddress(`pictures/${name}.png`),
      picture: pictureKinds[kind].id,
    })),
  q_speaking_retell: retell,
  q_speaking_asq: () =>
    shortQuestions.map(([title, text, answer]) => ({
      title,
      qaudio: spoken([text]),
      transcript: text,
      answer,
      answerAudio: spoken([answer]),
    })),
  q_speaking_respond_to_situation: () =>
    situations.map(([title, situation, task]) => ({
      title,
      qaudio: spoken([situation]),
      qtext: html([situation, task]),
    })),

  q_writing_summarize: summarizeText,
  q_writing_summarize_pte_core: summarizeText,
  q_writing_essay: () => essays.map(([title, task]) => ({ title, qtext: html([task]) })),
  q_writing_email: () =>
    emails.map(([title, task, points]) => ({
      title,
      qtext: html([task, 'In your e-mail:', ...points.map((point) => `- ${point}`)]),
    })),

  q_reading_mcsa: () =>
    topics.map((topic) => ({
      title: topic.title,
      qtext: html(textsOf(topic)),
      qdtext: topic.question.ask,
      answers: single(topic.question),
    })),
  q_reading_mcma: () =>
    topics.map((topic) => ({
      title: topic.title,
      qtext: html(textsOf(topic)),
      qdtext: whichAreTrue,
      answers: choices(topic.facts.right, topic.facts.wrong),
    })),
  q_reading_reorder: () =>
    ordered.map(([title, sentences]) => ({
      title,
      answers: alphabetical(sentences).map((anstext) => ({
        anstext,
        anscheck: sentences.indexOf(anstext) + 1,
      })),
    })),
  q_reading_read_fill_blank: () =>
    topics.map(({ title, paragraphs }) => {
      const gaps = paragraphs.flatMap(({ text }) => gapsOf(text));
      const tempting = gaps.slice(0, 3).map((words) => words.at(-1));
      const bank = new Set([...gaps.map(([right]) => right), ...tempting]);
      return {
        title,
        qtext: html(
          paragraphs.map(({ text }) => withGaps(text, ([right]) => `<strong>${right}</strong>`)),
        ),
        answers: alphabetical([...bank].map(String)).map((anstext) => ({ anstext, anscheck: 0 })),
      };
    }),
  q_reading_read_write_blank: chooseWords,
  q_reading_read_write_blank_pte_core: chooseWords,

  q_listening_summarize: summarizeSpeech,
  q_listening_summarize_pte_core: summarizeSpeech,
  q_listening_mcma: () =>
    lectures.map((topic) => ({
      ...heardTopic(topic),
      qtext: html([whichAreTrue]),
      answers: choices(topic.facts.right, topic.facts.wrong),
    })),
  q_listening_mcsa: () =>
    lectures.map((topic) => ({
      ...heardTopic(topic),
      qtext: html([topic.question.ask]),
      answers: single(topic.question),
    })),
  q_listening_fill_blank: () => heardWithGaps(([right]) => `<strong>${right}</strong>`),
  q_listening_hc_summary: () =>
    lectures.map((topic) => ({ ...heardTopic(topic), answers: single(topic.summary) })),
  q_listening_missing_word: () =>
    unfinished.map(({ title, text, ...words }) => ({
      title,
      qaudio: spoken([text]),
      transcript: `${text} ${words.right}.`,
      answers: single(words),
    })),
  q_listening_highlight_words: () =>
    heardWithGaps(([right, wrong]) => `${wrong} <strong>${right}</strong>`),
  q_listening_write_dictation: () =>
    dictations.map(([title, sentence, british = '']) => ({
      title,
      qaudio: spoken([sentence]),
      explain_text: sentence,
      explain_text_british: british,
    })),
};

const empty: Content = {
  qtext: '',
  qdtext: '',
  qaudio: '',
  qimage: '',
  answer: '',
  answers: [],
  transcript: '',
  explain_text: '',
  explain_text_british: '',
  multipleAudio: [],
};

export const questions: Question[] = taskTable.flatMap(
  ({ type, sub_category, requestQuestionId }) =>
    drafts[type]().map(({ title, picture, answerAudio, ...content }, i) => {
      const id = requestQuestionId * 1000 + i + 1;
      const { transcript = '', qtext = transcript, explain_text = '' } = content;
      return {
        type,
        sub_category,
        id,
        number: `${id + 20_000}`,
        title,
        age: i,
        isPrediction: i % 4 === 1,
        appeared: (i * 5) % 13,
        words: (qtext || explain_text).split(' ').length,
        picture,
        answerAudio,
        content: { ...empty, ...content },
      };
    }),
);
const byId = new Map(questions.map((question) => [question.id, question]));
export const findQuestion = (id: number) => byId.get(id);
