import { finishPhrase, hearPartly, silence, type Spoken, spokenText } from './spokenText';

const partly = (words: string) => (spoken: Spoken) => hearPartly(spoken, words);
const phrase = (words?: string) => (spoken: Spoken) => finishPhrase(spoken, words);

test.each<[string, ((spoken: Spoken) => Spoken)[], string]>([
  ['phrases follow one another', [phrase('the sun'), phrase('rises')], 'the sun rises'],
  ['guesses give way to what was understood', [partly('sons'), phrase('suns')], 'suns'],
  [
    'a phrase that breaks off keeps its last guess',
    [phrase('the sun'), partly('rise'), partly('rises'), phrase(), phrase('in the east')],
    'the sun rises in the east',
  ],
  ['the last word counts though nothing confirmed it', [phrase('the'), partly('sun')], 'the sun'],
  [
    'some iPhones begin anew after a pause',
    [partly('the sun rises'), partly('in'), partly('in the east'), phrase('in the east')],
    'the sun rises in the east',
  ],
  [
    'and may tell it all once more at last',
    [partly('the son rises early'), partly('in'), phrase('The sun rises early in the east')],
    'The sun rises early in the east',
  ],
  [
    'a recogniser that hesitates doubles nothing',
    [partly('the sun rises'), partly('the'), partly('the sun rises in'), phrase()],
    'the sun rises in',
  ],
  ['pauses add nothing', [phrase(), phrase('sun'), phrase(), phrase()], 'sun'],
])('%s', (_, heard, text) => {
  expect(spokenText(heard.reduce((spoken, next) => next(spoken), silence))).toBe(text);
});
