/*
 * Checks that buying is held back until the customer's verification has ended. One test follows
 * the gate from closed to open, first with no verification, then through a review that passes. The
 * other makes the flows unreadable, where buying must stay closed.
 */
import type { Page } from '@playwright/test';
import { expect, hurry, openAs, test } from './test';

const email = 'unverified@vorlan.test';

/**
 * Looks for “Buy” inside the dialog, so that a button of the same name elsewhere on the page isn't
 * pressed.
 */
async function chooseBuy(page: Page) {
  await page.getByRole('button', { name: 'Trade', exact: true }).click();
  await page.getByRole('dialog', { name: 'Trade' }).getByRole('button', { name: /^Buy/ }).click();
}

test('buying leads to the verification, and opens when its review ends', async ({
  page,
  backend,
}) => {
  await openAs(page, 'unverified');
  await expect(page.getByTestId('HomeBanner-verify')).toBeVisible();
  await chooseBuy(page);
  await expect(page.getByText('Tell us about yourself')).toBeVisible();

  await backend.situations({ [email]: ['verificationPending'] });
  await page.goto('/');
  await expect(page.getByTestId('HomeBanner-pending')).toBeVisible();
  await backend.control('passFlowStep', { email });
  const verified = page.getByTestId('FullScreenBanner');
  // The page isn't reloaded after the step is passed, so the open app has to notice the end of the
  // review.
  await hurry(page, () => expect(verified).toContainText('You’re verified'));
  await page.getByRole('button', { name: 'Close' }).last().click();
  await expect(page.getByTestId('HomeBanner-fund')).toBeVisible();
  await chooseBuy(page);
  await expect(page.getByRole('button', { name: /^Bitcoin BTC/ }).last()).toBeVisible();
  await expect(page.getByText('Tell us about yourself')).toBeHidden();
});

test('buying stays barred while the flows can’t be loaded', async ({ page, backend }) => {
  // Sets no number of times, so a retry by the app doesn't use the fault up.
  await backend.fault({ route: 'GET /kyc/flows', drop: true });
  await openAs(page, 'unverified');
  await chooseBuy(page);
  // Waits for the explanation first. The next check also passes when the button is absent, and
  // would prove nothing on a page still loading.
  await expect(page.getByRole('dialog').getByText(/verif/i).first()).toBeVisible();
  await expect(page.getByRole('button', { name: 'Review order' })).toBeHidden();
});
