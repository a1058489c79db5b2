import type { Page } from '@playwright/test';

import { withAddresses } from '../sandbox/answers.ts';
import { institute } from '../sandbox/data/institute.ts';
import type { Sandbox } from '../sandbox/sandbox.ts';
import { signIn, type State } from '../sandbox/state.ts';

/** Opens the app on a phone where this student is signed in already. */
export async function openAs(page: Page, sandbox: Sandbox, student: keyof State['students']) {
  const remembered = {
    '@userData': signIn(sandbox.state.students[student]),
    '@instituteCode': institute,
  };
  const entries = Object.entries(remembered).map(([key, value]) => [
    key,
    withAddresses(JSON.stringify(value), sandbox.url),
  ]);
  await page.goto(`${sandbox.url}/probe`); // an empty page of the same server
  await page.evaluate((values) => Object.assign(localStorage, values), Object.fromEntries(entries));
  await page.goto(sandbox.url);
}
