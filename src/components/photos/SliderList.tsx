import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { later } from '@/common/later';
import { radius, space, touchSize } from '@/common/theme';

import { AppLoadingImage } from '../AppLoadingImage';

const PhotoViewer = later(async () => (await import('./PhotoViewer')).PhotoViewer);

type Props = {
  /** Address of the photo to show small. */
  getItem: string;
  /** Its place in `arrayImage`. */
  index: number;
  /** All photos of the entry: a tap opens them full screen. */
  arrayImage: readonly string[];
  onOpen?(): void;
};

export function SliderList({ getItem, index, arrayImage, onOpen }: Props) {
  const [isOpen, setOpen] = useState(false);
  if (!getItem) return null;
  return (
    <>
      <AppLoadingImage
        url={getItem}
        disabled={false}
        accessibilityLabel={`Photo ${index + 1}`}
        resizeMode="cover"
        imageStyle={styles.photo}
        onPress={() => {
          onOpen?.();
          setOpen(true);
        }}
        style={styles.touch}
      />
      {isOpen && <PhotoViewer photos={arrayImage} first={index} onClose={() => setOpen(false)} />}
    </>
  );
}

const styles = StyleSheet.create({
  touch: { height: touchSize, padding: space.s, width: touchSize },
  photo: { borderRadius: radius.round },
});
