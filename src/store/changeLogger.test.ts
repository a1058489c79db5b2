import { combineReducers, configureStore } from '@reduxjs/toolkit';

import { Auth } from './auth';
import { changeLogger } from './changeLogger';

test('the change logger shows what changed, and no tokens', () => {
  const debug = jest.spyOn(console, 'debug').mockImplementation();
  const store = configureStore({
    reducer: combineReducers({ Auth: Auth.reducer }),
    middleware: (standard) => standard().concat(changeLogger),
  });

  store.dispatch(Auth.actions.updateInstituteInfo({ name: 'North' }));
  store.dispatch(
    Auth.actions.updateUserData({ student_name: 'Ann', access_token: 'a1', authToken: 'b2' }),
  );

  const logged = JSON.stringify(debug.mock.lastCall);
  expect(logged).toContain('Ann');
  expect(logged).not.toMatch(/a1|b2|North/);
  debug.mockRestore();
});
