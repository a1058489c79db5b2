import { StackActions } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { Const } from '@/common/constants';
import { openLink } from '@/common/links';
import { navigationRef, ResetStack, type RouteParams } from '@/common/navigation';
import { Permission } from '@/common/permission';
import { runtime } from '@/common/runtime';
import { Screen } from '@/common/screen';
import { PermissionModal } from '@/components/dialogs/PermissionModal';
import { push, type TappedNotification } from '@/platform/push';
import { useAppDispatch } from '@/store';
import { openTaskType } from '@/store/practiceActions';

/** Above whatever the student is looking at. */
const openAbove = (screen: keyof RouteParams, params?: object) =>
  navigationRef.dispatch(StackActions.push(screen, params));

/** Leads a tap on a notification to the section, the questions or the web page that it is about. */
export function NotificationSetup() {
  const dispatch = useAppDispatch();
  const [isRefused, setRefused] = useState(false);

  const open = useEffectEvent(async ({ data, url }: TappedNotification) => {
    if (!runtime.isLogin) return ResetStack([{ name: Screen.AuthStack }]);
    if (!data.type || data.type === '0') return url && openLink(url);
    const row = Const.notificationTypes[`${data.type}`];
    if (!row) return ResetStack([{ name: Screen.MainStack }]);
    // The tap that started the app comes first of all: it waits until the home screen has cleared the last list.
    await Promise.resolve();
    if (row.screen === 'SectionScreen') return openAbove(row.screen, { ...row.props });
    const { screen, isPermissionCheck, ...taskType } = row;
    if (isPermissionCheck && !(await Permission.getRecordingPermissions())) return setRefused(true);
    dispatch(openTaskType(taskType));
    openAbove(screen);
  });
  useEffect(() => push.onTap((notification) => void open(notification)), []);

  return isRefused && <PermissionModal onRequestClose={() => setRefused(false)} />;
}
