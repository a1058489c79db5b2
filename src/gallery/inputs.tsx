import { useState } from 'react';
import { View } from 'react-native';

import { Images } from '@/common/images';
import { space, useTheme } from '@/common/theme';
import { AppButton } from '@/components/AppButton';
import { AppTextInput } from '@/components/AppTextInput';
import { AppTouchableIcon } from '@/components/AppTouchableIcon';
import { Text } from '@/components/basics';
import { IndicatorScrollView } from '@/components/IndicatorScrollView';
import { OTPTextView } from '@/components/OTPTextView';
import { PressableOpacity } from '@/components/PressableOpacity';

export default function Inputs() {
  const { colors } = useTheme();
  const [name, setName] = useState('');
  const [presses, setPresses] = useState(0);
  const press = () => setPresses(presses + 1);
  const icon = { image: Images.setting, accessibilityLabel: 'Settings', onPressIcon: press };

  return (
    <IndicatorScrollView contentContainerStyle={{ gap: space.xl, padding: space.xl }}>
      <AppTextInput
        text="User Name"
        placeHolder="enter your username"
        value={name}
        onChangeText={setName}
      />
      <AppTextInput text="Password" defaultValue="secret" secureTextEntry />
      <AppTextInput
        text="Benutzername oder E-Mail-Adresse des Kursteilnehmers"
        placeHolder="bitte geben Sie hier Ihre E-Mail-Adresse ein"
      />
      <AppTextInput defaultValue="Cannot be changed" editable={false} />
      <AppTextInput defaultValue={'More\nthan\none line'} multiline numberOfLines={3} />
      <OTPTextView inputCount={6} defaultValue="123" autoFocus />
      <OTPTextView
        inputCount={4}
        textInputStyle={{ borderRadius: 0, borderWidth: 0, borderBottomWidth: 4 }}
      />
      <View
        style={{
          backgroundColor: colors.skyShade01DM2,
          flexDirection: 'row',
          gap: space.xl,
          padding: space.l,
        }}
      >
        <AppTouchableIcon {...icon} />
        <AppTouchableIcon {...icon} isLoading />
        <AppTouchableIcon {...icon} isDisabled imageStyle={{ tintColor: colors.black }} />
      </View>
      <PressableOpacity onPress={press}>
        <Text>Pressed {presses} times: a double tap counts once</Text>
      </PressableOpacity>
      <PressableOpacity onPress={press} isDisable>
        <Text>Cannot be pressed</Text>
      </PressableOpacity>
      <AppButton label="Next" />
    </IndicatorScrollView>
  );
}
