import { settings } from '@/settings';

import type { VideoProps } from './video';

const fill = { border: 0, height: '100%', width: '100%' };

export const Video = ({ id, onReady }: VideoProps) => (
  <iframe
    title="Video"
    src={`https://www.${settings.videoHosts[0]}/embed/${encodeURIComponent(id)}`}
    referrerPolicy="strict-origin-when-cross-origin"
    sandbox="allow-popups allow-presentation allow-scripts"
    allowFullScreen
    onLoad={onReady}
    style={fill}
  />
);
