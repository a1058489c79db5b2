import type { SectionName } from '@/api/records/mocktest';

type Contents = Record<SectionName, { name: string; sections: string[][] }>;

/** What each test asks, section by section: the same words in every language, as in the exam. */
export function contentsOf(isCore: boolean): Contents {
  const retold = isCore ? 'Respond To Situation' : 'Re-tell Lecture';
  const summaries = isCore ? [] : ['Highlight Correct Summary'];
  return {
    speaking: {
      name: 'Speaking',
      sections: [
        ['Read Aloud', 'Repeat Sentence', 'Describe Image', retold, 'Answer Short Question'],
      ],
    },
    writing: {
      name: 'Writing',
      sections: [
        ['Summarize Written Text', isCore ? 'Write Email' : 'Write Essay'],
        ['Reading & Writing - Fill In The Blanks'],
        ['Summarize Spoken Text', 'Listening Fill In The Blanks', 'Write From Dictation'],
      ],
    },
    reading: {
      name: 'Reading',
      sections: [
        ['Read Aloud'],
        ['Summarize Written Text'],
        [
          'MCQ - Multiple',
          'Re-Order Paragraph',
          'Reading & Writing - Fill The Blanks',
          'Reading - Fill The Blanks',
          'MCQ - Single',
        ],
        [...summaries, 'Highlight Incorrect Words'],
      ],
    },
    listening: {
      name: 'Listening',
      sections: [
        ['Repeat Sentence', retold, 'Answer Short Question'],
        [
          'Summarize Spoken Text',
          'Select Missing Words',
          'Listening Fill In The Blanks',
          'MCQ - Multiple',
          ...summaries,
          'Highlight Incorrect Words',
          'MCQ - Single',
          'Write From Dictation',
        ],
      ],
    },
  };
}
