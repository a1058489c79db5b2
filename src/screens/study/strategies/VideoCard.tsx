import { StyleSheet } from 'react-native';

import type { StrategyVideo } from '@/api/records/study';
import { Fonts } from '@/common/fonts';
import { Images } from '@/common/images';
import { openLink } from '@/common/links';
import { radius, space, textSize } from '@/common/theme';
import { VideoUrl } from '@/common/utility/files';
import { AppLoadingImage } from '@/components/AppLoadingImage';
import { Text } from '@/components/basics';
import { PressableOpacity } from '@/components/PressableOpacity';

/** Of a web page only. The links of the video host also come without their beginning. */
export function addressOf(video: Pick<StrategyVideo, 'video_link'>): string {
  const link = video.video_link.trim();
  if (/^https?:/i.test(link)) return link;
  return VideoUrl(video) ? `https://${link}` : '';
}

/** The poster of a video over its title; a tap opens it where the phone shows such links. */
export function VideoCard({ video }: { video: StrategyVideo }) {
  return (
    <PressableOpacity
      accessibilityRole="link"
      onPress={() => void openLink(addressOf(video))}
      style={styles.card}
    >
      <AppLoadingImage
        url={video.video_main_image}
        placeholderImg={Images.defaultPoster}
        resizeMode="cover"
        style={styles.poster}
      />
      <Text style={styles.title}>{video.video_title}</Text>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  card: { gap: space.s, width: '48.5%' },
  poster: { aspectRatio: 1.7, borderRadius: radius.m, width: '100%' },
  title: { fontFamily: Fonts.medium, fontSize: textSize.label },
});
