/*
 * Checks when a link to a page of the app opens: at the start, while the app runs, or after a
 * sign-in or sign-up, and when it has to give way to what someone is doing. `launchWith` loads the
 * app with a link, and `follow` hands one to an app that already runs. `holdProfile` holds back
 * the account, and with it the moment when a waiting link comes due, so it has to be called before
 * the page opens.
 */
import type { Page } from '@playwright/test';
import { readLatestMail } from './support/secrets';
import { finishSignUp, pressOn, submitSignUp } from './support/signUp';
import { expect, fillSignIn, openAs, openTab, passTime, submitSignIn, test } from './test';

const launchWith = (page: Page, link: string) => page.goto(`/#/${link}`);

/** A link that reaches the app while it runs. */
const follow = (page: Page, link: string) =>
  page.evaluate((hash) => window.location.assign(hash), `#/${link}`);

const readStorage = (page: Page) => page.evaluate(() => JSON.stringify({ ...localStorage }));

const expectTab = (page: Page, name: string) =>
  expect(page.getByRole('tab', { name })).toHaveAttribute('aria-selected', 'true');

/** Keeps the account from being loaded until the function that it gives is called. */
async function holdProfile(page: Page): Promise<() => Promise<void>> {
  // The promise runs its function at once, so `send` is the real one before anyone can call it.
  // Calling it frees the requests on hold, and later ones pass without waiting.
  let send = () => {};
  const isDue = new Promise<void>((resolve) => {
    send = resolve;
  });
  await page.route('**/account/profile*', (route) => isDue.then(() => route.fallback()));
  return async () => {
    // The wait starts before the release, or the answer could be missed. Time then passes after
    // the answer, so that a link which comes due has had its chance before the test looks.
    const profile = page.waitForResponse('**/account/profile*');
    send();
    await (await profile).finished();
    await passTime(page, 2000);
  };
}

test('a link that starts the app opens once', async ({ page }) => {
  // The link is offered a second time when the account has loaded.
  const sendProfile = await holdProfile(page);
  await openAs(page, 'demo', '/#/portfolio');
  await expectTab(page, 'Portfolio');

  await openTab(page, 'Home');
  await sendProfile();
  await expectTab(page, 'Home');

  // The link has been used by now, so a reload must not open it again.
  await page.reload();
  await expectTab(page, 'Home');
});

/** As long as it has other work. */
const neverIdle = (page: Page) =>
  page.addInitScript(() => void Object.assign(window, { requestIdleCallback: () => 0 }));

// A plain page, a page with an argument, and a campaign's link with its target encoded: `%2F` is a
// slash, which makes it `asset/BTC`.
for (const [link, screen] of [
  ['account', 'AccountScreen'],
  ['deposit/BTC', 'FundingScreen'],
  ['af?deep_link_value=asset%2FBTC', 'AssetScreen'],
] as const) {
  test(`on a busy device, ${link} is what the app starts with`, async ({ page }) => {
    // Replaces `requestIdleCallback` before the app loads. Its callbacks are never called, so a
    // link that waited for an idle moment would not open.
    await neverIdle(page);
    await openAs(page, 'demo', `/#/${link}`);
    await expect(page.getByTestId(screen)).toBeVisible();
  });
}

test('a link that comes due late takes nobody away from what they have begun', async ({ page }) => {
  const sendProfile = await holdProfile(page);
  await openAs(page, 'demo', '/#/deposit/BTC');
  // Opening the account counts as having begun something, so the deposit page must not take its
  // place later.
  await page.getByRole('button', { name: 'Account' }).click();
  await sendProfile();
  await expect(page.getByTestId('AccountScreen')).toBeVisible();
});

test('a link that comes due late opens for whoever has only looked at the home tab', async ({
  page,
}) => {
  const sendProfile = await holdProfile(page);
  await openAs(page, 'demo', '/#/deposit/BTC');
  await expect(page.getByTestId('HomeScreen')).toBeVisible();
  // A key and a turn of the wheel are activity but not a choice, so the link stays due.
  await page.keyboard.press('Shift');
  await page.mouse.wheel(0, 100);
  await sendProfile();
  await expect(page.getByTestId('FundingScreen')).toBeVisible();
});

test('a link takes no visitor away from what they sign in to buy', async ({ page }) => {
  await launchWith(page, 'account');
  const press = (name: RegExp) => page.getByRole('button', { name }).first().click();
  await press(/^Ethereum/);
  await press(/^Buy$/);
  await fillSignIn(page, 'demo@vorlan.test');
  await expect(page.getByText('You own')).toBeVisible();
  await press(/^Buy$/);
  await expect(page.getByTestId('TradeAmount')).toBeVisible();
  // Both the purchase and the link waited for the sign-in. The purchase goes on, and the link has
  // to stay away.
  await expect(page.getByTestId('AccountScreen')).toHaveCount(0);
});

test('a link that starts the app with an ended session opens after the sign-in', async ({
  page,
  backend,
}) => {
  await openAs(page);
  await backend.fault({ route: 'sessions' });
  // Leaves the app first. From the running app, an address that differs only in its hash would not
  // load the page anew.
  await page.goto('about:blank');
  await launchWith(page, 'account');
  await submitSignIn(page, 'demo@vorlan.test');
  await expect(page.getByTestId('AccountScreen')).toBeVisible();
});

test('a newer link takes the place of one that still waits', async ({ page }) => {
  const sendProfile = await holdProfile(page);
  await openAs(page, 'demo', '/#/deposit/BTC');
  await follow(page, 'home');
  await sendProfile();
  await expectTab(page, 'Home');
});

test('a link closes the dialog that would cover its page', async ({ page }) => {
  await openAs(page, 'demo', '/account');
  await page.getByRole('button', { name: 'Sign out' }).click();
  const dialog = page.getByRole('dialog');
  await expect(dialog).toBeVisible();
  await follow(page, 'security');
  await expect(page.getByTestId('SecurityScreen')).toBeVisible();
  await expect(dialog).toHaveCount(0);
  // The link opened on top of the account page and not in its place, so one step back finds that
  // page.
  await page.goBack();
  await expect(page.getByTestId('AccountScreen')).toBeVisible();
});

test('a link that needs a customer waits for the sign-in', async ({ page }) => {
  await launchWith(page, 'account');
  await submitSignIn(page, 'demo@vorlan.test');
  await expect(page.getByTestId('AccountScreen')).toBeVisible();
});

test('a link waits for the sign-in on a new device', async ({ page, camera }) => {
  await launchWith(page, 'account');
  await submitSignIn(page, 'device@vorlan.test');
  await expect(page.getByRole('button', { name: 'Send the e-mail again' })).toBeVisible();
  // Opens the mail's link with a request that shares the page's cookies but leaves the page where
  // it is. The app has to notice the approval by itself.
  await page.request.get(String((await readLatestMail(page)).link));
  await expect(page.getByTestId('AccountScreen')).toBeVisible();
  await camera.take('link after sign-in');
});

test('a link waits for the last step of a sign-up', async ({ page, backend }) => {
  // Without these two steps the sign-up ends at its confirmation, and the link is due right after
  // it.
  await backend.flags({ onboardingSalesQuestions: false, onboardingWatchList: false });
  await launchWith(page, 'account');
  await submitSignUp(page);
  await finishSignUp(page);
  await pressOn(page, 'OnboardingAccountCreationConfirmation', 'Look around first');
  await expect(page.getByTestId('AccountScreen')).toBeVisible();
});

test('a link leaves a newcomer to the first question of the app', async ({ page }) => {
  await launchWith(page, 'account');
  await submitSignUp(page);
  await finishSignUp(page);
  await expect(page.getByTestId('OnboardingSalesQuestions')).toBeVisible();
  // Gives the link time to open. Checked at once, its absence would say little.
  await passTime(page, 2000);
  await expect(page.getByTestId('AccountScreen')).toHaveCount(0);
});

test('a link that arrives before the sign-in opens after it', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByTestId('WelcomeScreen')).toBeVisible();
  await follow(page, 'account');
  await submitSignIn(page, 'demo@vorlan.test');
  await expect(page.getByTestId('AccountScreen')).toBeVisible();
});

test('a link opens each time that it arrives while the app runs', async ({ page }) => {
  await openAs(page);
  await follow(page, 'account');
  await expect(page.getByTestId('AccountScreen')).toBeVisible();
  await follow(page, 'portfolio');
  await expect(page.getByTestId('AccountScreen')).toHaveCount(0);
  await expectTab(page, 'Portfolio');
  // The same link comes a second time, from another tab, and must not be passed over as already
  // handled.
  await openTab(page, 'Home');
  await follow(page, 'portfolio');
  await expectTab(page, 'Portfolio');
  await page.goBack();
  await expectTab(page, 'Home');
});

test('a link that leads nowhere leaves the app as it is', async ({ page }) => {
  await openAs(page, 'demo', '/#/no-such-feature/BTC');
  await expect(page.getByTestId('HomeScreen')).toBeVisible();
  // An unknown page, a campaign's link without a target, and an address with a percent code cut
  // short, on which `decodeURIComponent` throws.
  for (const link of ['no-such-feature/crypto', 'af?account', 'account/%E0%A4%A']) {
    await follow(page, link);
    // The hash disappears once the app has dealt with the link, so this also keeps the next one
    // from coming too early.
    await expect(page).not.toHaveURL(/#/);
  }
  await expect(page.getByTestId('HomeScreen')).toBeVisible();
});

test('a campaign’s link leads to its target, at the start and later', async ({ page }) => {
  await openAs(page, 'demo', '/#/af?pid=mail&deep_link_value=portfolio');
  await expectTab(page, 'Portfolio');
  await follow(page, 'af?deep_link_value=account');
  await expect(page.getByTestId('AccountScreen')).toBeVisible();
});

test('an invitation keeps its code for the sign-up', async ({ page }) => {
  await launchWith(page, 'referral/welcome');
  // The code has to be in the storage and not just in memory, so that it outlasts a reload before
  // the sign-up.
  await expect.poll(() => readStorage(page)).toContain('v7k2m9qa');
});
