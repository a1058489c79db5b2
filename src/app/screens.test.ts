import { pushedScreens, signInScreens, tabScreens } from './screens';

test('every route has one screen: with two, the app does not start', () => {
  const names = [...signInScreens, ...tabScreens, ...pushedScreens].map(([name]) => name);
  expect(names.filter((name, place) => names.indexOf(name) !== place)).toEqual([]);
});
