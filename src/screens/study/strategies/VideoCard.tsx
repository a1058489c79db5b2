import { StyleSheet } from 'react-native';

import type { StrategyVideo } from '@/api/records';
import { Fonts, Images } from '@/common';
import { openLink } from '@/common/links';
import { radius, space, textSize } from '@/common/theme';
import { AppLoadingImage } from '@/components';
import { Text, Touchable } from '@/components/basics';

/** The poster of a video over its title; a tap opens it where the phone shows such links. */
export function VideoCard({ video }: { video: StrategyVideo }) {
  return (
    <Touchable
      accessibilityRole="link"
      onPress={() => void openLink(video.video_link)}
      style={styles.card}
    >
      <AppLoadingImage
        url={video.video_main_image}
        placeholderImg={Images.defaultPoster}
        resizeMode="cover"
        style={styles.poster}
      />
      <Text style={styles.title}>{video.video_title}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { gap: space.s, width: '48.5%' },
  poster: { aspectRatio: 1.7, borderRadius: radius.m, width: '100%' },
  title: { fontFamily: Fonts.medium, fontSize: textSize.label },
});
