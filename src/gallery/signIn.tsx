import { Image, View } from 'react-native';

import { Images } from '@/common/images';
import { space } from '@/common/theme';
import { AppButton } from '@/components/AppButton';
import { AppTextInput } from '@/components/AppTextInput';
import { AppWhiteLabelContainer } from '@/components/AppWhiteLabelContainer';
import { AppWhiteLabelInputContainer } from '@/components/AppWhiteLabelInputContainer';
import { ScrollView } from '@/components/basics';
import { OTPTextView } from '@/components/OTPTextView';

export default function SignIn() {
  return (
    <AppWhiteLabelContainer>
      <ScrollView contentContainerStyle={{ alignItems: 'center', paddingVertical: space.xxl }}>
        <Image source={Images.whiteLabelInstituteLogo} style={{ height: 150, width: 150 }} />
        <AppWhiteLabelInputContainer>
          <View style={{ gap: space.l }}>
            <AppTextInput text="User Name" placeHolder="Enter your username" />
            <AppTextInput text="Password" placeHolder="Enter your password" secureTextEntry />
            <OTPTextView inputCount={6} />
            <AppButton label="Login" />
          </View>
        </AppWhiteLabelInputContainer>
      </ScrollView>
    </AppWhiteLabelContainer>
  );
}
