/*
 * Collects a user name and a password, sends them with the id of the stored institute, and either
 * lets the student in or leads to the page for the one-time code. The component only draws;
 * `useLogin` holds the form and the request. A press runs `submit`, which checks the form and
 * passes `login` to `signInWith` as the step to take. What `login` returns decides the end: a
 * student is signed in, undefined leaves everyone signed out.
 */
import { type ComponentRef, useEffect, useRef, useState } from 'react';
import { type TextInput, View } from 'react-native';

import { ask } from '@/api/ask';
import { EndPoints } from '@/api/endPoints';
import { codeSent } from '@/api/records/session';
import { Const } from '@/common/constants';
import { PATIENCE } from '@/common/facades';
import { Images } from '@/common/images';
import { ResetStack, useAppNavigation } from '@/common/navigation';
import { Screen } from '@/common/screen';
import { userData } from '@/common/student';
import { useTheme } from '@/common/theme';
import { showToast } from '@/common/toast';
import { useScreenEvent } from '@/common/useScreenEvent';
import { requireOnline } from '@/common/utility/device';
import { isValidUserName } from '@/common/utility/validation';
import { AppTextInput } from '@/components/AppTextInput';
import { CheckBox } from '@/components/CheckBox';
import { useText } from '@/localisation';
import { useAppDispatch, useAppSelector } from '@/store';
import { getInstituteInfo } from '@/store/sessionActions';

import { InstituteLogo } from './InstituteLogo';
import { type Login, readRememberedLogin, rememberLogin } from './rememberedLogin';
import { CornerButton, Label, SignInPage, SubmitButton } from './SignInPage';
import { signInWith } from './signInWith';

/** What the back-end answers when the student has to confirm with a one-time code. */
const CODE_SENT = 1001;

/** Signs a student of the chosen institute in. */
export function WhiteLabelLogin() {
  const t = useText();
  const { colors } = useTheme();
  // Lets the keyboard's submit key on the user name move the focus on to the password.
  const passwordField = useRef<ComponentRef<typeof TextInput>>(null);
  const { userName, password, isRemembered, change, submit } = useLogin();
  useScreenEvent(Const.analytics.WhiteLabelLogin);

  return (
    <SignInPage
      right={
        <CornerButton
          image={Images.setting}
          label={t('WHITE_LABEL_1')}
          onPress={() => ResetStack([{ name: Screen.WhiteLabelInstituteCode }])}
        />
      }
      logo={<InstituteLogo />}
    >
      <View>
        <Label>{t('WHITE_LABEL_5')}</Label>
        <AppTextInput
          accessibilityLabel={t('WHITE_LABEL_5')}
          placeHolder={t('WHITE_LABEL_6')}
          value={userName}
          onChangeText={(typed) => change({ userName: typed })}
          autoComplete="username"
          autoCorrect={false}
          onSubmitEditing={() => passwordField.current?.focus()}
        />
      </View>
      <View>
        <Label>{t('VEXA_07')}</Label>
        <AppTextInput
          reference={passwordField}
          accessibilityLabel={t('VEXA_07')}
          placeHolder={t('VEXA_08')}
          value={password}
          onChangeText={(typed) => change({ password: typed })}
          autoComplete="current-password"
          autoCorrect={false}
          secureTextEntry
          blurOnSubmit
          returnKeyType="done"
        />
      </View>
      <CheckBox
        label={t('VEXA_09')}
        checked={isRemembered}
        onChange={(checked) => change({ isRemembered: checked })}
        color={isRemembered ? colors.skyShade01DM2 : colors.blackDM2LightShade}
      />
      <SubmitButton label={t('VEXA_11')} onPress={submit} />
    </SignInPage>
  );
}

/**
 * Keeps the three form values in one state object, so that a remembered login can replace them in
 * one go and `rememberLogin` gets them as they are.
 */
function useLogin() {
  const t = useText();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const whitelabel_id = useAppSelector(({ Auth }) => Auth.instituteInfo?.id);
  const [form, setForm] = useState<Login>({ userName: '', password: '', isRemembered: false });
  const { userName, password } = form;
  // Merges into the latest state instead of the rendered one, so two changes before the next
  // render both survive.
  const change = (typed: Partial<Login>) => setForm((before) => ({ ...before, ...typed }));

  // Runs once when the page opens, as `dispatch` stays the same. Neither call is awaited: the page
  // can be used while the institute and the remembered login are still being read.
  useEffect(() => {
    void getInstituteInfo(dispatch);
    // Whoever was quicker than the phone keeps what they typed.
    const fillIn = (remembered: Login) =>
      setForm((typed) => (typed.userName || typed.password ? typed : remembered));
    void readRememberedLogin().then((remembered) => remembered && fillIn(remembered));
  }, [dispatch]);

  // Each check ends with its own toast, so the student hears of one problem at a time. The empty
  // checks come first, so `isValidUserName` never gets an empty name.
  async function submit() {
    if (!userName) return showToast(t('WHITE_LABEL_8'));
    if (!password) return showToast(t('WHITE_LABEL_9'));
    if (!isValidUserName(userName)) return showToast(t('VEXA_706'));
    await signInWith(dispatch, login);
  }

  // The step that `signInWith` awaits. Undefined means that nobody is signed in yet: offline,
  // refused, or waiting for the one-time code.
  async function login() {
    if (!(await requireOnline())) return undefined;
    const fields = { whitelabel_id, username: userName.trim(), password: password.trim() };
    const answer = await ask(EndPoints.whiteLabelLogin, fields, {
      read: (data, code) =>
        code === CODE_SENT ? { codeSent: codeSent(data) } : { student: userData(data) },
      codes: [0, CODE_SENT],
      tell: 'always',
      patience: PATIENCE,
    });
    // Stores the form as typed, not the trimmed fields, and does so whatever the answer was.
    // Offline the function has already returned, so the stored login stays untouched.
    rememberLogin(form);
    // With code 1001 `read` fills `codeSent` and leaves `student` out, so the next page opens and
    // `signInWith` gets undefined. With code 0 it is the other way round.
    if (answer?.data.codeSent)
      navigation.navigate(Screen.WhiteLabelOtpVerification, { data: answer.data.codeSent });
    return answer?.data.student;
  }

  return { ...form, change, submit };
}
