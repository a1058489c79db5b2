import { StyleSheet } from 'react-native';

import { radius } from '@/common/theme';
import { Shape, Shimmer } from '@/components/skeletons/pieces';

/** Keeps the place of the posters while they load. */
export const PosterSkeleton = () => (
  <Shimmer style={posterFrame}>
    <Shape height={400} />
  </Shimmer>
);

export const { posterFrame } = StyleSheet.create({
  posterFrame: {
    alignSelf: 'center',
    aspectRatio: 7 / 3,
    borderRadius: radius.m,
    maxWidth: 560,
    overflow: 'hidden',
    width: '100%',
  },
});
