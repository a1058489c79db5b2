import { list, text } from './read';

test('one broken row does not hide the others, but nothing but broken rows is no empty list', () => {
  expect(list(text)(['a', null, 'b'])).toEqual(['a', 'b']);
  expect(list(text)([])).toEqual([]);
  expect(() => list(text)([null, {}])).toThrow('The server sent');
});
