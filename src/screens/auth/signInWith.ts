import type { UserData } from '@/api/records';
import { Loader, Screen, Storage, Utility } from '@/common';
import { ResetStack } from '@/common/navigation';
import { runtime } from '@/common/runtime';
import { hideToast } from '@/common/toast';
import { text } from '@/localisation';
import { type AppDispatch, Auth } from '@/store';
import { addOneSignalToken } from '@/store/sessionActions';

/** Takes a step of signing in, busy for so long; the student whom it lets in lands in the main tabs. */
export async function signInWith(
  dispatch: AppDispatch,
  step: () => Promise<UserData | undefined>,
): Promise<void> {
  hideToast();
  Loader.isLoading(true);
  const student = await step();
  if (student) await Storage.setUserData(student);
  Loader.isLoading(false);
  if (!student) return;
  // The phone could not keep the student.
  if (!runtime.isLogin) return Utility.showToast(text('VEXA_570'));

  dispatch(Auth.actions.updateUserData(student));
  dispatch(Auth.actions.updateInstituteInfo({ settings: student.settings }));
  void addOneSignalToken();
  ResetStack([{ name: Screen.MainStack }]);
}
