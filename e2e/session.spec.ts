import { signIn } from '../sandbox/state.ts';
import { expect, test } from './journey.ts';

test('a student stays signed in from start to start, until another device takes over', async ({
  page,
  sandbox,
  openAs,
}) => {
  const account = page.getByRole('tab', { name: 'Account' });
  await openAs('amy');
  await expect(account).toBeVisible();
  await page.reload();
  await expect(account).toBeVisible();

  signIn(sandbox.state.students.amy);
  await page.reload();
  const remembered = () => page.evaluate(() => localStorage.getItem('@userData'));
  await expect.poll(remembered).toBeNull();
  await expect(account).toBeHidden();
});
