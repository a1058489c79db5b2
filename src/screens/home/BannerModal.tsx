/*
 * Draws one dialog for each banner and makes only the one at `visibleAdIndex` visible. The parent
 * owns that index and the loading flag; closing and the end of loading are merely reported to it.
 * Each card is sized from the banner's own proportions, and its picture opens the banner's link if
 * that may be opened.
 */
import { ActivityIndicator, Image, StyleSheet, useWindowDimensions, View } from 'react-native';

import { Images } from '@/common/images';
import { mayOpen, openLink } from '@/common/links';
import type { Colors } from '@/common/palette';
import { radius, touchSize, useStyles, useTheme } from '@/common/theme';
import { AppModal } from '@/components/AppModal';
import { Touchable } from '@/components/basics';
import { useAppSelector } from '@/store';

import { type Banner, describe } from './popups';

type Props = {
  ads: Banner[];
  /** None shows when there is none at this place. */
  visibleAdIndex: number;
  onAdClose(): void;
  /** Nothing has been drawn yet. */
  adLoading: boolean;
  /**
   * React Native reports the end of loading after a failure too, so the parent also hears of a
   * picture that could not be fetched.
   */
  onLoadEnd(): void;
};

/** The institute's pictures that pop up over the home screen, one at a time. */
export const BannerModal = ({ ads, visibleAdIndex, onAdClose, ...loading }: Props) =>
  ads.map((ad, position) => {
    // An index outside the list, such as -1 or `ads.length`, matches no position and hides them
    // all.
    const visible = position === visibleAdIndex;
    // A dialog reports its end once more when it has gone: that must not close the next picture.
    const close = () => visible && onAdClose();
    return (
      <AppModal key={position} visible={visible} onRequestClose={close}>
        <BannerCard ad={ad} onClose={close} {...loading} />
      </AppModal>
    );
  });

type CardProps = Pick<Props, 'adLoading' | 'onLoadEnd'> & { ad: Banner; onClose(): void };

function BannerCard({ ad, onClose, adLoading, onLoadEnd }: CardProps) {
  const styles = useStyles(myStyles);
  const { colors } = useTheme();
  const screen = useWindowDimensions();
  const institute = useAppSelector(({ Auth }) => Auth.instituteInfo?.name);
  // Sizes missing as 0 by 0 give NaN, and a width of 0 gives 0; both fall back to a square.
  const aspectRatio = ad.width / ad.height || 1;
  // The width is held to 90% of the screen's width and the height to 80% of its height. On a 400
  // by 800 screen a 600 by 800 picture has the ratio 0.75: the smaller of 360 and 480 is 360,
  // which makes it 480 high.
  const width = Math.min(screen.width * 0.9, screen.height * 0.8 * aspectRatio);
  // Without a link that may be opened, the picture is announced as an image and does not react to
  // a press.
  const leads = mayOpen(ad.ad_link);

  return (
    <View style={[styles.card, { aspectRatio, width }]}>
      <Touchable
        accessibilityRole={leads ? 'link' : 'image'}
        accessibilityLabel={describe(ad, institute)}
        disabled={!leads}
        onPress={() => void openLink(ad.ad_link)}
        style={styles.fill}
      >
        <Image source={{ uri: ad.ad_image }} onLoadEnd={onLoadEnd} style={styles.fill} />
        {adLoading && (
          <ActivityIndicator size="large" color={colors.black} style={styles.loading} />
        )}
      </Touchable>
      <Touchable accessibilityLabel="Close" onPress={onClose} style={styles.close}>
        <View style={styles.circle}>
          <Image source={Images.cancel} style={styles.cross} />
        </View>
      </Touchable>
    </View>
  );
}

/**
 * `loading` is opaque and lies over the picture, so a half-drawn one is not seen.
 */
const myStyles = (colors: Colors) =>
  StyleSheet.create({
    card: {
      alignSelf: 'center',
      backgroundColor: colors.white,
      borderRadius: radius.m,
      overflow: 'hidden',
    },
    fill: { height: '100%', width: '100%' },
    loading: { ...StyleSheet.absoluteFill, backgroundColor: colors.white },
    close: {
      alignItems: 'center',
      height: touchSize,
      justifyContent: 'center',
      position: 'absolute',
      right: 0,
      top: 0,
      width: touchSize,
    },
    circle: {
      alignItems: 'center',
      backgroundColor: colors.black,
      borderRadius: radius.round,
      height: 25,
      justifyContent: 'center',
      width: 25,
    },
    cross: { height: 12, resizeMode: 'contain', tintColor: colors.white, width: 12 },
  });
