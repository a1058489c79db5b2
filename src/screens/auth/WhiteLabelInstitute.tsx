/*
 * Asks for the code of an institute and moves on to the login page once that institute has been
 * fetched. The field's state feeds `submit`, which hands the code to `getInstituteInfo`. Only a
 * truthy result leads on; any other leaves the student here with the typed code still in the
 * field.
 */
import { useState } from 'react';
import { Image, View } from 'react-native';

import { Const } from '@/common/constants';
import { whileBusy } from '@/common/facades';
import { Images } from '@/common/images';
import { ResetStack } from '@/common/navigation';
import { runtime } from '@/common/runtime';
import { Screen } from '@/common/screen';
import { hideToast, showToast } from '@/common/toast';
import { useScreenEvent } from '@/common/useScreenEvent';
import { AppTextInput } from '@/components/AppTextInput';
import { useText } from '@/localisation';
import { useAppDispatch } from '@/store';
import { getInstituteInfo } from '@/store/sessionActions';

import { Label, SignInPage, SubmitButton } from './SignInPage';

/** Where a new student begins: the code tells which institute to sign in to. */
export function WhiteLabelInstitute() {
  const t = useText();
  const dispatch = useAppDispatch();
  // Only the first render reads the stored code. From then on the field owns the value.
  const [code, setCode] = useState(runtime.instituteCode);
  useScreenEvent(Const.analytics.WhiteLabelInstituteCode);

  async function submit() {
    // An empty field ends here, before the busy state or a request begins.
    if (!code) return showToast(t('WHITE_LABEL_7'));
    hideToast();
    // The answer is awaited first, because the login page takes the institute's id and logo from
    // the store.
    if (await whileBusy(getInstituteInfo(dispatch, code, 'always')))
      ResetStack([{ name: Screen.WhiteLabelLogin }]);
  }

  return (
    <SignInPage
      logo={
        <Image
          source={Images.pteLogo}
          resizeMode="contain"
          accessibilityLabel="PTE"
          style={{ height: '100%', width: '100%' }}
        />
      }
    >
      <View>
        <Label>{t('WHITE_LABEL_1')}</Label>
        <AppTextInput
          accessibilityLabel={t('WHITE_LABEL_1')}
          placeHolder={t('WHITE_LABEL_2')}
          value={code}
          onChangeText={setCode}
          autoCorrect={false}
          blurOnSubmit
          returnKeyType="done"
        />
      </View>
      <SubmitButton label={t('VEXA_66')} onPress={submit} />
    </SignInPage>
  );
}
