import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';

import { device } from '@/platform/device';
import { type Sound, sound } from '@/platform/sound';

export interface SoundPlayerHandle {
  /** The path is for a player without `fileLocalUrl`. */
  onPlay(path?: string): void;
  onPause(): void;
  onResume(): void;
  onReset(): void;
}

type Props = {
  fileLocalUrl?: string;
  /** Hears each second how much has played, from 0 to 1; 1 comes at the end alone. */
  getPercentage(share: number): void;
  /** Hears the length in milliseconds. */
  getDuration?: (milliseconds: number) => void;
  /** The file is missing, or no sound. */
  onError?: () => void;
  ref?: Ref<SoundPlayerHandle>;
};

const SECOND = 1000;

/** Plays one file of the phone, unseen. A pulled headset or another app's sound holds it up for a moment only. */
export function SoundPlayer({ fileLocalUrl, getPercentage, getDuration, onError, ref }: Props) {
  const playing = useRef<Sound>(null);
  const isHeard = useRef(false);
  const watch = useRef<ReturnType<typeof setInterval>>(undefined);
  const lastShare = useRef<number>(null);

  const play = () => {
    clearInterval(watch.current);
    if (!playing.current) return;
    isHeard.current = false;
    playing.current.play();
    watch.current = setInterval(() => {
      if (!isHeard.current) playing.current?.play();
      isHeard.current = false; // not every phone tells of its pause, but each of its progress
    }, SECOND);
  };
  const release = () => {
    clearInterval(watch.current);
    playing.current?.release();
    playing.current = null;
  };
  const leave = useEffectEvent(release);
  useEffect(() => () => leave(), []);

  useImperativeHandle(ref, () => {
    const report = (share: number) => {
      lastShare.current = share;
      getPercentage(share);
    };
    return {
      onPlay(path) {
        const file = fileLocalUrl || path;
        if (!file) return onError?.();
        release();
        let nextSecond = 0;
        playing.current = sound.open(file.startsWith('/') ? `file://${file}` : file, {
          onProgress({ position, duration, playing: isPlaying }) {
            isHeard.current = isPlaying;
            if (position < nextSecond || position >= duration) return;
            nextSecond = Math.floor(position) + 1;
            getDuration?.(duration * 1000);
            report(position / duration);
          },
          onEnd(error) {
            release(); // or to resume would mean to begin again
            if (error) onError?.();
            else report(1);
          },
        });
        play();
        void device.setMediaVolume(1);
      },
      onPause() {
        clearInterval(watch.current);
        playing.current?.pause();
        if (lastShare.current !== null) getPercentage(lastShare.current);
      },
      onResume: play,
      onReset: release,
    };
  });
  return null;
}
