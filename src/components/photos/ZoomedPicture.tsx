import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ResumableZoom, type ResumableZoomRefType } from 'react-native-zoom-toolkit';

import { Responsive } from '@/common/responsive';

import { AppLoadingImage } from '../AppLoadingImage';
import { TryAgain } from '../TryAgain';

type Props = {
  url: string;
  /** The student can see it. */
  onLoad?(): void;
};

/** A picture in a page: two fingers or two taps show it closer. One that does not come can be asked for again. */
export function ZoomedPicture({ url, onLoad }: Props) {
  const zoom = useRef<ResumableZoomRefType>(null);
  const [width, setWidth] = useState(0);
  const [isClose, setClose] = useState(false);
  const [isMissing, setMissing] = useState(!url);
  const height = Responsive.verticalScale(290);
  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.frame, { height }]}
    >
      {isMissing ? (
        <TryAgain failure="failed" onPress={() => setMissing(false)} />
      ) : (
        <ResumableZoom
          ref={zoom}
          maxScale={3}
          panEnabled={isClose} // or the page could not be scrolled from here
          onGestureEnd={() => setClose((zoom.current?.getState().scale ?? 1) > 1)}
        >
          <AppLoadingImage
            url={url}
            accessibilityLabel="Picture"
            onLoad={onLoad}
            onError={() => setMissing(true)}
            style={{ height, width }}
          />
        </ResumableZoom>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { justifyContent: 'center', overflow: 'hidden' } });
