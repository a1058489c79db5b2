import { useState } from 'react';

import { useAppNavigation } from '@/common/navigation';
import { Permission } from '@/common/permission';
import { Screen } from '@/common/screen';
import type { SectionDetail } from '@/common/taskTypes';
import { setTimeoutMethod } from '@/common/utility/device';
import { useAppDispatch } from '@/store';
import { openTaskType } from '@/store/practiceActions';

import { MicrophoneModal } from '../dialogs/MicrophoneModal';
import { PermissionModal } from '../dialogs/PermissionModal';

/** The advice to use a headset: not every time. */
type HeadsetAdvice = { isDue(): Promise<boolean>; onRead(): void };

/**
 * Opens the list of a task type's questions. Before a speaking task stand the advice, when it is due, and the
 * permission to record: draw the `dialogs` on the page.
 */
export function useOpenQuestions({ isDue, onRead }: HeadsetAdvice) {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const [dialog, setDialog] = useState<'headset' | 'permission'>();
  const close = () => setDialog(undefined);

  async function record() {
    if (await Permission.getRecordingPermissions('microphone'))
      navigation.navigate(Screen.QuestionListScreen);
    else setDialog('permission');
  }
  async function advise() {
    if (await isDue()) setDialog('headset');
    else await record();
  }
  async function closeHeadset() {
    close();
    onRead();
    await setTimeoutMethod(100);
    await record();
  }

  function open(type: SectionDetail) {
    if (!navigation.isFocused()) return; // a second tap would empty the list that is opening
    dispatch(openTaskType(type));
    if (type.activeIndex === 0) void advise();
    else navigation.navigate(Screen.QuestionListScreen);
  }

  const dialogs = (
    <>
      {dialog === 'headset' && <MicrophoneModal onRequestClose={() => void closeHeadset()} />}
      {dialog === 'permission' && <PermissionModal onRequestClose={close} />}
    </>
  );
  return { open, dialogs };
}
