/*
 * Places orders through the Trade and New order buttons and follows them until they run, wait or
 * are cancelled. The helpers share the path: an asset is chosen, then the amount is entered,
 * reviewed and submitted. The sandbox moves prices, the clock and the stock market, so an order's
 * condition is met at a chosen moment and the open page has to show the result.
 */
import type { Page } from '@playwright/test';
import { ABROAD, expect, hurry, openAs, pressUntil, searchFor, takesPresses, test } from './test';

test.use(ABROAD);

const DAY_MS = 86_400_000;
const DEMO = 'demo@vorlan.test';

const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).click();

/**
 * A text may occur more than once, also in hidden places, so the last visible one is taken.
 */
const sees = (page: Page, text: string | RegExp) =>
  expect(page.getByText(text).filter({ visible: true }).last()).toBeVisible();

/**
 * Starts from a screen with a Trade button and ends where the amount is entered, ready for
 * place().
 */
async function startTrade(page: Page, kind: RegExp, search: string, asset: RegExp) {
  await press(page, 'Trade');
  await page.getByRole('dialog', { name: 'Trade' }).getByRole('button', { name: kind }).click();
  await searchFor(page, search);
  await page.getByRole('button', { name: asset }).first().click();
}

/**
 * Presses the on-screen digits one by one, so they are added to the amount already there. An empty
 * string presses none and submits the order with the amount as it stands.
 */
async function place(page: Page, amount: string) {
  await takesPresses(page);
  for (const digit of amount) await press(page, digit);
  await press(page, 'Review order');
  await page.getByTestId('SubmitOrder').click();
}

async function cancel(page: Page) {
  await press(page, 'Cancel order');
  await press(page, 'Yes, cancel it');
}

test('a recurring buy is set up, runs when due, is changed and cancelled', async ({
  page,
  backend,
}) => {
  await openAs(page, 'demo', '/portfolio');
  await startTrade(page, /^Recurring buy/, 'ADA', /^Cardano/);
  await place(page, '30');
  await press(page, /^View order/);
  await sees(page, 'Buy Cardano');

  // The three buys of $30.00 that have run by then add up to the $90.00.
  await backend.advanceClock(15 * DAY_MS);
  await hurry(page, () => sees(page, '$90.00'));
  await expect(page.getByText('Bought', { exact: true })).toHaveCount(3);

  await press(page, 'Edit order');
  // The amount still reads 30, so one more zero makes it 300.
  await place(page, '0');
  await press(page, 'Done');
  await sees(page, '$300.00');
  await cancel(page);
  await sees(page, 'Recurring order cancelled');
  await expect(page.getByRole('button', { name: /Cardano/ })).toHaveCount(0);
});

test('a buy is followed by a stop loss, which sells once the price has fallen', async ({
  page,
  backend,
}) => {
  await openAs(page, 'demo', '/portfolio');
  await startTrade(page, /^Buy/, 'BTC', /^Bitcoin BTC/);
  await place(page, '100');
  await press(page, /^Sell automatically/);
  await page.getByRole('radio', { name: 'Stop loss' }).click();
  await press(page, /-25%/);
  await page.getByTestId('SubmitOrder').click();
  await press(page, /^View order/);
  await sees(page, /^Stop loss at/);

  // For a stop 25% below the purchase price to be reached at 50000, the purchase must have been at
  // about 66,667 or more.
  await backend.control('movePrice', { asset: 'BTC', to: '50000' });
  await hurry(page, () => sees(page, 'Completed'));
  await sees(page, 'Sold');
});

test('a stock order waits for the market, and is cancelled by a swipe', async ({
  page,
  backend,
}) => {
  // Closed before the page opens, so that the order cannot be filled at once.
  await backend.control('stockMarket', { state: 'closed' });
  await openAs(page, 'demo', '/portfolio');
  // The lookahead passes over a result called ALDVx, which would be another asset.
  await startTrade(page, /^Buy/, 'ALDV', /ALDV(?!x)/);
  await place(page, '50');
  await press(page, /^View order/);
  await sees(page, /Market opens in/);
  await press(page, 'Back');

  const row = page.getByRole('button', { name: /When the market opens/ });
  // Hovering scrolls the row into view and puts the pointer on its middle. The box is read after
  // that, because scrolling would make earlier coordinates wrong.
  await row.hover();
  await takesPresses(page);
  const { x = 0, y = 0 } = (await row.boundingBox()) ?? {};
  await page.mouse.down();
  // Drags from the middle to near the left edge. The steps send moves in between, as a single jump
  // might not be taken for a swipe.
  await page.mouse.move(x + 20, y + 30, { steps: 8 });
  await page.mouse.up();
  await press(page, 'Yes, cancel it');
  await sees(page, 'Queued order cancelled');
  await expect(row).toHaveCount(0);
});

test('a price target is typed, and buys when the price dips', async ({ page, backend }) => {
  await openAs(page, 'demo', '/orders');
  await press(page, 'New order');
  await press(page, /^Price-target order/);
  await press(page, /^Buy/);
  await page
    .getByRole('button', { name: /^Bitcoin BTC/ })
    .first()
    .click();
  await page.getByTestId('TargetPrice').click();
  await page.keyboard.type('40000');
  // The target price was typed last, so the amount has to be selected again before place() presses
  // its digits.
  await page.getByTestId('TradeAmount').click();
  await place(page, '20');
  await press(page, /^View order/);
  await sees(page, 'At $40,000.00 or below');

  // 35000 is below the target of 40000, so the waiting order has to run.
  await backend.control('movePrice', { asset: 'BTC', to: '35000' });
  await hurry(page, () => sees(page, 'Completed'));
});

test('a tokenized order is queued while the market is closed', async ({ page, backend }) => {
  await backend.control('stockMarket', { state: 'closed' });
  await openAs(page, 'demo', '/portfolio');
  await startTrade(page, /^Buy/, 'EMLN', /EMLN Holdex/);
  await place(page, '40');
  await press(page, /^View order/);
  await sees(page, /Market opens in/);

  // The page stays open: the queued order has to complete without being placed again.
  await backend.control('stockMarket', { state: 'open' });
  await hurry(page, () => sees(page, 'Completed'));
});

test('a paused order is resumed with another way to pay', async ({ page }) => {
  await openAs(page, 'demo', '/account');
  await press(page, 'Orders');
  await press(page, /Paused/);
  await press(page, 'Change payment');
  await page.getByTestId('PaymentMethodButton').click();
  await page
    .getByTestId('PaymentMethodPanel')
    .getByLabel(/^US Dollar/)
    .click();
  // Only the payment method changes, so no digit is pressed.
  await place(page, '');
  await press(page, 'Done');
  await sees(page, 'Active');
});

test('at the limit, no further order is begun', async ({ page, backend }) => {
  await backend.situations({ [DEMO]: ['scheduledLimitReached'] });
  await openAs(page, 'demo', '/orders');
  // An existing order can still be opened at the limit; beginning a new one is what gets refused.
  await press(page, /Every two weeks/);
  await sees(page, 'Average price');
  await press(page, 'Back');
  await press(page, 'New order');
  await sees(page, 'You’ve reached your order limit');
});

test('orders that cannot be loaded are not taken for none', async ({ page, backend }) => {
  // This customer has no orders, which makes the two cases easy to confuse: the failure must be
  // named first, and "No open orders" may appear only after a successful retry.
  await backend.fault({ route: 'GET /scheduled-actions', status: 503 });
  await openAs(page, 'empty', '/orders');
  await hurry(page, () => sees(page, 'We couldn’t load your orders'));
  await backend.endFaults();
  await pressUntil(
    page.getByRole('button', { name: 'Try again' }),
    page.getByText('No open orders'),
  );
});
