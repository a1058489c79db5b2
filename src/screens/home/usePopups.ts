import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { Platform } from 'react-native';

import { useUpdateOffered } from '@/common/runtime';
import { hasTarget } from '@/common/student';
import { device } from '@/platform/device';
import { useAppDispatch, useAppSelector } from '@/store';
import { GetUserDetails } from '@/store/sessionActions';

const hasFaultyIos = () =>
  Platform.OS === 'ios' && ['18.0', '18.0.1'].includes(device.info.osVersion);

/**
 * What lies over the home screen: one thing at a time, the notice first, the institute's banners last. All of
 * them wait while an update is offered or another screen is open.
 */
export function usePopups(bannerCount: number) {
  const isFocused = useIsFocused();
  const isUpdateOffered = useUpdateOffered();
  const [isIosOSUpdateModalVisible, setIosNotice] = useState(hasFaultyIos);
  const [visibleAdIndex, setVisibleAdIndex] = useState(0);
  const target = useTargetPrompt(isFocused);

  function next() {
    if (!isFocused || isUpdateOffered) return undefined;
    if (isIosOSUpdateModalVisible) return 'notice';
    if (target.isMissing) return 'target';
    return visibleAdIndex < bannerCount ? 'banner' : undefined;
  }

  return {
    popup: next(),
    visibleAdIndex,
    onNoticeRead: () => setIosNotice(false),
    onTargetSaved: target.onSave,
    onTargetClosed: target.onClose,
    onAdClose: () => setVisibleAdIndex(visibleAdIndex + 1),
  };
}

/** A student without a score target is asked for one, as soon as the record is there that would tell it. */
function useTargetPrompt(isFocused: boolean) {
  const dispatch = useAppDispatch();
  const lacksTarget = useAppSelector(
    ({ Auth }) => Auth.user?.student_id !== undefined && !hasTarget(Auth.user),
  );
  const [isClosed, setClosed] = useState(false);
  // Whoever could not save a target, or whose refreshed record has not come, is asked again on the next visit.
  if (isClosed && !isFocused) setClosed(false);

  return {
    isMissing: lacksTarget && !isClosed,
    onClose: () => setClosed(true),
    onSave() {
      setClosed(true);
      void GetUserDetails(dispatch);
    },
  };
}
