import { changeLanguage, resolvedLanguage, tables, text } from '.';

test('each language shows its own texts, and English ones where it has none', async () => {
  tables.Farsi = async () => ({ VEXA_48: 'لغو' });
  const shown = [];
  for (const name of ['Farsi', 'Persian', 'Malayalam', 'en', 'toString']) {
    await changeLanguage(name);
    shown.push([resolvedLanguage(), text('VEXA_48'), text('VEXA_24')]);
  }
  expect(shown).toEqual([
    ['Farsi', 'لغو', 'Dark Mode'],
    ['Persian', 'لغو', 'Dark Mode'],
    ['English', 'Cancel', 'Dark Mode'],
    ['English', 'Cancel', 'Dark Mode'],
    ['English', 'Cancel', 'Dark Mode'],
  ]);
});

test('the language chosen last shows, however long another one takes', async () => {
  let arrive = () => {};
  tables.Farsi = () => new Promise((resolve) => (arrive = () => resolve({ VEXA_48: 'لغو' })));
  const late = changeLanguage('Farsi');
  await changeLanguage('English');
  arrive();
  await late;
  expect(text('VEXA_48')).toBe('Cancel');
});
