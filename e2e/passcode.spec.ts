/*
 * Starts the app with an encrypted session cookie, so that it comes up locked, and checks both
 * ways out: the passcode and a sign-out. The setup signs in as usual, rewrites the cookie under a
 * passcode and opens the same address again.
 */
import { SESSION_COOKIE_NAME } from '../sandbox/core/cookies';
import { encrypt } from './support/openAs';
import { expect, openAs, takesPresses, test } from './test';

// A browser never creates a passcode, but starts as a phone does: its cookie stands for the keychain.
test.beforeEach(async ({ page, context }) => {
  await openAs(page, 'demo', '/portfolio');
  await expect(page.getByTestId('Holding-BTC')).toBeVisible();
  const cookies = (await context.cookies()).filter(({ name }) => name === SESSION_COOKIE_NAME);
  const address = page.url();
  // Leaving the page stops the running app, so it can't answer or store anything with the old
  // cookie while the new one takes its place.
  await page.goto('about:blank');
  await context.addCookies(
    cookies.map((cookie) => ({ ...cookie, value: encrypt(cookie.value, '135790') })),
  );
  await page.goto(address);
  await expect(page.getByText('Enter your passcode')).toBeVisible();
  await takesPresses(page);
});

test('a locked session shows nothing until its passcode is entered', async ({ page }) => {
  await page.keyboard.type('000000');
  await expect(page.getByText(/4 tries left/)).toBeVisible();
  await expect(page.getByTestId('TotalValue')).toHaveCount(0);
  await page.keyboard.type('135790');
  await expect(page.getByTestId('Holding-BTC')).toBeVisible();
});

test('a forgotten passcode leads to a sign-out', async ({ page, context }) => {
  await page.getByRole('button', { name: 'Sign out' }).click();
  await expect(page.getByRole('button', { name: 'Sign in' }).first()).toBeVisible();
  await expect.poll(() => context.cookies()).toEqual([]);
});
