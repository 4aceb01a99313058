import { expect, openTab, signIn, signOut, submitSignIn, test } from './test';

const DEMO = 'demo@vorlan.test';

test('a reward at risk is told once, by name and with its deadline', async ({ page, backend }) => {
  await backend.situations({ [DEMO]: ['gracePeriod'] });
  await submitSignIn(page, DEMO);
  const sheet = page.getByRole('dialog', { name: 'Your reward is at risk' });
  await expect(sheet).toContainText(/“We match your deposit”.* by .*\d:\d\d/);
  await sheet.getByRole('button', { name: 'Got it' }).click();
  await expect(sheet).toBeHidden();

  const plans = page.waitForResponse('**/rewards/incentives*');
  await page.reload();
  await plans;
  await openTab(page, 'Portfolio');
  await expect(page.getByTestId('Holding-BTC')).toBeVisible();
  await expect(sheet).toBeHidden();
});

test('a margin call is told at every launch, and to nobody else', async ({ page, backend }) => {
  await backend.situations({ [DEMO]: ['marginCall'] });
  await submitSignIn(page, DEMO);
  const sheet = page.getByRole('dialog', { name: 'Your loan is in margin call' });
  await expect(sheet).toBeVisible();
  await page.reload();
  await sheet.getByRole('button', { name: 'Got it' }).click();

  await signOut(page);
  const loans = page.waitForResponse('**/borvik/v1/loans*');
  await signIn(page, 'empty@vorlan.test');
  await loans;
  await openTab(page, 'Portfolio');
  await expect(sheet).toBeHidden();
});
