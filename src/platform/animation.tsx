import LottieView, { type AnimationObject } from 'lottie-react-native';

const fill = { width: '100%', height: '100%' } as const;

/** Plays a Lottie record such as `Images.recording` endlessly; it fills the view around it. */
export const Animation = ({ source }: { source: AnimationObject }) => (
  <LottieView source={source} autoPlay loop style={fill} />
);
