// npm run bench: this app's browser build beside an empty app of the same toolchain, measured in one run.
// The ratios tell; the times are those of this computer.
import { spawnSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { type Browser, chromium } from '@playwright/test';

import { startSandbox } from '../sandbox/sandbox.ts';
import { findChromium } from '../scripts/chromium.ts';

const rounds = 11;
const builds = { app: 'dist/bench/app', empty: 'dist/bench/empty' };
type Build = keyof typeof builds;

function build(project: string, output: string) {
  const { status } = spawnSync(`expo export --platform web --output-dir ${output}`, {
    cwd: project,
    shell: true,
    stdio: ['ignore', 'ignore', 'inherit'],
    env: { ...process.env, SANDBOX_URL: '' },
  });
  if (status !== 0) throw new Error(`${project} does not build`);
}

/** All scripts that the first screen needs, as a browser receives them. */
function scriptSize(folder: string): number {
  const page = readFileSync(join(folder, 'index.html'), 'utf8');
  const scripts = [...page.matchAll(/src="([^"]+\.js)"/g)].map(([, path = '']) => path);
  return scripts.reduce(
    (sum, path) => sum + gzipSync(readFileSync(join(folder, path))).length / 1024,
    0,
  );
}

/** Milliseconds until the first thing is painted, in a browser that has seen nothing before. */
async function firstPaint(browser: Browser, url: string): Promise<number> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  await page.goto(url);
  const time = await page.evaluate(
    () =>
      new Promise<number>((resolve) =>
        new PerformanceObserver((list) => {
          const paint = list.getEntriesByName('first-contentful-paint')[0];
          if (paint) resolve(paint.startTime);
        }).observe({ type: 'paint', buffered: true }),
      ),
  );
  await context.close();
  return time;
}

const median = (values: number[]) => values.toSorted((a, b) => a - b)[values.length >> 1] ?? NaN;

function row(title: string, unit: string, app: number, empty: number) {
  const ratio = (app / empty).toFixed(2);
  console.log(
    `${title.padEnd(28)}${app.toFixed(0).padStart(6)} ${unit}  empty app ${empty.toFixed(0).padStart(6)} ${unit}  ratio ${ratio}`,
  );
}

build('.', join(process.cwd(), builds.app));
build('bench/empty', join(process.cwd(), builds.empty));

const browser = await chromium.launch({ executablePath: findChromium() });
const times: Record<Build, number[]> = { app: [], empty: [] };
const servers = {
  app: await startSandbox({ web: builds.app }),
  empty: await startSandbox({ web: builds.empty }),
};
for (let round = 0; round < rounds; round++)
  for (const name of ['app', 'empty'] as const)
    times[name].push(await firstPaint(browser, servers[name].url));
await browser.close();
await Promise.all([servers.app.close(), servers.empty.close()]);

row('First painted screen', 'ms', median(times.app), median(times.empty));
row('Scripts, compressed', 'KB', scriptSize(builds.app), scriptSize(builds.empty));
