import { icons } from '@iconify-json/lucide';

const lines = (path: string) =>
  `<path fill="none" stroke="currentColor" stroke-linecap="round" stroke-linejoin="round" stroke-width="2" d="${path}"/>`;
const shape = (path: string) => `<path fill="currentColor" d="${path}"/>`;

const [pointer, speaker] = [
  'M12 18 3.5 7h17Z',
  'M11 4.7 6.4 8H3a1 1 0 0 0-1 1v6a1 1 0 0 0 1 1h3.4l4.6 3.3Z',
];
const headphones =
  'M3 14h3a2 2 0 0 1 2 2v3a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2zm18 0h-3a2 2 0 0 0-2 2v3a2 2 0 0 0 2 2h1a2 2 0 0 0 2-2z';

/** What the icon family lacks, drawn like it: 24 units wide, round lines 2 wide. */
const own: Record<string, string> = {
  'one-choice': `${lines('M13 6h8M13 18h8M9 18a3 3 0 1 1-6 0a3 3 0 0 1 6 0')}<circle cx="6" cy="6" r="4" fill="currentColor"/>`,
  'word-in-gap': lines(
    'M3 4h18M3 12h2m6-4h8a2 2 0 0 1 2 2v4a2 2 0 0 1-2 2h-8a2 2 0 0 1-2-2v-4a2 2 0 0 1 2-2M3 20h11',
  ),
  'missing-end': lines(
    'M2 10v4m4-7v10m4-12v14M14 8V7a2 2 0 0 1 2-2h1m4 0h0a2 2 0 0 1 1 2v1m0 8v1a2 2 0 0 1-2 2h-1m-3 0h0a2 2 0 0 1-2-2v-1m0-5v1m8-1v1',
  ),
  dictation: lines('M3 5v3m4-5v7m4-5v3M3 21h18M20.4 7.6a2 2 0 0 0-2.9-2.9L10 12.2l-1 4 4-1z'),
  'wrong-word': lines('M3 5h18M3 19h8M3 12h5m5 0h8m-6 5 5 5m0-5-5 5'),
  'letter-s': lines(
    'M17 6.5A4 3.5 0 0 0 13.5 5h-3a3.5 3.5 0 0 0 0 7h3a3.5 3.5 0 0 1 0 7h-3A4 3.5 0 0 1 7 17.5',
  ),
  'letter-w': lines('M3.5 5 8 19l4-12 4 12 4.5-14'),
  'letter-r': lines('M8 19V5h5a4 4 0 0 1 0 8H8m5.5 0 3.5 6'),
  'letter-l': lines('M8 5v14h8.5'),
  'letters-sc': lines(
    'M10 8.5A2.5 2.5 0 0 0 7.8 7H5.7a2.5 2.5 0 0 0 0 5h2a2.5 2.5 0 0 1 0 5H5.2A2.5 2.5 0 0 1 3 15.5M21 9a4 4 0 0 0-3-2 4 5 0 0 0 0 10 4 4 0 0 0 3-2',
  ),
  'letters-ai': lines('M3 18 8.5 6 14 18M5 14.5h7M19.5 6v12'),
  pointer: `<path fill="currentColor" stroke="currentColor" stroke-linejoin="round" stroke-width="2" d="${pointer}"/>`,
  dot: '<circle cx="12" cy="12" r="12" fill="currentColor"/>',
  'mic-solid': `<rect width="8" height="14" x="8" y="1.5" rx="4" fill="currentColor"/>${lines('M12 19v3m7-12v2a7 7 0 0 1-14 0v-2')}`,
  'headphones-solid': `${lines('M3 15v-3a9 9 0 0 1 18 0v3')}${shape(headphones)}`,
  'pencil-solid': shape(
    'M21.9 6.1a3 3 0 0 0-.7-3.3 3 3 0 0 0-4.2 0l-1.7 1.7 4.2 4.2 1.7-1.7a3 3 0 0 0 .7-.9M13.9 5.9 3.2 16.6a2 2 0 0 0-.5.8l-1.4 4.7a.6.6 0 0 0 .7.7l4.7-1.4a2 2 0 0 0 .8-.5L18.1 10.1z',
  ),
  'book-solid': shape(
    'M11 5.6A6 6 0 0 0 7 4H3a1.5 1.5 0 0 0-1.5 1.5v12A1.5 1.5 0 0 0 3 19h5a4.5 4.5 0 0 1 3 1.5zm2 0A6 6 0 0 1 17 4h4a1.5 1.5 0 0 1 1.5 1.5v12A1.5 1.5 0 0 1 21 19h-5a4.5 4.5 0 0 0-3 1.5z',
  ),
  'sound-solid': `<path fill="currentColor" stroke="currentColor" stroke-linejoin="round" stroke-width="2" d="${speaker}"/>${lines('M16 9a5 5 0 0 1 0 6m3.4 3.4a9 9 0 0 0 0-12.8')}`,
  'like-solid': shape(
    'M5.8 9H4a3 3 0 0 0-3 3v8a3 3 0 0 0 3 3h1.8zm2 14h9.7a3 3 0 0 0 2.9-2.2l2.3-8A3 3 0 0 0 19.8 9h-4.5l.7-2.9A4.1 4.1 0 0 0 12 1a1 1 0 0 0-.9.6L7.8 8.3z',
  ),
  'note-solid': shape(
    'M5 2a3 3 0 0 0-3 3v14a3 3 0 0 0 3 3h14a3 3 0 0 0 3-3v-9h-6a2 2 0 0 1-2-2V2zm2 10h7a1 1 0 0 1 0 2H7a1 1 0 0 1 0-2m0 4h10a1 1 0 0 1 0 2H7a1 1 0 0 1 0-2M16 2.3V8h5.7a3.4 3.4 0 0 0-.3-.4L16.4 2.6z',
  ),
  'check-solid': shape(
    'M12 1a11 11 0 1 0 0 22 11 11 0 0 0 0-22m4.7 8.7-5.5 5.5a1 1 0 0 1-1.4 0l-2.5-2.5a1 1 0 0 1 1.4-1.4l1.8 1.8 4.8-4.8a1 1 0 0 1 1.4 1.4',
  ),
  'cross-solid': shape(
    'M12 1a11 11 0 1 0 0 22 11 11 0 0 0 0-22m3.7 13.3a1 1 0 0 1-1.4 1.4L12 13.4l-2.3 2.3a1 1 0 0 1-1.4-1.4l2.3-2.3-2.3-2.3a1 1 0 0 1 1.4-1.4l2.3 2.3 2.3-2.3a1 1 0 0 1 1.4 1.4L13.4 12z',
  ),
  'pause-solid':
    '<path fill="currentColor" d="M7 3h1.5A1.5 1.5 0 0 1 10 4.5v15A1.5 1.5 0 0 1 8.5 21H7a1.5 1.5 0 0 1-1.5-1.5v-15A1.5 1.5 0 0 1 7 3m8.5 0H17a1.5 1.5 0 0 1 1.5 1.5v15A1.5 1.5 0 0 1 17 21h-1.5a1.5 1.5 0 0 1-1.5-1.5v-15A1.5 1.5 0 0 1 15.5 3"/>',
};

/** The drawing of an icon in one colour; "+" after its name fills its outlines. */
export function glyph(name: string, color: string): string {
  const filled = name.endsWith('+');
  const key = filled ? name.slice(0, -1) : name;
  const drawing = own[key] ?? icons.icons[key]?.body;
  if (!drawing) throw new Error(`There is no icon "${key}"`);
  const body = filled ? drawing.replaceAll('fill="none"', 'fill="currentColor"') : drawing;
  return body.replaceAll('currentColor', color);
}
