import { changeLanguage, text } from '@/localisation';

import { languages } from './languages';

test('each language that can be chosen has its texts; only those in Malayalam are still missing', async () => {
  const inEnglish = [];
  for (const { fileCode } of languages) {
    await changeLanguage(fileCode);
    if (text('VEXA_48') === 'Cancel') inEnglish.push(fileCode);
  }
  expect(inEnglish).toEqual(['English', 'Malayalam']);
});
