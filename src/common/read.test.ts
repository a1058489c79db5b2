import { list, resultIfAny, text } from './read';

test('one broken row does not hide the others, but nothing but broken rows is no empty list', () => {
  expect(list(text)(['a', null, 'b'])).toEqual(['a', 'b']);
  expect(list(text)([])).toEqual([]);
  expect(() => list(text)([null, {}])).toThrow('The server sent');
});

test('where there is nothing the list may be missing, but what is no list is no answer', () => {
  const page = resultIfAny(text);
  for (const data of [undefined, null, [], {}, { result: null }, { result: [] }])
    expect(page(data)).toEqual([]);
  expect(page({ result: ['a', null] })).toEqual(['a', undefined]);
  for (const data of ['Sorry', ['a'], { result: 'Sorry' }, { result: {} }])
    expect(() => page(data)).toThrow('The server sent');
});
