import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import type { Browser } from '@playwright/test';

import { startSandbox } from '../sandbox/sandbox.ts';
import { median, row } from './measure.ts';

const ROUNDS = 11;

/** All scripts that the first screen needs, as a browser receives them, in kilobytes. */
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

/** How soon a student sees something. */
export async function measureStart(browser: Browser, app: string, empty: string) {
  const servers = [await startSandbox({ web: app }), await startSandbox({ web: empty })];
  const times: number[][] = [[], []];
  for (let round = 0; round < ROUNDS; round++)
    for (const [place, { url }] of servers.entries())
      times[place]?.push(await firstPaint(browser, url));
  await Promise.all(servers.map((server) => server.close()));
  const [appTimes = [], emptyTimes = []] = times;
  row('First painted screen', 'ms', median(appTimes), median(emptyTimes));
  row('Scripts of the first screen, compressed', 'KB', scriptSize(app), scriptSize(empty));
}
