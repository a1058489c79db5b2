import { permissions } from '@/platform/permissions';

const requests = {
  getCameraPermission: () => permissions.ask('camera'),
  getGalleryPermission: () => permissions.ask('photos'),
  getStoragePermission: () => permissions.ask('storage'),
  getMicPermission: () => permissions.ask('microphone'),
  getSSTPermission: () => permissions.ask('speech'),
  getAppTransparencyPermission: () => permissions.ask('tracking'),
};

/** What the student must allow. Each request asks the phone again and gives a plain yes or no; none fails. */
export const Permission = {
  ...requests,
  /** Of all that a spoken answer needs, only this was refused when the app last asked: iPhones ask for it apart. */
  isOnlySpeechRefused: false,
  /** All that a spoken answer needs. Always asks for all three, one after the other. */
  async getRecordingPermissions(first: 'storage' | 'microphone' = 'storage'): Promise<boolean> {
    const { getStoragePermission, getMicPermission, getSSTPermission } = requests;
    const pair = [getStoragePermission, getMicPermission];
    const answers: boolean[] = [];
    for (const ask of [...(first === 'storage' ? pair : pair.toReversed()), getSSTPermission])
      answers.push(await ask());
    Permission.isOnlySpeechRefused = answers.indexOf(false) === 2;
    return answers.every(Boolean);
  },
};
