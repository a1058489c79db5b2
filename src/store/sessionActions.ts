import { ask, EndPoints } from '@/api';
import { type UserData, userData } from '@/api/records';
import { runtime } from '@/common/runtime';

import { type AppDispatch, Auth } from '.';

/**
 * Brings the student's record up to date, with what the institute has switched on. Without an answer the
 * record that the app has goes on serving.
 */
export async function GetUserDetails(dispatch: AppDispatch): Promise<UserData | undefined> {
  const student = runtime.userData;
  if (!student) return undefined;
  const answer = await ask(EndPoints.user, null, { read: userData, how: 'get' });
  if (!answer) return undefined;
  const refreshed = { ...answer.data, authToken: student.authToken };
  dispatch(Auth.actions.updateInstituteInfo({ settings: refreshed.settings }));
  dispatch(Auth.actions.updateUserData(refreshed));
  return refreshed;
}
