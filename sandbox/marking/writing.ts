import type { ScoreRecord, SpeechTranscript, WrongTooltip } from '../../src/api/records/score.ts';
import type { TaskCode } from '../../src/common/taskTable.ts';
import type { Question } from '../data/questions.ts';
import { keyWordsOf, share, wordsOf } from './words.ts';

export interface WrittenAnswer {
  user_answer: string;
  /** 0 British, 1 American. */
  language_pref: number;
}

const misspelt: Record<string, string> = {
  accomodation: 'accommodation',
  alot: 'a lot',
  becuase: 'because',
  beleive: 'believe',
  definately: 'definitely',
  enviroment: 'environment',
  goverment: 'government',
  occured: 'occurred',
  recieve: 'receive',
  seperate: 'separate',
  teh: 'the',
  tommorow: 'tomorrow',
  untill: 'until',
  wich: 'which',
};
const spellings = [
  ['behaviour', 'behavior'],
  ['centre', 'center'],
  ['colour', 'color'],
  ['favourite', 'favorite'],
  ['neighbour', 'neighbor'],
  ['organise', 'organize'],
  ['programme', 'program'],
  ['theatre', 'theater'],
  ['travelled', 'traveled'],
] as const;

type Kind = 'Spelling' | 'Grammar' | 'Punctuation';
interface Fault extends WrongTooltip {
  errorType: Kind;
}

/** What is wrong with a piece of text, if anything. */
function faultOf(piece: string, variant: number): Fault | undefined {
  const fault = (errorType: Kind, tooltip: string, suggestion: string): Fault => ({
    errorType,
    tooltip,
    suggestion,
  });
  if (/^ {2,}$/.test(piece)) return fault('Punctuation', 'There is a blank too many.', 'one blank');
  if (piece === 'i') return fault('Grammar', 'The pronoun is always a capital letter.', 'I');
  if (/^[.!?] [a-z]/.test(piece))
    return fault('Punctuation', 'A sentence begins with a capital letter.', piece.toUpperCase());
  const [first, second] = piece.toLowerCase().split(' ');
  if (first && first === second) return fault('Grammar', 'The word stands there twice.', first);
  if (second !== undefined)
    return fault(
      'Grammar',
      'The article does not fit the word.',
      first === 'a' ? `an ${second}` : `a ${second}`,
    );
  const right = misspelt[first ?? ''];
  if (right) return fault('Spelling', 'The word is misspelt.', right);
  const pair = spellings.find((each) => each[1 - variant] === first);
  const language = variant ? 'American' : 'British';
  return pair && fault('Spelling', `This is not the ${language} spelling.`, pair[variant] ?? '');
}

/** Blanks, sentence beginnings, doubled words, articles before the wrong sound, and all other words. */
const pieces =
  / {2,}|[.!?] [a-z]|\b(?!had |that )([A-Za-z]+) \1\b|\b[Aa] (?!one|eu)[aeio][a-z]+|\b[Aa]n [bcdfgjklmnpqrstvwyz][a-z]*|\b[A-Za-z]+\b/g;

function findFaults(text: string, variant: number) {
  const faults: Fault[] = [];
  const marked = text.replaceAll('<', '‹').replaceAll(pieces, (piece) => {
    const fault = faultOf(piece, variant);
    if (!fault) return piece;
    faults.push(fault);
    return `<wrong>${piece}</wrong>`;
  });
  return { faults, marked };
}

/** The number of words that is asked for, and the widest range that still counts. */
const lengths: Partial<Record<TaskCode, [number, number, number, number]>> = {
  q_writing_summarize: [5, 75, 5, 75],
  q_writing_summarize_pte_core: [25, 50, 20, 60],
  q_writing_essay: [200, 300, 120, 380],
  q_writing_email: [50, 120, 30, 140],
  q_listening_summarize: [50, 70, 40, 100],
  q_listening_summarize_pte_core: [20, 30, 15, 40],
};

const inHalves = (points: number) => Math.round(points * 2) / 2;
const remark = (points: number, most: number) =>
  points >= most * 0.85 ? 'Good response' : points >= most / 2 ? 'Could be better' : 'Needs work';

/** The examiner of all written summaries, essays and e-mails. */
export function markWriting(question: Question, answer: WrittenAnswer): Partial<ScoreRecord> {
  const { type, content } = question;
  const words = wordsOf(answer.user_answer);
  const { faults, marked } = findFaults(answer.user_answer, answer.language_pref);
  const faultless = (kind: Kind) =>
    Math.max(0, 2 - faults.filter(({ errorType }) => errorType === kind).length / 2);

  const [least, most, shortest, longest] = lengths[type] ?? [1, 500, 1, 500];
  const fits = (from: number, to: number) => words.length >= from && words.length <= to;
  const form = fits(least, most) ? 2 : fits(shortest, longest) ? 1 : 0;
  const wanted = keyWordsOf([question.title, content.qtext, content.explain_text].join(' '));
  const met = new Set(words.filter((word) => wanted.has(word)));
  const coverage = share(met.size, Math.min(8, wanted.size));
  const variety = share(new Set(words).size / Math.max(1, words.length), 0.6);
  const paragraphs = answer.user_answer.split(/\n+/).filter((line) => line.trim()).length;

  const isEssay = type === 'q_writing_essay';
  const isEmail = type === 'q_writing_email';
  const isSummary = type.startsWith('q_writing_summarize');
  const isTooManySentences =
    type === 'q_writing_summarize' && /[.!?]\s+\S/.test(answer.user_answer.trim());
  const greetings = /^(dear|hi|hello)\b/i.test(answer.user_answer.trim()) ? 1 : 0;
  const farewell = /\b(regards|sincerely|wishes|faithfully|thanks|thank you)\b/i.test(
    answer.user_answer,
  );

  const given = words.length > 0 ? 1 : 0;
  const traits = {
    content: inHalves(coverage * (isEssay || isEmail ? 3 : 2)),
    form: isSummary ? (form && !isTooManySentences ? 1 : 0) : form,
    grammer_count: given * faultless('Grammar'),
    vocab_range: given * inHalves(variety * 2),
    ...(!isSummary && { spelling_count: given * faultless('Spelling') }),
    ...(isEssay && {
      paragraph: given * Math.min(2, paragraphs / 2),
      general_range: given * inHalves(variety + coverage),
    }),
    ...(isEmail && {
      email_count: greetings + (farewell ? 1 : 0),
      organization_count: given * Math.min(2, paragraphs / 2),
    }),
  };
  const say = (label: string, points: number | undefined, best = 2) =>
    points === undefined ? undefined : `${label}: ${remark(points, best)}`;

  const analysis: SpeechTranscript = {
    ...traits,
    content_suggestion: say('Content', traits.content, isEssay || isEmail ? 3 : 2),
    form_suggestion: isTooManySentences
      ? 'Form: One sentence is asked for'
      : `Form: ${words.length} words; ${least} to ${most} are asked for`,
    grammer_count_suggestion: say('Grammar', traits.grammer_count),
    spelling_count_suggestion: say('Spelling', traits.spelling_count),
    vocab_range_suggestion: say('Vocabulary', traits.vocab_range),
    general_range_suggestion: say('Linguistic range', traits.general_range),
    paragraph_range_suggestion: say('Structure', traits.paragraph),
    organization_suggestion: say('Organization', traits.organization_count),
    email_suggestion: say('Email convention', traits.email_count),
    response_lang: answer.language_pref ? 'American' : 'British',
    language_pref: answer.language_pref,
    total_words: words.length,
    final_text_mobile: marked,
    wrong_tooltip: faults,
  };
  return { speech_transcript: analysis };
}
