import { useState } from 'react';

import { space } from '@/common/theme';
import { AppButton } from '@/components/AppButton';
import { AppContainer } from '@/components/AppContainer';
import { ScrollView } from '@/components/basics';
import { SetTargetModal } from '@/components/target/SetTargetModal';
import { BannerModal } from '@/screens/home/BannerModal';
import { IosOSUpdateModal } from '@/screens/home/IosOSUpdateModal';
import { PosterSkeleton } from '@/screens/home/PosterSkeleton';
import { store } from '@/store';
import { Auth } from '@/store/auth';

const drawing = (width: number, height: number) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><rect width="100%" height="100%" fill="teal"/></svg>`,
  )}`;
const ads = [
  [640, 300],
  [400, 1600],
].map(([width = 1, height = 1], priority) => ({
  ad_type: 1,
  ad_image: drawing(width, height),
  ad_link: priority ? '' : 'https://harbourstreet.example',
  priority,
  width,
  height,
}));
const targets = ['', '0', '50', '70'];

/** What lies over the home screen. The screen itself is best seen in the app. */
export default function Home() {
  const [open, setOpen] = useState('');
  const close = () => setOpen('');
  const askTarget = (overall_target: string) => {
    store.dispatch(Auth.actions.updateUserData({ pte_mode: 0, overall_target }));
    setOpen('target');
  };
  return (
    <AppContainer>
      <ScrollView contentContainerStyle={{ gap: space.s, padding: space.l }}>
        <PosterSkeleton />
        {targets.map((target) => (
          <AppButton key={target} label={`Target "${target}"`} onPress={() => askTarget(target)} />
        ))}
        <AppButton label="iOS notice" onPress={() => setOpen('notice')} />
        <AppButton label="Wide banner" onPress={() => setOpen('0')} />
        <AppButton label="Tall banner" onPress={() => setOpen('1')} />
      </ScrollView>
      <SetTargetModal visible={open === 'target'} onSave={close} onClose={close} />
      <IosOSUpdateModal isVisible={open === 'notice'} onPressOkButton={close} />
      <BannerModal
        ads={ads}
        visibleAdIndex={ads.findIndex((_, place) => `${place}` === open)}
        onAdClose={close}
        adLoading={false}
        onLoadEnd={() => {}}
      />
    </AppContainer>
  );
}
