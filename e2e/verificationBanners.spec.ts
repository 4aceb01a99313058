/*
 * Walks the prompts that ask customers to verify themselves, from their first appearance to the
 * screen that follows or their removal. Tests put the sandbox backend into a situation keyed by
 * e-mail where they need one, open the app as a seeded customer or go straight to a route, and
 * then press through. Two locator helpers cope with labels that match more than one element.
 */
import type { Page } from '@playwright/test';
import { expect, hurry, openAs, test } from './test';

const demo = 'demo@vorlan.test';
const empty = 'empty@vorlan.test';

/**
 * Keeps every visible match, so a click fails in Playwright's strict mode when two remain. Callers
 * that expect more than one narrow it with last().
 */
const button = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });
const heading = (page: Page, name: string | RegExp) => page.getByRole('heading', { name }).last();

test('a remediation shows on Home and on an asset, and goes once it is done', async ({
  page,
  backend,
}) => {
  // Set before the app opens, so that its first load already finds the remediation.
  await backend.situations({ [demo]: ['vintorMigration'] });
  await openAs(page, 'demo', '/#/asset/BTC');
  await expect(button(page, 'Get started').last()).toBeVisible();
  await button(page, 'Back').click();
  await button(page, 'Get started').click();
  await page.getByRole('checkbox').click();
  await button(page, 'Continue').click();
  await button(page, 'Done').click();
  await expect(page.getByTestId('HomeScreen')).toBeVisible();
  // A count of zero waits until the text has left the DOM. A check for hidden would also pass with
  // the banner still mounted.
  await expect(page.getByText('Finish moving your Vintor account')).toHaveCount(0);
});

test('the portfolio leads through the requirements to the verification', async ({ page }) => {
  await openAs(page, 'unverified', '/portfolio');
  await button(page, 'Get verified').click();
  await expect(page.getByText('Social Security number')).toBeVisible();
  await button(page, 'Start verification').click();
  await expect(page.getByText('Tell us about yourself')).toBeVisible();
});

test('a customer who waits for the review sees it end', async ({ page, backend }) => {
  await backend.situations({ [empty]: ['verificationPending'] });
  await backend.flags({}, { verification_success_cta_layouts_v1: 'treatment' });
  await openAs(page, 'empty', '/portfolio');
  await button(page, 'See status').click();
  await expect(heading(page, 'We’re reviewing your documents')).toBeVisible();
  // The step is passed on the backend and nothing reloads the page, so the open screen has to
  // learn of the result by itself.
  await backend.control('passFlowStep', { email: empty });
  await hurry(page, () => expect(heading(page, 'You’re verified')).toBeVisible());
  await button(page, 'Close').click();
  await expect(page.getByText('Verification in progress')).toHaveCount(0);
});

test('the cool-off counts down, and explains a trade that it bars', async ({ page, backend }) => {
  await backend.situations({ [empty]: ['tradingCoolOff'] });
  await openAs(page, 'empty');
  await page.getByTestId('HomeBanner-fund').getByRole('button').last().click();
  // Stops at the first colon, so that the rest of the running countdown can't break the match.
  await expect(page.getByTestId('FullScreenBanner')).toContainText(/You can trade in \d\d:/);
  await button(page, 'Not now').click();
  await page.getByRole('tab', { name: 'Portfolio' }).click();
  // The cool-off bars trades but not deposits: the link given in its explanation still leads to a
  // list that can be searched.
  await page.getByRole('link', { name: 'deposit crypto' }).click();
  await expect(page.getByPlaceholder(/Search/).last()).toBeVisible();
});

test('a business that isn’t verified can only sign out', async ({ page, backend }) => {
  await openAs(page, 'unverified');
  // Waits for the ordinary banner first. The account turns corporate only after that, and the
  // reload makes the app read the new situation.
  await expect(page.getByTestId('HomeBanner-verify')).toBeVisible();
  await backend.situations({ 'unverified@vorlan.test': ['corporateAccount'] });
  await page.reload();
  await expect(heading(page, 'Your business isn’t verified yet')).toBeVisible();
  await button(page, 'Sign out').click();
  await expect(page.getByTestId('WelcomeScreen')).toBeVisible();
  await expect(page.getByTestId('FullScreenBanner')).toHaveCount(0);
});

test('the welcome link leads a visitor to the sign-up', async ({ page }) => {
  // Goes to the route without openAs, since this visitor has no account yet.
  await page.goto('/#/welcome');
  await page.getByTestId('FullScreenBanner').getByText('Create an account').click();
  await expect(page.getByTestId('OnboardingEmail')).toBeVisible();
});
