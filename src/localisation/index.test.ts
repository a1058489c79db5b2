import { changeLanguage, resolvedLanguage, tables, text } from '.';

test('each language shows its own texts, and English ones where it has none', () => {
  tables.Farsi = { VEXA_48: 'لغو' };
  const shown = ['Farsi', 'Persian', 'Malayalam', 'en', 'toString'].map((name) => {
    changeLanguage(name);
    return [resolvedLanguage(), text('VEXA_48'), text('VEXA_24')];
  });
  expect(shown).toEqual([
    ['Farsi', 'لغو', 'Dark Mode'],
    ['Persian', 'لغو', 'Dark Mode'],
    ['English', 'Cancel', 'Dark Mode'],
    ['English', 'Cancel', 'Dark Mode'],
    ['English', 'Cancel', 'Dark Mode'],
  ]);
});
