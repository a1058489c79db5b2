import { readFile } from 'node:fs/promises';
import { Resvg } from '@resvg/resvg-js';

import { charts } from './data/charts.ts';
import { drawChart } from './drawCharts.ts';

const fonts = ['Regular', 'SemiBold', 'Bold'].map(
  (weight) => `src/Assets/Fonts/Gilroy-${weight}.ttf`,
);
const drawn = new Map<string, Uint8Array>();

/** Phones show no SVG: each chart, and each drawing in sandbox/pictures, is served as a PNG of twice its size. */
export async function drawPicture(name: string): Promise<Uint8Array | undefined> {
  if (!drawn.has(name)) {
    const chart = charts.find((each) => each.name === name);
    const file = `sandbox/pictures/${name}.svg`;
    const svg = chart ? drawChart(chart) : await readFile(file, 'utf8').catch(() => undefined);
    if (svg === undefined) return undefined;
    const font = { fontFiles: fonts, loadSystemFonts: false, defaultFontFamily: 'Figtree' };
    drawn.set(name, new Resvg(svg, { font, fitTo: { mode: 'zoom', value: 2 } }).render().asPng());
  }
  return drawn.get(name);
}
