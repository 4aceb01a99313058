/*
 * Checks how a deposit match is joined and earned, and what a withdrawal does to it. The first
 * test joins the offer, lets a deposit arrive and reads the progress; the second starts with a
 * matched deposit and tries to take money out. The backend supplies the deposits and the passing
 * of time, and press walks the screens between the checks.
 */
import type { Page } from '@playwright/test';
import { expect, openAs, test } from './test';

const email = 'demo@vorlan.test';

/**
 * Presses the named buttons one after another, each found only when its turn comes, so a later
 * name may belong to a screen that an earlier press opens. Of several visible matches it takes the
 * last in the document.
 */
async function press(page: Page, ...names: (string | RegExp)[]) {
  for (const name of names)
    await page.getByRole('button', { name }).filter({ visible: true }).last().click();
}

test('an offer is joined from the hub, and a deposit that arrives counts', async ({
  page,
  backend,
  camera,
}) => {
  await openAs(page, 'demo', '/#/rewards');
  await press(page, /We match your deposit/);
  await expect(page.getByText('$10,000', { exact: true })).toBeVisible();
  // More than the plan matches.
  await expect(page.getByText('$1,000,000')).toHaveCount(0);
  await press(page, 'How the rate rises');
  await expect(page.getByText('Tier 3')).toBeVisible();
  await press(page, 'Close', 'Join');
  await expect(page.getByRole('button', { name: 'Deposit crypto' })).toBeVisible();

  // The whole $2,000 counts towards the plan, at the 1.5% checked below, which makes a reward of
  // $30. The clock moves on a minute so that the deposit is confirmed before the screen is read.
  await backend.control('sendDeposit', { email, asset: 'USD', amount: '2000' });
  await backend.advanceClock(60_000);
  // The screen reads the plan anew when the customer comes back to it.
  await press(page, 'Back', /We match your deposit/);
  await expect(page.getByText('1.5% of the $2,000.00 that counts')).toBeVisible();
  await camera.take('Deposited');
});

test('a withdrawal that costs a reward asks first', async ({ page, backend, camera }) => {
  // Has to be set before the app opens: without a matched deposit there is no reward to lose and
  // no warning.
  await backend.situations({ [email]: ['matchedDeposit'] });
  await openAs(page, 'demo', '/portfolio');
  await press(page, 'Withdraw', /^US Dollar/i, /^ACH/);
  // Spreading '600' gives the keys 6, 0 and 0, followed by the button that leads on.
  await press(page, ...'600', 'Review');
  await expect(page.getByText(/counts towards “Winter deposit match”/)).toBeVisible();
  await camera.take('Warning');
  // Keeping the reward returns to the review with nothing sent, so the same button can ask again.
  // Only the second answer lets the withdrawal go.
  await press(page, 'Confirm withdrawal', 'Keep my reward');
  await press(page, 'Confirm withdrawal', 'Withdraw anyway');
  await expect(page.getByText('Your withdrawal is on its way')).toBeVisible();
});
