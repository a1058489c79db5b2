import type { Area, Chart, Ground } from './data/charts.ts';

const width = 640;
const height = 440;
const colours = ['#2f6fde', '#f0883e', '#2fa37c', '#a05bd0', '#d64f6c'];
const grounds: Record<Ground, string> = {
  water: '#a9d3f5',
  green: '#b5dba4',
  house: '#f2c9a1',
  road: '#c9ccd3',
};

interface Look {
  size?: number;
  at?: 'start' | 'middle' | 'end';
  weight?: number;
  fill?: string;
}
const word = (
  x: number,
  y: number,
  said: string | number,
  { size = 15, at = 'middle', weight = 400, fill = '#30343f' }: Look = {},
) =>
  `<text x="${x}" y="${y}" font-size="${size}" text-anchor="${at}" font-weight="${weight}" fill="${fill}">${said}</text>`;
const box = (x: number, y: number, w: number, h: number, fill: string, more = '') =>
  `<rect x="${x}" y="${y}" width="${w}" height="${h}" fill="${fill}" ${more}/>`;

/** Breaks a text into lines of at most so many letters. */
function wrap(text: string, letters: number): string[] {
  const wrapped: string[] = [''];
  for (const each of text.split(' ')) {
    const line = `${wrapped.at(-1)} ${each}`.trim();
    if (line.length > letters) wrapped.push(each);
    else wrapped[wrapped.length - 1] = line;
  }
  return wrapped;
}

function legend(names: string[]): string {
  const step = Math.min(170, 560 / names.length);
  const left = (width - step * names.length) / 2 + 20;
  return names
    .map(
      (name, i) =>
        box(left + i * step, 408, 14, 14, `${colours[i]}`, 'rx="3"') +
        word(left + i * step + 22, 420, name, { at: 'start' }),
    )
    .join('');
}

type Plotted = Extract<Chart, { kind: 'bars' | 'lines' }>;

/** Lines at round numbers, with a place for every value and label between them. */
function plot({ unit, labels, series }: Plotted) {
  const values = Object.values(series).flat();
  const [least, most] = [Math.min(0, ...values), Math.max(...values)];
  const step = [0.5, 1, 2, 5, 10, 20, 50].find((each) => (most - least) / each <= 6) ?? 100;
  const [low, high] = [Math.floor(least / step) * step, Math.floor(most / step + 1) * step];
  const [left, right, top, bottom] = [62, 616, 92, 362];
  const y = (value: number) => bottom - ((value - low) / (high - low)) * (bottom - top);
  const slot = (right - left) / labels.length;
  const x = (i: number) => left + slot * (i + 0.5);
  const marks = Array.from(
    { length: Math.round((high - low) / step) + 1 },
    (_, i) => low + i * step,
  );
  const frame = [
    word(left - 42, 72, unit, { at: 'start', size: 13, fill: '#6b7180' }),
    ...marks.map(
      (mark) =>
        `<path d="M${left} ${y(mark)}H${right}" stroke="${mark ? '#e1e4ea' : '#8b91a0'}"/>` +
        word(left - 10, y(mark) + 5, mark, { at: 'end', size: 13 }),
    ),
    ...labels.map((label, i) => word(x(i), bottom + 24, label)),
    legend(Object.keys(series)),
  ].join('');
  return { frame, x, y, slot };
}

function bars(chart: Plotted): string {
  const { frame, x, y, slot } = plot(chart);
  const series = Object.values(chart.series);
  const thick = (slot * 0.66) / series.length;
  const drawn = series.flatMap((values, s) =>
    values.map((value, i) => {
      const left = x(i) + (s - series.length / 2) * thick;
      const above = word(left + thick / 2, y(value) - 6, value, { size: 12 });
      return box(left + 1, y(value), thick - 2, y(0) - y(value), `${colours[s]}`, 'rx="2"') + above;
    }),
  );
  return frame + drawn.join('');
}

function lines(chart: Plotted): string {
  const { frame, x, y } = plot(chart);
  const drawn = Object.values(chart.series).map((values, s) => {
    const points = values.map((value, i) => [x(i), y(value)] as const);
    const dots = points.map(
      ([cx, cy]) => `<circle cx="${cx}" cy="${cy}" r="5" fill="${colours[s]}"/>`,
    );
    return `<polyline points="${points.join(' ')}" fill="none" stroke="${colours[s]}" stroke-width="3"/>${dots.join('')}`;
  });
  return frame + drawn.join('');
}

function pie(parts: Record<string, number>): string {
  const total = Object.values(parts).reduce((sum, part) => sum + part, 0);
  const [cx, cy, radius] = [320, 232, 142];
  const place = (share: number, distance: number) => {
    const angle = share * 2 * Math.PI - Math.PI / 2;
    return [cx + Math.cos(angle) * distance, cy + Math.sin(angle) * distance] as const;
  };
  let from = 0;
  const drawn = Object.values(parts).map((part, i) => {
    const to = from + part / total;
    const [x, y] = place((from + to) / 2, radius * 0.66);
    const slice = `M${cx} ${cy}L${place(from, radius)}A${radius} ${radius} 0 ${to - from > 0.5 ? 1 : 0} 1 ${place(to, radius)}Z`;
    from = to;
    return (
      `<path d="${slice}" fill="${colours[i]}" stroke="#fff" stroke-width="2"/>` +
      word(x, y + 6, `${part}%`, { size: 17, weight: 700, fill: '#fff' })
    );
  });
  return drawn.join('') + legend(Object.keys(parts));
}

function table(head: string[], rows: (string | number)[][]): string {
  const column = (i: number) => (i ? 272 + ((i - 0.5) * 344) / (head.length - 1) : 44);
  const high = Math.min(64, 290 / (rows.length + 1));
  return [head, ...rows]
    .map((cells, r) => {
      const y = 92 + r * high;
      const fill = r === 0 ? '#dfe9fb' : r % 2 ? '#fff' : '#f4f6fa';
      const words = cells.map((cell, i) =>
        word(column(i), y + high / 2 + 6, cell, {
          at: i ? 'middle' : 'start',
          weight: r && i ? 400 : 600,
          size: 17,
        }),
      );
      return box(24, y, 592, high, fill) + words.join('');
    })
    .join('');
}

/** Two rows, the second from right to left, so that each arrow leads to its neighbour. */
function steps(texts: string[]): string {
  return texts
    .map((text, i) => {
      const column = i < 3 ? i : 5 - i;
      const [x, y] = [24 + column * 208, i < 3 ? 92 : 268];
      const said = wrap(text, 20);
      const arrow = [
        i < 2 && `M${x + 180} ${y + 62}h20m-7 -7l7 7l-7 7`,
        i === 2 && `M${x + 88} ${y + 130}v38m-7 -7l7 7l7 -7`,
        i > 2 && i < texts.length - 1 && `M${x - 4} ${y + 62}h-20m7 -7l-7 7l7 7`,
      ].find(Boolean);
      return [
        box(x, y, 176, 126, '#eef3fc', 'rx="14"'),
        `<circle cx="${x + 88}" cy="${y + 30}" r="16" fill="${colours[0]}"/>`,
        word(x + 88, y + 36, i + 1, { weight: 700, fill: '#fff' }),
        ...said.map((line, l) => word(x + 88, y + 72 + l * 20, line)),
        arrow && `<path d="${arrow}" fill="none" stroke="#6b7180" stroke-width="3"/>`,
      ]
        .filter(Boolean)
        .join('');
    })
    .join('');
}

function map(plans: Record<string, Area[]>): string {
  return Object.entries(plans)
    .map(([name, areas], i) => {
      const [left, top, side] = [24 + i * 306, 112, 286];
      const scale = (part: number) => (part / 100) * side;
      const drawn = areas.map(([x, y, w, h, label, ground]) => {
        const middle = left + scale(x + w / 2);
        return (
          box(left + scale(x), top + scale(y), scale(w), scale(h), grounds[ground], 'rx="4"') +
          word(middle, top + scale(y + h / 2) + 5, label, { weight: 600 })
        );
      });
      return (
        word(left + side / 2, 96, name, { size: 18, weight: 600 }) +
        box(left, top, side, side, '#f3efe4') +
        drawn.join('')
      );
    })
    .join('');
}

function content(chart: Chart): string {
  switch (chart.kind) {
    case 'bars':
      return bars(chart);
    case 'lines':
      return lines(chart);
    case 'pie':
      return pie(chart.parts);
    case 'table':
      return table(chart.head, chart.rows);
    case 'steps':
      return steps(chart.steps);
    case 'map':
      return map(chart.plans);
  }
}

export const drawChart = (chart: Chart) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" font-family="Figtree">` +
  box(0, 0, width, height, '#fff') +
  word(width / 2, 40, chart.title, { size: 23, weight: 700 }) +
  `${content(chart)}</svg>`;
