/** What there is to read, by kind and file name. The first line of a document is its heading. */
const documents: Record<string, Record<string, string[]>> = {
  grammer: {
    'Articles - a, an, the.pdf': [
      'Articles',
      'A or an: one of many. The: the one we both know.',
      'No article: things in general. "Bees make honey."',
    ],
    'Prepositions of time.pdf': ['Prepositions of time', 'At six, on Monday, in March.'],
    'Subject and verb.pdf': ['Subject and verb', 'The box of letters IS heavy.'],
  },
  prediction: {
    'Week 12.pdf': ['Week 12', 'Read Aloud: #1024, #1031', 'Write From Dictation: #20007'],
    'Week 11.pdf': ['Week 11', 'Repeat Sentence: #2011'],
  },
  template: {
    'Describe Image - charts.pdf': [
      'Describe Image: charts',
      'The chart shows ... It is clear that ...',
      'The highest ..., whereas the lowest ...',
    ],
    'Essay in four paragraphs.pdf': ['Essay', 'Your view, two reasons, your view again.'],
    'Summarize Spoken Text.pdf': ['Summarize Spoken Text', 'The speaker discussed ...'],
  },
};
/** The office has taken it back. */
const inactive = 'Week 11.pdf';

export const documentsOf = (kind: string) =>
  Object.keys(documents[kind] ?? {}).map((name) => ({
    name,
    status: name === inactive ? 'inactive' : 'active',
  }));

export const findDocument = (name: string): string[] | undefined =>
  Object.values(documents).find((files) => files[name])?.[name];
