import type { Browser, Page } from '@playwright/test';

import { openAs } from '../e2e/openAs.ts';
import { type Sandbox, startSandbox } from '../sandbox/sandbox.ts';
import { busyTime, phone, row } from './measure.ts';

interface Fiber {
  child: Fiber | null;
  sibling: Fiber | null;
  alternate: Fiber | null;
  flags: number;
}

declare global {
  /** How many components React has drawn since it was set to 0. */
  var drawn: number;
}

/** Runs in the page before the app does. React tells its developer tools what it has drawn, in releases, too. */
function countDrawn() {
  const DRAWN = 1;
  const visit = (fiber: Fiber) => {
    if (fiber.flags & DRAWN) globalThis.drawn += 1;
    if (fiber.child === fiber.alternate?.child) return; // all below is as it was
    for (let child = fiber.child; child; child = child.sibling) visit(child);
  };
  const tools = {
    supportsFiber: true,
    inject: () => 1,
    onCommitFiberRoot: (_: number, root: { current: Fiber }) => visit(root.current),
    onCommitFiberUnmount() {},
  };
  Object.assign(globalThis, { drawn: 0, __REACT_DEVTOOLS_GLOBAL_HOOK__: tools });
}

type Opening = (page: Page, sandbox: Sandbox) => Promise<unknown>;

/** What a key press costs at the end of so many words, on a processor that is so many times slower. */
async function typing(browser: Browser, web: string, open: Opening, words: number, slower = 1) {
  const sandbox = await startSandbox({ web });
  sandbox.state.popups = [];
  const context = await browser.newContext(phone);
  const page = await context.newPage();
  await page.addInitScript(countDrawn);
  await open(page, sandbox);
  const box = page.locator('textarea, input').first();
  await box.fill('word '.repeat(words - 1));
  await box.press('End');
  const processor = await context.newCDPSession(page);
  await processor.send('Emulation.setCPUThrottlingRate', { rate: slower });

  const keys = 50;
  await page.evaluate(() => (globalThis.drawn = 0));
  const time = await busyTime(page, () => box.pressSequentially('a'.repeat(keys)));
  const drawn = await page.evaluate(() => globalThis.drawn);
  await context.close();
  await sandbox.close();
  return { time: time / keys, drawn: drawn / keys };
}

const openField: Opening = (page, { url }) => page.goto(url);

/** A key press in an answer of 300 words, beside one in a bare field of the empty app. */
export async function measureTyping(browser: Browser, gallery: string, empty: string) {
  const openBox: Opening = (page, { url }) => page.goto(`${url}/#gallery/practice`);
  const app = await typing(browser, gallery, openBox, 300);
  const bare = await typing(browser, empty, openField, 300);
  row('A key press in an answer of 300 words', 'ms', app.time, bare.time);
}

/** The same on the whole page of an essay, where it has to draw the text box alone. */
export async function measureEssay(browser: Browser, app: string, empty: string) {
  const openEssay: Opening = async (page, sandbox) => {
    await openAs(page, sandbox, 'amy');
    await page.getByRole('button', { name: 'Writing', exact: true }).click();
    await page.getByRole('button', { name: /^Write Essay/ }).click();
    await page
      .getByRole('button', { name: /Appeared \(/ })
      .first()
      .click();
    await page.getByRole('textbox').waitFor();
    await page.waitForTimeout(3000); // all that loads with the question has come to rest
  };
  const essay = await typing(browser, app, openEssay, 500, 4);
  const bare = await typing(browser, empty, openField, 500, 4);
  row('A key press in an essay, 4 times slowed', 'ms', essay.time, bare.time);
  row('Components that it draws', '', essay.drawn, bare.drawn);
}
