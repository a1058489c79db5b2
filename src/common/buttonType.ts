/** Commands for the open question or track. */
export const buttonType = {
  next: 'next',
  previous: 'previous',
  shuffle: 'shuffle',
  reset: 'reset',
  play: 'play',
  pause: 'pause',
} as const;

export type ButtonType = 'next' | 'previous' | 'shuffle' | 'reset';
export type PlaybackButton = 'play' | 'pause' | 'next' | 'previous';
