import { closestFirst } from './closestFirst';

const countries = [
  'Indonesia',
  'India',
  'Austria',
  'Australia',
  'Perú',
  'New Zealand',
  'Côte d’Ivoire',
];

test.each([
  ['india', 'India'],
  ['Ind', 'Indonesia'],
  ['idnia', 'India'],
  ['Autralia', 'Australia'],
  ['peru', 'Perú'],
  ['zealand', 'New Zealand'],
  ['cote', 'Côte d’Ivoire'],
  ['xyz', undefined],
])('"%s" finds %s first', (typed, expected) => {
  const rows = countries.map((name) => ({ name }));
  expect(closestFirst(rows, typed)[0]?.name).toBe(expected);
});

test('nothing typed leaves the list as it is', () => {
  const rows = [{ name: 'Peru' }, { name: 'India' }];
  expect(closestFirst(rows, ' ')).toEqual(rows);
});
