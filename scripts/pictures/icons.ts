import { AllColor } from '../../src/common/palette.ts';

const { themeOrange, themeBlue, themeGreen, themeDarkBlue, themeLightBlue, white, black } =
  AllColor;
/** Seen on white and on black, for icons that a screen may show without a tint. */
const grey = '#7a8194';

export type Icon = {
  icon: string;
  color: string;
  size: number;
  /** What the icon lies on. */
  ground?: { shape: 'tile' | 'disc' | 'halo'; color: string };
};

const line = (icon: string, color: string = grey, size = 24): Icon => ({ icon, color, size });
const on =
  (shape: 'tile' | 'disc' | 'halo', standard: number) =>
  (icon: string, ground: string, size = standard): Icon => ({
    ...line(icon, white, size),
    ground: { shape, color: ground },
  });
const tile = on('tile', 40);
const disc = on('disc', 40);
/** The picture of a dialog. */
const halo = on('halo', 80);

/** File name in src/Assets/Images: its icon. Names are on https://lucide.dev/icons or in glyphs.ts. */
export const icons: Record<string, Icon> = {
  ra: tile('book-audio', themeOrange),
  rs: tile('repeat', themeOrange),
  di: tile('image', themeOrange),
  rl: tile('presentation', themeOrange),
  asq: tile('message-circle-question-mark', themeOrange),
  rts: tile('messages-square', themeOrange),
  swt: tile('file-text', themeBlue),
  we: tile('notebook-pen', themeBlue),
  writeEmail: tile('mail', themeBlue),
  rwb: tile('text-cursor-input', themeGreen),
  mcm: tile('list-checks', themeGreen),
  ro: tile('list-chevrons-up-down', themeGreen),
  rb: tile('word-in-gap', themeGreen),
  mcs: tile('one-choice', themeGreen),
  sst: tile('file-headphone', themeDarkBlue),
  blueMcm: tile('list-checks', themeDarkBlue),
  blueFib: tile('word-in-gap', themeDarkBlue),
  hcs: tile('file-check', themeDarkBlue),
  blueMcs: tile('one-choice', themeDarkBlue),
  smw: tile('missing-end', themeDarkBlue),
  hiw: tile('wrong-word', themeDarkBlue),
  wfd: tile('dictation', themeDarkBlue),
  VocabCategoryMyList: tile('star+', themeOrange),

  speakingIcon: disc('mic-solid', themeOrange),
  writingIcon: disc('pencil-solid', themeBlue),
  readingIcon: disc('book-solid', themeGreen),
  listeningIcon: disc('headphones-solid', themeDarkBlue),
  overall: disc('trophy', AllColor.redShadeE83, 56),
  speakingFull: disc('mic-solid', themeOrange, 56),
  writingFull: disc('pencil-solid', AllColor.skyShade67, 56),
  readingFull: disc('book-solid', AllColor.greenShade2F, 56),
  listenFull: disc('headphones-solid', AllColor.blueShade18, 56),
  MicFillIcon: line('mic-solid', black, 32),
  SpeakingWritingIcon: line('pencil-solid', black, 32),
  bookRead: line('book-solid', black, 32),
  HeadPhoneIcon: line('headphones-solid', black, 32),
  speak: line('mic'),
  pencil: line('pencil'),
  headPhone: line('headphones-solid', black, 32),

  // On the coloured discs of the score circles.
  s: line('letter-s', white),
  w: line('letter-w', white),
  r: line('letter-r', white),
  l: line('letter-l', white),
  sc: line('letters-sc', white),
  ai: line('letters-ai', white),

  play: line('play+', white, 32),
  pauseButton: line('pause-solid', white, 32),
  playButtonSmall: line('play+', white),
  // The player names these by its state: while it plays, a tap pauses.
  PlayIcon: line('pause-solid', white, 32),
  PauseIcon: line('play+', white, 32),
  Backward: line('skip-back+', white),
  Repeat: line('repeat'),
  SettingIcon: line('sliders-horizontal', white),
  speedArrow: line('chevron-down', white, 16),
  Polygon: line('pointer', grey, 12),
  sound: line('volume-2'),
  soundFill: line('sound-solid'),
  stop: line('square+', white),
  mic: line('mic-solid', white, 32),
  speakingPause: disc('pause-solid', themeLightBlue, 55),
  playSound: disc('sound-solid', themeLightBlue, 55),
  speackingIcon: disc('mic-solid', themeLightBlue, 55),
  greenPlay: disc('play+', themeGreen, 64),
  greenMic: disc('mic-solid', themeGreen, 64),
  greenPause: disc('pause-solid', themeGreen, 64),
  timerIcon: line('timer'),
  blackTimmer: line('timer', black),

  leftArrow: disc('chevron-left', AllColor.grayShadeB2, 32),
  rightArrow: disc('chevron-right', AllColor.grayShadeB2, 32),
  left: line('chevron-left', white),
  right: line('chevron-right', white),
  shuffle: line('shuffle'),
  arrowLeft: line('chevron-left'),
  arrowRight: line('chevron-right'),
  arrowDown: line('chevron-down', grey, 16),
  downArrow: line('arrow-down-wide-narrow'),
  ascDown: line('arrow-up-narrow-wide'),
  back_arrow: line('arrow-left', white),
  whiteArrow: line('arrow-right', white),
  rightArrowIcon: line('check', AllColor.greenShade2F),

  bookmark: line('bookmark'),
  selectBookmark: line('bookmark+', AllColor.yellowShadeF8),
  filter: line('funnel+', white),
  search: line('search'),
  swapIcon: line('arrow-down-up'),
  maxFreq: line('chart-no-axes-column-decreasing'),
  note: line('sticky-note'),
  notePlus: line('note-solid'),
  dictionary: line('book-a'),
  book: line('book-open'),
  calender: line('calendar-days'),
  redo: line('rotate-ccw'),
  rightClick: line('check-solid', white),
  check: line('check', AllColor.greenShade2F),
  close: line('x', white),
  cancel: line('x'),
  cancel_round: line('circle-x'),
  CrossIcon: line('x'),
  circleClose: line('cross-solid'),
  crossCircle: line('circle-x'),
  questIcon: halo('circle-question-mark', themeLightBlue),
  mockInfo: halo('info', themeLightBlue),
  deleteScore: halo('trash', AllColor.themeRed),
  reset: halo('rotate-ccw', themeOrange),
  signOut: halo('log-out', AllColor.themePink),
  questionMark: line('circle-question-mark'),
  info: line('info', white),
  information: line('info', themeLightBlue, 48),
  info_button: line('info'),
  shareWhite: line('share-2', white),
  setting: line('settings'),
  delete: line('trash'),
  deleteicon: line('trash', AllColor.themeRed),
  download: line('download'),
  attatchment: line('paperclip'),
  chat: line('message-square-text'),
  like: line('like-solid', themeLightBlue),
  unfillLiike: line('thumbs-up'),
  circlePencil: disc('pencil', themeLightBlue, 32),
  language: line('languages'),
  dotGrey: line('dot', AllColor.grayShade9E, 8),
  computer: line('monitor'),
  smartPhone: line('smartphone'),
};

/** The same for the institute edition, in src/Assets/Images/WhiteLabel. */
export const instituteIcons: Record<string, Icon> = {
  whiteLabelBottomHome: line('house', black),
  whiteLabelBottomVideo: line('square-play', black),
  whiteLabelBottomBook: line('book-open-check', black),
  whiteLabelBottomAccount: line('user-round', black),
  whiteLabelAnnouncement: line('bell', themeLightBlue),
  whiteLabelSearch: line('search', themeLightBlue),
  whiteLabelDownloadIcon: line('download'),
  whiteLabelManageAccount: disc('user-round-cog', themeLightBlue),
  whiteLabelContactUs: disc('headset', themeLightBlue),
  whiteLabelDarkModel: disc('moon', themeLightBlue),
  languageSelect: disc('globe', themeLightBlue),
  whiteLabelSignOut: disc('log-out', AllColor.themePink),
  announcement: disc('megaphone', themeLightBlue),
  institute: disc('school', themeLightBlue),
  contact: disc('user-round', themeLightBlue),
  whiteLabelEmail: disc('mail', themeLightBlue),
  call: disc('phone', themeLightBlue),
  speakingImage: line('mic-solid', white, 32),
  writingImage: line('pencil-solid', white, 32),
  readingImage: line('book-solid', white, 32),
  listeningImage: line('headphones-solid', white, 32),
};
