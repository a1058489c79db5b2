import { Linking } from 'react-native';

import { openLink } from './links';

const opening = jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('No app for it'));

test('links from outside open web pages, mails and calls, and nothing else', async () => {
  const links = [
    'https://bright.example/a b',
    ' HTTP://bright.example\n',
    'mailto:info@bright.example',
    'tel:+61 2 5550 0142',
    'javascript:alert(1)//https://bright.example',
    'file:///data/app',
    'intent://pay#Intent;scheme=bank;end',
    '//bright.example',
    'tel:',
    '',
  ];
  for (const link of links) await openLink(link);
  expect(opening.mock.calls.flat()).toEqual([
    'https://bright.example/a b',
    'HTTP://bright.example',
    'mailto:info@bright.example',
    'tel:+61255500142',
  ]);
});
