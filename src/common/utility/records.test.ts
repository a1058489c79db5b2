import { deepClone } from './records';

test('a copy shares nothing, and leaves out what comes a second time', () => {
  const whale = { name: 'whale', note: null };
  const record: Record<string, unknown> = {
    list: [whale, whale],
    whale,
    empty: null,
    at: new Date(0),
    run: () => {},
  };
  record.self = record;
  const copy = deepClone(record);
  expect(copy).toEqual({
    list: [{ name: 'whale', note: null }, null],
    empty: null,
    at: '1970-01-01T00:00:00.000Z',
  });
  whale.name = 'dolphin';
  expect(copy).toHaveProperty('list.0.name', 'whale');
  expect(deepClone(undefined)).toBeUndefined();
});
