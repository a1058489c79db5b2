import type { Browser, Page } from '@playwright/test';

import { openAs } from '../e2e/openAs.ts';
import { startSandbox } from '../sandbox/sandbox.ts';
import { busyTime, heldMemory, phone, row, shownAt } from './measure.ts';

/** Opens a list, and gives the milliseconds from the arrival of its questions to their picture. */
async function openList(page: Page): Promise<number> {
  await page.getByRole('button', { name: 'Reading', exact: true }).click();
  await page.getByText('Multiple Choice, Single Answer').waitFor();
  const shown = shownAt(page, 'Appeared (');
  await page.getByText('Multiple Choice, Single Answer').click();
  const arrived = async () =>
    page.evaluate(() => {
      const answers = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
      return answers.findLast(({ name }) => name.endsWith('/questions'))?.responseEnd ?? NaN;
    });
  return (await shown) - (await arrived());
}

/** A student's hour with many questions. */
export async function measurePractice(browser: Browser, app: string) {
  const sandbox = await startSandbox({ web: app });
  sandbox.state.popups = [];
  const context = await browser.newContext(phone);
  const page = await context.newPage();
  await openAs(page, sandbox, 'amy');
  row('20 questions, from their arrival to the screen', 'ms', await openList(page));

  await page.getByText('How bees choose a home').last().click();
  const next = page.getByRole('button', { name: 'Next question' });
  await page.getByText('1 of 25').waitFor();
  await page.waitForTimeout(5000); // all that loads with the question has come to rest
  const seconds = 10;
  const running = await busyTime(page, () => page.waitForTimeout(seconds * 1000));
  row('A second of a running question', 'ms', running / seconds);

  const walk = async (questions: number) => {
    for (let opened = 0; opened < questions; opened++) {
      const place = (opened % 24) + 1;
      const back = Math.floor(opened / 24) % 2 === 1;
      const button = back ? page.getByRole('button', { name: 'Previous question' }) : next;
      await button.click();
      await page.getByText(`${back ? 25 - place : place + 1} of 25`).waitFor();
      await page.getByRole('radio').first().waitFor();
    }
  };
  await walk(48); // there and back
  const before = await heldMemory(page);
  await walk(96);
  row('Memory after 50 questions', 'MB', before);
  row('Memory after 150 questions', 'MB', await heldMemory(page));
  await context.close();
  await sandbox.close();
}
