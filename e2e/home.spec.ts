/*
 * Drives the Home screen in a browser as a visitor and as several kinds of customer: the market
 * lists, the banner for the next step, notices and their dismissal. Where a test needs a special
 * account or a broken route, it arranges that through `backend` before `openAs`, so that the first
 * load already meets it. After that the tests act on the page as a user would and read the result
 * by role, text or test id. State that should outlast a visit is checked again after a reload.
 */
import type { Page } from '@playwright/test';
import { CONFIRMED_AFTER_MS } from '../sandbox/features/funding/arrivals';
import { expect, expectToMove, hurry, openAs, pressUntil, takesPresses, test } from './test';

const home = (page: Page) => page.getByTestId('HomeScreen');
/**
 * A string matches any part of the accessible name and ignores case, so 'Deposit' would also find
 * a longer name that contains it. A click on two matches fails, which is why names with changing
 * or longer text are given as a pattern with `^`.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const choose = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).click();

test('a visitor gets the markets after the start, and the button stays put', async ({
  page,
  camera,
}) => {
  await page.goto('/');
  const signIn = button(page, 'Sign in');
  // Text changes its size when a web font arrives. Waiting for the fonts first means that a later
  // shift of the button can't come from them.
  await page.evaluate(() => document.fonts.ready);
  const place = await signIn.boundingBox();
  await expectToMove(page.getByTestId('Price-BTC'));
  // Compares x, y, width and height with the box measured before the prices moved, so a shift of a
  // single pixel fails the test.
  expect(await signIn.boundingBox()).toEqual(place);
  await camera.take('markets');
  await button(page, 'See more').click();
  await expect(page.getByRole('heading', { name: 'Crypto: Popular' })).toBeVisible();
});

test('a customer filters the markets, opens a whole list and an asset’s menu', async ({
  page,
  camera,
}) => {
  await openAs(page);
  await expect(home(page).getByTestId('Sparkline').first()).toBeVisible();
  // The pattern covers each test id that starts with HomeBanner, whatever step follows. The check
  // comes after the sparkline is visible, since a count of zero would also hold on a page that is
  // still empty.
  await expect(page.getByTestId(/^HomeBanner/)).toHaveCount(0);
  await camera.take('old customer');
  await button(page, /^Bitcoin BTC/).hover();
  await takesPresses(page);
  // The press is split into down and up because the menu has to appear while the button is still
  // held. An ordinary click would let go before that could be seen.
  await page.mouse.down();
  await expect(page.getByRole('dialog').getByRole('button', { name: /Buy$/ })).toBeVisible();
  await page.mouse.up();
  await page.keyboard.press('Escape');

  await choose(page, 'Currencies');
  await expect(home(page).getByText('Euro', { exact: true })).toBeVisible();
  await expect(button(page, 'See more')).toHaveCount(0);
  await page.getByRole('dialog', { name: 'A shortcut' }).getByRole('button').first().click();

  await choose(page, 'Stocks');
  await choose(page, 'Gainers');
  await button(page, 'See more').click();
  // Further searches stay inside the opened list, so a row for the same asset elsewhere on the
  // page can't satisfy them.
  const list = page.getByTestId('SimpleAssetList');
  await expect(list.getByRole('heading', { name: 'Stocks: Gainers' })).toBeVisible();
  await expect(list.getByText('Quantara')).toBeVisible();
});

test('a list that fails leaves the rest of Home working', async ({ page, backend }) => {
  // Two different failures: the first route answers with an error status, the second with a body
  // whose `features` is a number. Both are set before the app opens, so its first requests run
  // into them.
  await backend.fault({ route: 'GET /markets/all/equities', status: 503 });
  await backend.fault({ route: 'GET /account/features', body: { result: { features: 7 } } });
  await openAs(page);
  await choose(page, 'Stocks');
  await hurry(page, () => expect(button(page, 'Try again')).toBeVisible());
  // Asks for a finished amount: "$1,234.56" passes, while a lone "$" or a figure without two
  // decimals does not. This is the proof that the failed list didn't take the total with it.
  await expect(home(page).getByTestId('TotalValue')).toHaveText(/^\$[\d,]+\.\d\d$/);
  // The faults have to end before the retry, or pressing the button would fetch the same 503 again
  // and the Quantara row would not appear.
  await backend.endFaults();
  await pressUntil(button(page, 'Try again'), button(page, /^Quantara QTRA/));
});

// One test per row. `state` is both the end of the banner's test id and the name of the picture,
// `customer` is the part of the address before the @, and an undefined `situation` means that the
// account is used as it is. `as const` keeps the literal values in the types instead of widening
// them to string.
for (const [state, customer, situation, title] of [
  ['verify', 'empty', 'unverified', 'Verify your identity'],
  ['pending', 'empty', 'verificationPending', 'We’re checking your details'],
  ['fund', 'empty', 'tradingCoolOff', /^You can trade in \d+:\d\d:\d\d$/],
  ['first-deposit-in-progress', 'waiting', undefined, /^Your \$250.* is on its way$/],
] as const) {
  test(`a new customer at the step "${state}" is told so`, async ({ page, backend, camera }) => {
    if (situation) await backend.situations({ [`${customer}@vorlan.test`]: [situation] });
    await openAs(page, customer);
    // A string title must equal the whole heading. The countdown is a pattern because its digits
    // change while the test looks: "You can trade in 5:09:59" fits.
    await expect(page.getByTestId(`HomeBanner-${state}`).getByRole('heading')).toHaveText(title);
    await camera.take(state);
  });
}

test('the first step leads into a deposit, and is done once the money has come', async ({
  page,
  backend,
}) => {
  await openAs(page, 'empty');
  await button(page, 'Deposit').click();
  await expect(button(page, 'Continue with Plaid')).toBeVisible();
  await backend.control('sendDeposit', { email: 'empty@vorlan.test', asset: 'USD', amount: '500' });
  await button(page, 'Close').click();
  // The banner for money under way must be seen before the clock moves on, because the deposit is
  // confirmed by the next step and this state is then over.
  await expect(page.getByTestId('HomeBanner-first-deposit-in-progress')).toBeVisible();
  // Uses the sandbox's own constant, so the test still fits when that waiting time is changed, and
  // it doesn't have to wait in real time.
  await backend.advanceClock(CONFIRMED_AFTER_MS);
  await expect(page.getByTestId('HomeBanner-loss-protection')).toBeVisible();
  await expect(home(page).getByTestId('TotalValue')).toHaveText('$500.00');
});

test('a new customer reads the guide and builds a watchlist', async ({ page, camera }) => {
  await openAs(page, 'empty');
  await button(page, /^Is my money safe\?/).click();
  await expect(page.getByRole('dialog')).toContainText('We never ask for either');
  await page.keyboard.press('Escape');
  // A click would scroll to the button by itself. This scroll is needed for the picture, which is
  // taken before the click.
  await button(page, /^Build a watchlist/).scrollIntoViewIfNeeded();
  await camera.take('key actions');
  await button(page, /^Build a watchlist/).click();
  await expect(page.getByRole('heading', { name: 'Build your watchlist' })).toBeVisible();
});

test('the banner leads to the protected first trade', async ({ page, backend, camera }) => {
  await backend.situations({ 'demo@vorlan.test': ['lossProtection'] });
  await openAs(page);
  await expect(page.getByTestId('HomeBanner-loss-protection')).toBeVisible();
  await camera.take('offer');
  await button(page, 'Buy with protection').click();
  await expect(home(page)).toBeHidden();
});

test('a restricted account is told in full once a day, and invited to nothing', async ({
  page,
  backend,
}) => {
  await backend.situations({ 'empty@vorlan.test': ['scamVictim'] });
  await openAs(page, 'empty');
  const notice = page.getByTestId('RestrictedAccountLocked');
  await notice.getByRole('button', { name: 'Close' }).click();
  await expect(notice).toHaveCount(0);
  // The reload drops what the page held in memory, so the notice stays away afterwards only if its
  // dismissal was stored.
  await page.reload();
  // This text has to be awaited first. The three counts of zero below would pass at once on a page
  // that has not finished loading.
  await expect(home(page).getByText('Your account is restricted')).toBeVisible();
  await expect(notice).toHaveCount(0);
  await expect(page.getByTestId('HomeBanner-fund')).toHaveCount(0);
  await expect(page.getByText('Spin to win')).toHaveCount(0);
});

test('the notice for the EEA goes for good, and its disclaimer stays', async ({ page }) => {
  await openAs(page, 'totp');
  const notice = home(page).getByText('About tokenized stocks');
  await expect(notice).toBeVisible();
  // The search is limited to Home and takes the first Close in document order, as more than one
  // may be there.
  await home(page).getByRole('button', { name: 'Close' }).first().click();
  await expect(notice).toHaveCount(0);
  await page.reload();
  // Serves two ends: the disclaimer has to survive the dismissal, and its presence shows that Home
  // has loaded before the missing notice is checked.
  await expect(home(page).getByText(/^Tokenized stocks are financial instruments/)).toBeVisible();
  await expect(notice).toHaveCount(0);
});
