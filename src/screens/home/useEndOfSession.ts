import { emitEvents, useAppEvent } from '@/common/events';
import { Loader } from '@/common/facades';
import { runtime } from '@/common/runtime';
import { showToast } from '@/common/toast';
import { text } from '@/localisation';
import { useAppDispatch } from '@/store';
import { signOut } from '@/store/signOut';

/** Another device has taken over: the student reads why the sign-in screen is there. */
export function useEndOfSession() {
  const dispatch = useAppDispatch();
  useAppEvent(emitEvents.logout, () => {
    // Every answer that was on its way brings the same news.
    if (!runtime.isLogin) return;
    setTimeout(() => showToast(text('VEXA_01')), 600);
    Loader.isLoading(false);
    signOut(dispatch);
  });
}
