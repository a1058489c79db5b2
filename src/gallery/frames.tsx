import { type ComponentProps, useRef, useState } from 'react';

import type { BusyIndicator } from '@/common/facades';
import { Images } from '@/common/images';
import { space, useTheme } from '@/common/theme';
import { showToast } from '@/common/toast';
import { AppButton } from '@/components/AppButton';
import { AppContainer } from '@/components/AppContainer';
import { AppLoader } from '@/components/AppLoader';
import { AppModal } from '@/components/AppModal';
import { ScrollView, Text } from '@/components/basics';

type Way = ComponentProps<typeof AppModal>['animationType'];
const ways: Way[] = ['fadeIn', 'fadeInDown', 'slideInUp', 'slideInDown'];

export default function Frames() {
  const { colors } = useTheme();
  const [way, setWay] = useState<Way>();
  const [open, setOpen] = useState(false);
  const loader = useRef<BusyIndicator>(null);
  const wait = () => {
    loader.current?.showLoader(true);
    setTimeout(() => loader.current?.showLoader(false), 2000);
  };
  return (
    <AppContainer>
      <ScrollView contentContainerStyle={{ gap: space.m, padding: space.l }}>
        <AppButton label="Start" onPress={wait} />
        <AppButton
          label="Continue"
          isArrow
          image={Images.mic}
          imageStyle={{ tintColor: 'white' }}
        />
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
        <AppButton label="Weiter zur nächsten Prüfungsaufgabe mit Bewertung der Aussprache und Grammatik" />
        {ways.map((name) => (
          <AppButton
            key={name}
            label={name}
            onPress={() => {
              setWay(name);
              setOpen(true);
            }}
          />
        ))}
      </ScrollView>
      <AppModal
        visible={open}
        onRequestClose={() => setOpen(false)}
        animationType={way}
        container={{ backgroundColor: colors.whiteDM4, gap: space.l, padding: space.xl }}
      >
        <Text>Something to read.</Text>
        <AppButton label="Say it" onPress={() => showToast('Said above the dialog')} />
      </AppModal>
      <AppLoader ref={loader} />
    </AppContainer>
  );
}
