import { scoreRecord, wordCounts } from './score';

it('reads a written analysis and word counts in both forms they come in', () => {
  const wrong_tooltip = [null, { errorType: 'Grammar' }];
  const analysis = { content: '1.5', total_words: 42, wrong_tooltip };
  const counts = { total_word_count: '20 words', good_word_count: 16 };
  const received = { id: '9001', student_id: 77, hasComment: true };
  const read = [
    scoreRecord({ ...received, speech_transcript: analysis, answer_compare: counts }),
    scoreRecord({
      ...received,
      speech_transcript: JSON.stringify(analysis),
      answer_compare: JSON.stringify(counts),
    }),
  ];
  for (const score of read) {
    expect(score).toMatchObject({ id: 9001, hasComment: 1, speech_transcript: { content: 1.5 } });
    // Each stays with its own error.
    expect(score.speech_transcript?.wrong_tooltip[1]).toMatchObject({ errorType: 'Grammar' });
    expect(wordCounts(score.answer_compare)).toEqual({
      total_word_count: 20,
      good_word_count: 16,
      bad_word_count: 0,
      average_word_count: 0,
    });
  }
  expect(scoreRecord({ ...received, speech_transcript: '' }).speech_transcript).toBeUndefined();
});
