import { pushedScreens, signInScreens, tabScreens } from './screens';

test('no route stands in two navigators', () => {
  const names = [signInScreens, tabScreens, pushedScreens].flatMap(Object.keys);
  expect(names).toHaveLength(new Set(names).size);
});
