import { type ComponentProps, type ReactNode, useRef, useState } from 'react';
import { View } from 'react-native';

import type { BusyIndicator } from '@/common/facades';
import { Images } from '@/common/images';
import { radius, space, useTheme } from '@/common/theme';
import { showToast } from '@/common/toast';
import { AppAuthHeader } from '@/components/AppAuthHeader';
import { AppBottomSheet } from '@/components/AppBottomSheet';
import { AppButton } from '@/components/AppButton';
import { AppButtonHeader } from '@/components/AppButtonHeader';
import { AppContainer } from '@/components/AppContainer';
import { AppLoader } from '@/components/AppLoader';
import { AppLoadingImage } from '@/components/AppLoadingImage';
import { AppModal } from '@/components/AppModal';
import { AppRadioButton } from '@/components/AppRadioButton';
import { AppScrollView } from '@/components/AppScrollView';
import { AppSearchBar } from '@/components/AppSearchBar';
import { AppShadow } from '@/components/AppShadow';
import { Text } from '@/components/basics';

const ways: ComponentProps<typeof AppModal>['animationType'][] = [
  'fadeIn',
  'fadeInDown',
  'slideInUp',
  'slideInDown',
];
const long = 'Weiter zur nächsten Prüfungsaufgabe mit Bewertung der Aussprache und Grammatik';

const dot =
  'data:image/svg+xml,%3Csvg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 2 2"%3E%3Ccircle cx="1" cy="1" r="1" fill="%2354cbeb"/%3E%3C/svg%3E';

export default function Frames() {
  const { colors } = useTheme();
  return (
    <AppContainer backgroundColor={colors.skyShadeDM3}>
      <AppButtonHeader title="Read Aloud" color={colors.skyShadeDM3} isCount pageCount="3/25" />
      <AppScrollView contentContainerStyle={{ gap: space.xl, paddingVertical: space.l }}>
        <Headers />
        <Buttons />
        <Small />
        <Dialogs />
        <AppAuthHeader title="Welcome to Zelvo" subTitle="Practise for your exam every day" />
        <AppAuthHeader titleShow={false} subTitle="Practise for your exam every day" />
      </AppScrollView>
    </AppContainer>
  );
}

function Headers() {
  const { colors } = useTheme();
  return (
    <View style={{ gap: space.s }}>
      <AppButtonHeader title={long} color={colors.themeOrangeDM1} isShare infoVisible />
      <AppButtonHeader
        title="Reading"
        color={colors.themeGreenDM2}
        isBack={false}
        appearedText
        heading="Seen in an exam on 12 March by 14 students"
      />
      <AppButtonHeader title="Study Plan" isWhiteLabel />
    </View>
  );
}

const Rows = ({ children }: { children: ReactNode }) => (
  <View style={{ gap: space.m, paddingHorizontal: space.l }}>{children}</View>
);

function Buttons() {
  const { colors } = useTheme();
  const loader = useRef<BusyIndicator>(null);
  const wait = () => {
    loader.current?.showLoader(true);
    setTimeout(() => loader.current?.showLoader(false), 2000);
  };
  return (
    <Rows>
      <AppButton label="Start" onPress={wait} />
      <AppButton label="Continue" isArrow image={Images.mic} />
      <AppButton
        label="Cancel"
        isBorder
        containerStyle={{
          backgroundColor: 'transparent',
          borderColor: colors.grayShadeB2DM1,
          borderWidth: 1,
        }}
      />
      <AppButton
        disable
        label="Not yet"
        containerStyle={{ backgroundColor: colors.grayShade67DM2 }}
      />
      <AppButton label={long} />
      <AppLoader ref={loader} />
    </Rows>
  );
}

function Small() {
  const { colors } = useTheme();
  const [chosen, setChosen] = useState('American');
  const [broken, setBroken] = useState(true);
  const picture = { height: 72, width: 72, borderRadius: radius.m };
  return (
    <Rows>
      <AppSearchBar placeholder="Search" />
      {['American', 'British', long].map((name) => (
        <AppRadioButton
          key={name}
          radioButtonText={name}
          isSelected={name === chosen}
          onPressRadioButtonItem={() => setChosen(name)}
        />
      ))}
      <View style={{ flexDirection: 'row', gap: space.m }}>
        <AppLoadingImage style={picture} placeholderImg={Images.defaultImage} />
        <AppLoadingImage
          disabled={false}
          accessibilityLabel="Try again"
          onPress={() => setBroken(!broken)}
          url={broken ? 'http://localhost/none.png' : dot}
          placeholderImg={Images.default}
          style={[picture, { backgroundColor: colors.whiteDM4 }]}
        />
        <AppLoadingImage
          url="http://10.255.255.1/slow.png"
          style={[picture, { backgroundColor: colors.whiteDM4 }]}
        />
      </View>
      <AppShadow style={{ borderRadius: radius.m }}>
        <View
          style={{ backgroundColor: colors.whiteDM4, borderRadius: radius.m, padding: space.l }}
        >
          <Text>A card with a shadow</Text>
        </View>
      </AppShadow>
    </Rows>
  );
}

function Dialogs() {
  const { colors } = useTheme();
  const [way, setWay] = useState(ways[0]);
  const [open, setOpen] = useState<'modal' | 'sheet'>();
  const close = () => setOpen(undefined);
  return (
    <Rows>
      {ways.map((name) => (
        <AppButton
          key={name}
          label={`AppModal, ${name}`}
          onPress={() => {
            setWay(name);
            setOpen('modal');
          }}
        />
      ))}
      <AppButton label="AppBottomSheet" onPress={() => setOpen('sheet')} />
      <AppModal
        visible={open === 'modal'}
        onRequestClose={close}
        animationType={way}
        container={{ backgroundColor: colors.whiteDM4, gap: space.l, padding: space.xl }}
      >
        <Text>Something to read.</Text>
        <AppButton label="Say it" onPress={() => showToast('Said above the dialog')} />
      </AppModal>
      <AppBottomSheet visible={open === 'sheet'} onClose={close}>
        <View style={{ gap: space.l, paddingHorizontal: space.l }}>
          <Text>Something to choose.</Text>
          <AppSearchBar placeholder="Search country" />
        </View>
      </AppBottomSheet>
    </Rows>
  );
}
