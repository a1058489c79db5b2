import { Loader } from '@/common/facades';
import { Latest } from '@/common/latest';
import { ResetStack } from '@/common/navigation';
import { runtime } from '@/common/runtime';
import { Screen } from '@/common/screen';
import { Storage } from '@/common/storage';
import type { UserData } from '@/common/student';
import { hideToast, showToast } from '@/common/toast';
import { text } from '@/localisation';
import { push } from '@/platform/push';
import type { AppDispatch } from '@/store';
import { Auth } from '@/store/auth';
import { addOneSignalToken } from '@/store/sessionActions';

const steps = new Latest();

/**
 * Takes a step of signing in, busy for so long; the student whom it lets in lands in the main tabs. Whoever tries
 * again meanwhile is let in by the last try: the server has forgotten the ones before.
 */
export async function signInWith(
  dispatch: AppDispatch,
  step: () => Promise<UserData | undefined>,
): Promise<void> {
  hideToast();
  Loader.isLoading(true);
  const isLate = steps.begin();
  const student = await step();
  if (isLate()) return;
  if (student) await Storage.setUserData(student);
  Loader.isLoading(false);
  if (!student) return;
  // The phone could not keep the student.
  if (!runtime.isLogin) return showToast(text('VEXA_570'));

  dispatch(Auth.actions.updateUserData(student));
  dispatch(Auth.actions.updateInstituteInfo({ settings: student.settings }));
  void addOneSignalToken();
  push.forgetTap();
  ResetStack([{ name: Screen.MainStack }]);
}
