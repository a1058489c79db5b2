import { spawnSync } from 'node:child_process';
import { join } from 'node:path';
import type { Page } from '@playwright/test';

export const phone = { viewport: { width: 390, height: 844 }, hasTouch: true, isMobile: true };

/** Builds a project for the browser; gives the folder. */
export function build(project: string, name: string, env = {}): string {
  const output = join(process.cwd(), 'dist/bench', name);
  const { status } = spawnSync(`expo export --platform web --output-dir ${output}`, {
    cwd: project,
    shell: true,
    stdio: ['ignore', 'ignore', 'inherit'],
    env: { ...process.env, SANDBOX_URL: '', ...env },
  });
  if (status !== 0) throw new Error(`${project} does not build`);
  return output;
}

export const median = (values: number[]) =>
  values.toSorted((a, b) => a - b)[values.length >> 1] ?? NaN;

/** One line of the result; with the empty app's number for the same, also their ratio. */
export function row(title: string, unit: string, app: number, empty?: number) {
  const number = (value: number) => value.toFixed(value < 10 ? 1 : 0).padStart(6);
  const compared =
    empty === undefined
      ? ''
      : `   empty app ${number(empty)} ${unit}   ratio ${(app / empty).toFixed(2)}`;
  console.log(`${title.padEnd(44)}${number(app)} ${unit}${compared}`);
}

/** When a text is first on the page, in milliseconds since the page was asked for. */
export const shownAt = (page: Page, text: string): Promise<number> =>
  page.evaluate(
    (wanted) =>
      new Promise((resolve) => {
        const look = () =>
          document.body.innerText.includes(wanted)
            ? resolve(performance.now())
            : requestAnimationFrame(look);
        look();
      }),
    text,
  );

/** How long the page's scripts and drawing keep the browser busy while something happens, in milliseconds. */
export async function busyTime(page: Page, happen: () => Promise<unknown>): Promise<number> {
  const browser = await page.context().newCDPSession(page);
  await browser.send('Performance.enable');
  const read = async () => {
    const { metrics } = await browser.send('Performance.getMetrics');
    return metrics.find(({ name }) => name === 'TaskDuration')?.value ?? NaN;
  };
  const before = await read();
  await happen();
  const after = await read();
  await browser.detach();
  return (after - before) * 1000;
}

/** Memory that the page's scripts hold, in megabytes. */
export async function heldMemory(page: Page): Promise<number> {
  const browser = await page.context().newCDPSession(page);
  await browser.send('HeapProfiler.collectGarbage');
  const { usedSize } = await browser.send('Runtime.getHeapUsage');
  await browser.detach();
  return usedSize / 1024 / 1024;
}
