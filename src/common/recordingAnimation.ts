import type { AnimationObject } from 'lottie-react-native';

const red = [227 / 255, 52 / 255, 47 / 255, 1];

type Curve = { leave: [number, number]; arrive: [number, number] };
const scaling: Curve = { leave: [0.333, 0], arrive: [0.667, 1] };
const fading: Curve = { leave: [0.494, 0], arrive: [0.333, 1] };

const still = (value: number | number[]) => ({ a: 0, k: value });

function moving(start: number, from: number[], to: number[], { leave, arrive }: Curve) {
  const tangent = ([x, y]: [number, number]) => ({ x: from.map(() => x), y: from.map(() => y) });
  return {
    a: 1,
    k: [
      { t: start, s: from, o: tangent(leave), i: tangent(arrive) },
      { t: start + 50, s: to },
    ],
  };
}

const layer = (ind: number, nm: string, scale: object, opacity: object) => ({
  ddd: 0,
  ind,
  ty: 4,
  nm,
  sr: 1,
  ks: { o: opacity, r: still(0), p: still([32, 32, 0]), a: still([0, 0, 0]), s: scale },
  ao: 0,
  shapes: [
    {
      ty: 'gr',
      it: [
        { ty: 'el', d: 1, s: still([64, 64]), p: still([0, 0]) },
        { ty: 'fl', c: still(red), o: still(100), r: 1 },
        {
          ty: 'tr',
          p: still([0, 0]),
          a: still([0, 0]),
          s: still([100, 100]),
          r: still(0),
          o: still(100),
        },
      ],
    },
  ],
  ip: 0,
  op: 99,
  st: 0,
  bm: 0,
});

const dot = [32, 32, 100];
/** A ring that grows out of the dot and fades, in 50 frames. */
const ripple = (ind: number, nm: string, start: number) =>
  layer(ind, nm, moving(start, dot, [100, 100, 100], scaling), moving(start, [100], [0], fading));

/** The red dot that sends out rings while the app records: a Lottie record of 2.3 seconds, for endless play. */
export const recordingAnimation: AnimationObject = {
  v: '5.7.4',
  fr: 30,
  ip: 0,
  op: 69,
  w: 64,
  h: 64,
  nm: 'ripple-dots',
  ddd: 0,
  assets: [],
  layers: [
    layer(1, 'static centre', still(dot), still(100)),
    ripple(2, 'ripple 2', 20),
    ripple(3, 'ripple 1', 0),
  ],
  markers: [],
};
