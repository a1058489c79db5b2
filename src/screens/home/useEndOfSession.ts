import { Loader, Utility } from '@/common';
import { emitEvents, useAppEvent } from '@/common/events';
import { runtime } from '@/common/runtime';
import { text } from '@/localisation';
import { useAppDispatch } from '@/store';
import { signOut } from '@/store/signOut';

/** Another device has taken over: the student reads why the sign-in screen is there. */
export function useEndOfSession() {
  const dispatch = useAppDispatch();
  useAppEvent(emitEvents.logout, () => {
    // Every answer that was on its way brings the same news.
    if (!runtime.isLogin) return;
    setTimeout(() => Utility.showToast(text('VEXA_01')), 600);
    Loader.isLoading(false);
    signOut(dispatch);
  });
}
