/** What the office says of a mock test. */
export const feedback = {
  overall: 'You are six points away from your target. Listening costs you the most.',
  reading: 'You read well under time. Check once more which paragraph can stand first.',
  writing: 'Plan before you write: your essays begin strongly and end without a conclusion.',
  listening: 'Write down fewer words, and the important ones: names, numbers, reasons.',
  speaking: 'Your pace is even. Go on speaking when a word is missing.',
};
export const feedbackScores = {
  overall: '59',
  reading: '70',
  writing: '55',
  listening: '48',
  speaking: '61',
};
