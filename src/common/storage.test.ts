import { keyValue } from '@/platform/keyValue';

import { runtime } from './runtime';
import { Storage } from './storage';
import type { UserData } from './student';

const student: UserData = {
  student_id: 7,
  access_token: 'a-7',
  authToken: 'b-7',
  pte_mode: 1,
  student_name: 'Ann',
  student_email: '',
  student_image: '',
  customer_id: '55',
};
const institute = { id: 3, institude_code: 'abc', logo: '', name: 'Best School' };

async function everything() {
  return {
    signedIn: await Storage.getUserData(),
    login: await Storage.getMail(),
    box: await Storage.getRemember(),
    institute: await Storage.getInstituteCode(),
    statistics: await Storage.getQuestionData(),
    theme: await Storage.getTheme(),
    followDevice: await Storage.getAutoDeviceTheme(),
    language: await Storage.getLanguage(),
    opened: await Storage.getAppOpenCount(),
    microphoneDay: await Storage.getMicrophoneDate(),
    dismissedFor: await Storage.getPreviousAccessToken(),
    playback: await Storage.getPlayBackSettings(),
    speakers: await Storage.getSelectedSpeakerAsPerQuestion(),
  };
}
const defaults = {
  signedIn: false,
  login: undefined,
  box: undefined,
  institute: undefined,
  statistics: undefined,
  theme: 'light',
  followDevice: null,
  language: 'en',
  opened: 0,
  microphoneDay: null,
  dismissedFor: '',
  playback: null,
  speakers: null,
};

test('A first run finds defaults; signing out forgets the student and keeps the rest', async () => {
  expect(await everything()).toEqual(defaults);

  const kept = {
    login: { email: 'ann', pass: 'secret' },
    box: { checked: '' as const },
    institute,
    statistics: [{ nameType: 'Prediction Questions', total: 12 }],
    theme: 'dark',
    followDevice: false,
    language: 'Hindi',
    dismissedFor: 'a-6',
    playback: {
      isShuffleList: true,
      isRepeatCurrentTrackForTwoTimes: false,
      isRepeatCurrentTrackForThreeTimes: false,
      isRepeatCurrentTrackForFiveTimes: false,
      speedRate: 1.2,
    },
    speakers: { 4711: { speaker_id: 2 } },
  };
  await Storage.setUserData(student);
  await Storage.storeMail(kept.login, true);
  await Storage.storeRemember(kept.box, true);
  await Storage.setInstituteCode(institute);
  await Storage.setQuestionData(kept.statistics);
  await Storage.setTheme(kept.theme);
  await Storage.setDeviceAutoTheme(kept.followDevice);
  await Storage.setLanguage(kept.language);
  await Storage.setAppOpenCount(3);
  await Storage.setMicrophoneDate('01-02-2030');
  await Storage.setPreviousAccessToken(kept.dismissedFor);
  await Storage.setPlaybackSettings(kept.playback);
  await Storage.setSelectedSpeakerAsPerQuestion(kept.speakers);
  await keyValue.set('@speakingAudioSpeed', '1.2');
  expect(await everything()).toEqual({
    ...kept,
    signedIn: true,
    opened: 3,
    microphoneDay: '01-02-2030',
  });
  expect(runtime).toMatchObject({ isLogin: true, userData: student });

  await Storage.logout();
  expect(runtime).toMatchObject({ isLogin: false, userData: null });
  expect(await everything()).toEqual({ ...defaults, ...kept });
  expect(await keyValue.get('@speakingAudioSpeed')).toBeNull();
});

test('The remembered password lies apart from the user name and can be forgotten', async () => {
  await Storage.storeMail({ email: 'ann', pass: 'secret' }, true);
  expect(await keyValue.get('@user')).toBe('{"email":"ann"}');
  await Storage.storeMail({ email: 'ann', pass: '' }, true);
  expect(await Storage.getMail()).toEqual({ email: 'ann', pass: '' });
  await Storage.storeMail({ email: 'ann', pass: 'secret' }, true);
  await Storage.storeMail({ email: 'ann', pass: 'secret' }, false);
  expect(await Storage.getMail()).toBeUndefined();
  expect(await keyValue.get('@password')).toBeNull();
});

test.each(['{"student_id":', 'null', '[]', '{"student_id":7}'])(
  'A broken record, %s, signs the student out',
  async (stored) => {
    await Storage.setUserData(student);
    await keyValue.set('@userData', stored);
    expect(await Storage.getUserData()).toBe(false);
    expect(runtime).toMatchObject({ isLogin: false, userData: null });
  },
);

test('A student whose record cannot be written is not half signed in, or stays signed in', async () => {
  await Storage.logout();
  const fill = () => jest.spyOn(keyValue, 'set').mockRejectedValue(new Error('The phone is full'));
  let full = fill();
  await Storage.setUserData(student);
  expect(runtime).toMatchObject({ isLogin: false, userData: null });
  await Storage.setTheme('dark');
  full.mockRestore();

  await Storage.setUserData(student);
  full = fill();
  await Storage.setUserData({ ...student });
  expect(runtime).toMatchObject({ isLogin: true, userData: student });
  full.mockRestore();
});
