import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';

import { settings } from '@/settings';

export type VideoProps = {
  /** As `VideoUrl` finds it in the link of a strategy video. */
  id: string;
  /** The player is there, or says itself why it is not. */
  onReady(): void;
};

const host = `https://www.${settings.videoHosts[0]}`;

/** Plays a strategy video within the page; it fills the view around it. */
export const Video = ({ id, onReady }: VideoProps) => (
  <WebView
    // The player shows nothing to pages without an address.
    source={{
      uri: `${host}/embed/${encodeURIComponent(id)}?playsinline=1`,
      headers: { Referer: host },
    }}
    onLoadEnd={onReady}
    allowsInlineMediaPlayback
    allowsFullscreenVideo
    style={styles.player}
  />
);

const styles = StyleSheet.create({ player: { backgroundColor: 'transparent', flex: 1 } });
