import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import type { Browser } from '@playwright/test';

import { openAs } from '../e2e/openAs.ts';
import { type Sandbox, startSandbox } from '../sandbox/sandbox.ts';
import { median, row, shownAt } from './measure.ts';

const ROUNDS = 11;

/** Scripts as a browser receives them, in kilobytes. */
const sizeOf = (folder: string, scripts: string[]) =>
  scripts.reduce((sum, path) => sum + gzipSync(readFileSync(join(folder, path))).length / 1024, 0);

/** All that the first painted screen needs. */
function scriptSize(folder: string): number {
  const page = readFileSync(join(folder, 'index.html'), 'utf8');
  return sizeOf(
    folder,
    [...page.matchAll(/src="([^"]+\.js)"/g)].map(([, path = '']) => path),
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

/** Milliseconds until a student who is signed in can open a section, and the scripts loaded until then. */
async function firstUse(browser: Browser, sandbox: Sandbox) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  const scripts = new Set<string>();
  page.on('request', (request) => {
    if (request.resourceType() === 'script') scripts.add(new URL(request.url()).pathname);
  });
  await openAs(page, sandbox, 'amy');
  const time = await shownAt(page, 'Listening');
  await context.close();
  return { time, scripts: [...scripts] };
}

async function measureFirstUse(browser: Browser, app: string) {
  const sandbox = await startSandbox({ web: app });
  const rounds = [];
  for (let round = 0; round < ROUNDS; round++) rounds.push(await firstUse(browser, sandbox));
  await sandbox.close();
  const { scripts = [] } = rounds[0] ?? {};
  row('First screen with something to do', 'ms', median(rounds.map(({ time }) => time)));
  row('All scripts until then, compressed', 'KB', sizeOf(app, scripts));
}

/** How soon a student sees something, and can do something. */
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
  await measureFirstUse(browser, app);
}
