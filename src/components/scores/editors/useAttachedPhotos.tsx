import { useState } from 'react';

import { runtime } from '@/common/runtime';
import { showToast } from '@/common/toast';
import { setTimeoutMethod } from '@/common/utility/device';
import { useText } from '@/localisation';
import type { Attachment } from '@/platform/files';
import { permissions } from '@/platform/permissions';
import { store } from '@/store';
import type { PhotoAttachment } from '@/store/drafts';

import { AppButton } from '../../AppButton';
import { AppModal } from '../../AppModal';
import { DialogCard } from '../../dialogs/DialogCard';
import { DialogMessage } from '../../dialogs/DialogMessage';
import { freeze } from '../../taskType';
import { type PhotoSource, usePhotoChoice } from '../../usePhotoChoice';

const MOST = 3;

/** Up to three photos from the camera or the library. Draw `photoDialogs` with the editor. */
export function useAttachedPhotos(
  photos: PhotoAttachment[],
  onChange: (photos: PhotoAttachment[]) => void,
) {
  const t = useText();
  const [refusal, setRefusal] = useState<{ from: PhotoSource; isShown: boolean }>();

  /** The phone tells of the return to the app a moment after the photo. */
  async function comeBack() {
    await setTimeoutMethod(200);
    runtime.isCameraGalleryModal = false;
  }

  function attach(photo?: Attachment) {
    void comeBack();
    if (photos.length >= MOST) showToast(t('VEXA_584'));
    else if (photo)
      onChange([...photos, { path: photo.uri, type: photo.type, fileName: photo.name }]);
  }

  const { selectPhoto, photoSheet } = usePhotoChoice({
    onSource() {
      freeze(store.getState().ActiveQuestion.activeSectionDetail);
      runtime.isCameraGalleryModal = true;
    },
    onAnswer: attach,
    onRefused(from) {
      void comeBack();
      setRefusal({ from, isShown: true });
    },
  });

  const hideRefusal = () => setRefusal(refusal && { ...refusal, isShown: false });
  function openSettings() {
    hideRefusal();
    void permissions.openSettings();
  }

  const photoDialogs = (
    <>
      {photoSheet}
      <AppModal visible={refusal?.isShown} onRequestClose={hideRefusal}>
        <DialogCard>
          <DialogMessage
            title={t('VEXA_586')}
            text={t(refusal?.from === 'camera' ? 'VEXA_587' : 'VEXA_588')}
            buttons={<AppButton label={t('VEXA_589')} onPress={openSettings} />}
          />
        </DialogCard>
      </AppModal>
    </>
  );
  return { selectPhoto, photoDialogs };
}
