import { useState } from 'react';
import {
  ActivityIndicator,
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

import { useTheme } from '@/common/theme';

import { PressableOpacity } from './PressableOpacity';

type PictureProps = {
  url?: string | null;
  imageStyle?: StyleProp<ImageStyle>;
  resizeMode?: 'contain' | 'cover';
  /** Without it, the frame stays empty when there is no picture. */
  isPlaceHolder?: boolean;
  placeholderImg?: ImageSourcePropType;
  onLoad?(): void;
  onError?(): void;
};

type Props = PictureProps & {
  /** Size and shape of the frame. */
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
  disabled?: boolean;
  accessibilityLabel?: string;
};

/** A picture from the network. */
export function AppLoadingImage({
  style,
  onPress = () => {},
  disabled = true,
  accessibilityLabel,
  ...picture
}: Props) {
  const frame = [styles.frame, style];
  const content = <Picture key={picture.url} {...picture} />;
  if (disabled)
    return (
      <View
        accessible={accessibilityLabel !== undefined}
        accessibilityRole="image"
        accessibilityLabel={accessibilityLabel}
        style={frame}
      >
        {content}
      </View>
    );
  return (
    <PressableOpacity accessibilityLabel={accessibilityLabel} onPress={onPress} style={frame}>
      {content}
    </PressableOpacity>
  );
}

/** One address; another one begins anew. */
function Picture({
  url,
  imageStyle,
  resizeMode = 'contain',
  isPlaceHolder = true,
  placeholderImg,
  onLoad = () => {},
  onError = () => {},
}: PictureProps) {
  const { colors } = useTheme();
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
  if (!url || state === 'failed')
    return (
      isPlaceHolder &&
      placeholderImg !== undefined && (
        <Image source={placeholderImg} resizeMode="contain" style={styles.fill} />
      )
    );
  return (
    <>
      <Image
        source={{ uri: url }}
        resizeMode={resizeMode}
        onLoad={() => {
          setState('loaded');
          onLoad();
        }}
        onError={() => {
          setState('failed');
          onError();
        }}
        style={[styles.fill, imageStyle]}
      />
      {state === 'loading' && (
        <ActivityIndicator size="small" color={colors.skyShade01} style={StyleSheet.absoluteFill} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  fill: { height: '100%', width: '100%' },
});
