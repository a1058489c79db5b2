/** Other students, whose answers and posts stand under the questions. */
export const classmates = [
  { student_id: 601, student_name: 'Li Wei', student_image: '' },
  { student_id: 602, student_name: 'Sofía Marquez', student_image: '' },
  { student_id: 603, student_name: 'Harpreet Singh', student_image: '' },
  { student_id: 604, student_name: '', student_image: '' },
  { student_id: 605, student_name: 'Aleksandra Wojciechowska-Lindström', student_image: '' },
  { student_id: 606, student_name: 'Tunde', student_image: '' },
];
export type Author = (typeof classmates)[number];

export const remarks = [
  'Well done!',
  'Your fluency is great. How long did you practise?',
  'You could leave out the last sentence, then the time is enough.',
  'Same score here.',
  'Try to speak a little slower at the beginning.',
  'Thank you, that helped me a lot.',
  'How did you remember all of it?',
];

export const forumTexts = [
  'Watch the last word, I missed it twice.',
  'I got this one in my exam in Melbourne last week.',
  'Does anybody have a good template for this kind of question?',
  'It helps to write down only the nouns and to build the sentences around them.',
  'The second sentence is much faster than the first. I listened to it five times before I understood every word, and it is worth the effort: the same pattern comes back in many other questions.',
  'What score do you need for 65?',
  'I always run out of time here.',
  'Read the answers first.',
  'My teacher says that content matters less than fluency.',
  'I think there is a small mistake in the text.',
  'Good question to begin with!',
  'Try it at a speed of 1.2, then the normal speed feels easy.',
];
