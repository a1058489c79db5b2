import {
  readAnswerMarkup,
  readDictationMarkup,
  readErrorMarkup,
  readTranscript,
  writeAnswerMarkup,
} from './markup';

/** One text a part, with its mark behind it. */
const show = (parts: { text: string; mark?: string; error?: number }[]) =>
  parts.map(({ text, mark, error }) =>
    [text, mark ?? error].filter((x) => x !== undefined).join(':'),
  );
const table = <Part extends { text: string }>(
  read: (markup: string) => Part[],
  cases: Record<string, string[]>,
) => expect(Object.keys(cases).map((markup) => show(read(markup)))).toEqual(Object.values(cases));

test('marked choices and blanks', () => {
  const answer = '[[CORRECT]]B[[/CORRECT]][[WRONG]]-[[/WRONG]]';
  expect(
    writeAnswerMarkup([
      { text: 'B', mark: 'correct' },
      { text: '-', mark: 'wrong' },
    ]),
  ).toBe(answer);
  expect(readAnswerMarkup(undefined)).toEqual([]);
  table(readAnswerMarkup, {
    '': [],
    [answer]: ['B:correct', '-:wrong'],
    'one [[WRONG]]two[[/WRONG]] three': ['one ', 'two:wrong', ' three'],
    '[[AVERAGE]]so so[[/AVERAGE]]': ['so so:average'],
    '[[CORRECT]][[/CORRECT]]': [],
    '[[WRONG]]never closed [[CORRECT]]B': ['never closed :wrong', 'B:correct'],
    '[[/WRONG]]A[[WRONG]]B[[/CORRECT]]C': ['A', 'B:wrong', 'C:wrong'],
    '[[WRONG]]a[[i]]b[[/WRONG]]c': ['a:wrong', 'b:wrong', 'c'],
    '[[constructor]]A[[/constructor]]': ['A'],
    '[[CORRECT]]<b>1 < 2</b> [x][[/CORRECT]]': ['<b>1 < 2</b> [x]:correct'],
    '[[WRONG]A[[/WRONG': ['[[WRONG]A[[/WRONG'],
  });
});

test('a transcript begins with a capital letter', () => {
  table(readTranscript, {
    '': [],
    'the cat': ['the cat'],
    '[[CORRECT]]the cat[[/CORRECT]] [[WRONG]]sit[[/WRONG]]': ['The Cat:correct', ' ', 'sit:wrong'],
    '[[WRONG]]the cat[[/WRONG]] sat': ['The cat:wrong', ' sat'],
    'the [[WRONG]]cat[[/WRONG]]': ['the ', 'cat:wrong'],
  });
});

test('a sentence written from dictation', () => {
  table(readDictationMarkup, {
    '  ': [],
    'The cat': ['The:correct', ' ', 'cat:correct'],
    '<wrong>them</wrong> sat': ['t:slip', 'hem:wrong', ' ', 'sat:correct'],
    '<correct>The</correct> <match>cat</match> <wrong>a</wrong>': [
      'The:missed',
      ' ',
      'c:slip',
      'at:correct',
      ' ',
      'a:wrong',
    ],
    '<match>The</match> <wrong>big  rad</wrong><correct>.</correct>': [
      'The:correct',
      ' ',
      'big:wrong',
      '  ',
      'rad:wrong',
      '.:slip',
    ],
    '<wrong> </wrong><wrong>7 élan': [' ', '7:wrong', ' ', 'élan:wrong'],
    '<match>A <b>bold</b> 1 < 2': [
      'A:correct',
      ' ',
      'bold:correct',
      ' ',
      '1:correct',
      ' ',
      '<:correct',
      ' ',
      '2:correct',
    ],
  });
});

test('the errors of a written answer keep their numbers', () => {
  table(readErrorMarkup, {
    '': [],
    ' A <wrong>kat</wrong> sat.<br>It <wrong>  </wrong>slept ': [
      'A ',
      'kat:0',
      ' sat.',
      '<br>',
      'It ',
      '  :1',
      'slept',
    ],
    '<wrong></wrong><wrong>b</wrong>': [':0', 'b:1'],
    '<wrong>one<br>two</wrong>': ['one:0', '<br>', 'two'],
    '<p>never <wrong>closed</p>': ['<p>', 'never ', 'closed:0', '</p>'],
    'a <b>c</b> 1 < 2<br/>': ['a ', '<b>', 'c', '</b>', ' 1 < 2<br/>'],
  });
});
