/*
 * Takes the one-time code and exchanges it, with the `student_id` that the login page passed
 * along, for the student's data. The boxes write into `otp`, and `verify` sends it only when it is
 * complete. The request runs inside `signInWith`, which shows the busy state, stores the student
 * and opens the main tabs, so nothing here navigates forward.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { ask } from '@/api/ask';
import { EndPoints } from '@/api/endPoints';
import { Const } from '@/common/constants';
import { PATIENCE } from '@/common/facades';
import { Images } from '@/common/images';
import { useAppNavigation, useParams } from '@/common/navigation';
import { userData } from '@/common/student';
import { space, useTheme } from '@/common/theme';
import { showToast } from '@/common/toast';
import { useScreenEvent } from '@/common/useScreenEvent';
import { OTPTextView } from '@/components/OTPTextView';
import { useText } from '@/localisation';
import { useAppDispatch } from '@/store';

import { InstituteLogo } from './InstituteLogo';
import { CornerButton, Label, SignInPage, SubmitButton } from './SignInPage';
import { signInWith } from './signInWith';

/**
 * Sets both the number of boxes and the length that `verify` demands, so the two cannot drift
 * apart.
 */
const LENGTH = 6;

/** Ends a sign-in for which the institute has sent the student a one-time code. */
export function WhiteLabelOtpVerification() {
  const t = useText();
  const { colors } = useTheme();
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const { student_id } = useParams('WhiteLabelOtpVerification').data;
  const [otp, setOtp] = useState('');
  useScreenEvent(Const.analytics.WhiteLabelOtpVerification);

  async function verify() {
    // Five digits, for example, stop here with a toast and no request is sent.
    if (otp.length !== LENGTH) return showToast(t('VEXA_219'));
    const fields = { student_id, otp };
    await signInWith(dispatch, async () => {
      // `as const` keeps 'always' a literal type; without it the property would widen to string. A
      // missing answer becomes undefined below, which `signInWith` takes as nobody to let in.
      const how = { read: userData, tell: 'always', patience: PATIENCE } as const;
      return (await ask(EndPoints.whiteLabelOtpVerification, fields, how))?.data;
    });
  }

  return (
    <SignInPage
      left={
        <CornerButton image={Images.back_arrow} label="Back" onPress={() => navigation.goBack()} />
      }
      logo={<InstituteLogo />}
    >
      <View>
        <Label>{t('VEXA_219')}</Label>
        <OTPTextView
          inputCount={LENGTH}
          handleTextChange={setOtp}
          autoFocus
          tintColor={colors.skyShade01DM2}
          offTintColor={colors.skyShade01DM2}
          containerStyle={{ justifyContent: 'space-between', marginBottom: space.s }}
          textInputStyle={{
            borderRadius: 0,
            borderWidth: 0,
            borderBottomWidth: 2,
            maxWidth: space.xxl,
          }}
        />
      </View>
      <SubmitButton label={t('VEXA_220')} onPress={verify} />
    </SignInPage>
  );
}
