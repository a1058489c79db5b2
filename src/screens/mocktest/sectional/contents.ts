import type { SectionName } from '@/api/records';

const writtenInBoth = 'Summarize Written Text';
const spokenInBoth = ['Read Aloud', 'Repeat Sentence', 'Describe Image'];
const shortQuestion = 'Answer Short Question';
const wrongWords = 'Highlight Incorrect Words';
const summaryChoice = 'Highlight Correct Summary';

type Contents = Record<SectionName, { name: string; sections: string[][] }>;

/** What each test asks, section by section: the same words in every language, as in the exam. */
export function contentsOf(isCore: boolean): Contents {
  const retold = isCore ? 'Respond To Situation' : 'Re-tell Lecture';
  const summaries = isCore ? [] : [summaryChoice];
  return {
    speaking: { name: 'Speaking', sections: [[...spokenInBoth, retold, shortQuestion]] },
    writing: {
      name: 'Writing',
      sections: [
        [writtenInBoth, isCore ? 'Write Email' : 'Write Essay'],
        ['Reading & Writing - Fill In The Blanks'],
        ['Summarize Spoken Text', 'Listening Fill In The Blanks', 'Write From Dictation'],
      ],
    },
    reading: {
      name: 'Reading',
      sections: [
        ['Read Aloud'],
        [writtenInBoth],
        [
          'MCQ - Multiple',
          'Re-Order Paragraph',
          'Reading & Writing - Fill The Blanks',
          'Reading - Fill The Blanks',
          'MCQ - Single',
        ],
        [...summaries, wrongWords],
      ],
    },
    listening: {
      name: 'Listening',
      sections: [
        ['Repeat Sentence', retold, shortQuestion],
        [
          'Summarize Spoken Text',
          'Select Missing Words',
          'Listening Fill In The Blanks',
          'MCQ - Multiple',
          ...summaries,
          wrongWords,
          'MCQ - Single',
          'Write From Dictation',
        ],
      ],
    },
  };
}
