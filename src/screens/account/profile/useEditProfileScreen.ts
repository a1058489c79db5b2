import { useState } from 'react';

import { ask } from '@/api/ask';
import { EndPoints } from '@/api/endPoints';
import { profileUpdate } from '@/api/records/session';
import { Const } from '@/common/constants';
import { whileBusy, whileBusyAtFirst } from '@/common/facades';
import { anything, record, text, withDefault } from '@/common/read';
import { showToast } from '@/common/toast';
import { useLoaded } from '@/common/useLoaded';
import { useScreenEvent } from '@/common/useScreenEvent';
import { requireOnline } from '@/common/utility/device';
import { compressImage, replaceImageLink } from '@/common/utility/files';
import { usePhotoChoice } from '@/components/usePhotoChoice';
import { text as inLanguage } from '@/localisation';
import type { Attachment } from '@/platform/files';
import { useAppDispatch } from '@/store';
import { Auth } from '@/store/auth';
import { GeneralAction } from '@/store/sessionActions';
import { useStudent } from '@/store/student';

const profile = record({
  student_name: withDefault(text, ''),
  student_image: withDefault(text, ''),
});

/** The student's photo and name as the institute has them, and what the student can change. */
export function useEditProfileScreen() {
  useScreenEvent(Const.analytics.EditProfileScreen);
  const dispatch = useAppDispatch();
  const student_name = useStudent((student) => student.student_name);
  const [photoUri, setPhotoUri] = useState('');
  const [resetProfilePopUp, setResetProfilePopUp] = useState(false);
  const { selectPhoto, photoSheet } = usePhotoChoice({ onAnswer: showPhoto });
  const newPhoto = () =>
    photoUri ? { uri: photoUri, type: 'image/jpeg', name: `${Date.now()}.jpeg` } : undefined;

  const loaded = useLoaded((tell) =>
    whileBusy(
      ask(EndPoints.getUserDetails, null, { read: profile, how: 'get', tell, patience: 15_000 }),
    ),
  );

  async function showPhoto(photo?: Attachment) {
    if (!photo) return;
    const [smaller] = await compressImage([photo.uri]);
    // The same file again is one that could not be read.
    if (smaller && smaller !== photo.uri) setPhotoUri(smaller);
  }

  async function onUpdateProfile() {
    const answer = await whileBusyAtFirst(
      ask(
        EndPoints.updateProfile,
        { student_name, profile_image: newPhoto() },
        // The new photo is on the screen already: silence would look like success.
        { read: profileUpdate, how: 'form', tell: 'always' },
      ),
    );
    if (!answer) return;
    showToast(answer.msg);
    const { student_image } = answer.data;
    if (student_image) dispatch(Auth.actions.updateUserData({ student_image }));
  }

  async function onReset(delete_mock_test: boolean) {
    setResetProfilePopUp(false);
    if (!(await requireOnline())) return;
    const fields = { delete_mock_test, profile_image: newPhoto() };
    const answer = await whileBusyAtFirst(
      ask(EndPoints.resetProfile, fields, { read: anything, tell: 'always' }),
    );
    if (!answer) return;
    void GeneralAction(dispatch);
    showToast(inLanguage('VEXA_637'));
  }

  return {
    loaded,
    name: loaded.data?.student_name ?? '',
    picture: photoUri || replaceImageLink(loaded.data?.student_image ?? ''),
    selectPhoto,
    photoSheet,
    onUpdateProfile,
    resetProfilePopUp,
    setResetProfilePopUp,
    onReset,
  };
}
