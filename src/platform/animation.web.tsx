import { setWasmUrl } from '@lottiefiles/dotlottie-react';
import LottieView from 'lottie-react-native';

import type * as phone from './animation';

// Without this the player fetches its program from the internet.
setWasmUrl(require('@lottiefiles/dotlottie-web/dist/dotlottie-player.wasm'));

const fill = { width: '100%', height: '100%' };

export const Animation: typeof phone.Animation = ({ source }) => (
  <LottieView source={source} autoPlay loop webStyle={fill} />
);
