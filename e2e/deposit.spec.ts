/*
 * Follows money on its way into the app: coins to an address, a paid Lightning request and a bank
 * transfer, and also the cases in which a flow cannot go on. Each test plays two sides. press and
 * see act for the customer on the page, while the backend sends the money, breaks a route or moves
 * its clock. The settings in ABROAD hold for every test here.
 */
import type { Page } from '@playwright/test';
import { ABROAD, expect, hurry, openAs, pressUntil, test } from './test';

test.use(ABROAD);

/**
 * The backend is told by this address whom to pay. The tests that use it open the app as 'demo',
 * so both have to mean the same customer.
 */
const email = 'demo@vorlan.test';
/**
 * The backend's clock is moved on by this much, so the test need not wait half a minute for a
 * deposit to be confirmed.
 */
const CONFIRMED_AFTER_MS = 30_000;

/**
 * A string matches any part of a name here, regardless of case, hence the anchors in patterns such
 * as /^Deposit$/. Hidden matches are passed over, and the first visible one is pressed.
 */
const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true }).first().click();
const see = (page: Page, text: string | RegExp) =>
  expect(page.getByText(text).filter({ visible: true }).first()).toBeVisible();

test('coins arrive at an address: pending, received, and in the history', async ({
  page,
  backend,
}) => {
  await openAs(page, 'demo', '/#/asset/XRP');
  await press(page, /^Deposit$/);
  await press(page, 'I understand');
  await see(page, 'Destination tag');
  const address = await page.getByTestId('CryptoFullAddress').textContent();
  // An address shortened with an ellipsis would fail, since \w matches letters, digits and
  // underscores only.
  expect(address).toMatch(/^r\w{24,}$/);

  await press(page, 'Your addresses');
  await press(page, 'Create a new address');
  await expect(page.getByText('Create a new address')).toHaveCount(0);
  await press(page, 'Enlarge the QR code');
  await press(page, 'Show in full');
  // The address now stands in full twice, on the page and in the enlarged view. Escape closes the
  // view and leaves one.
  await expect(page.getByTestId('CryptoFullAddress')).toHaveCount(2);
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('CryptoFullAddress')).toHaveCount(1);

  // The deposit is announced as pending first. It counts as received only after the clock has
  // moved, so the two messages have to be checked in this order.
  await backend.control('sendDeposit', { email, asset: 'XRP', amount: '250' });
  await hurry(page, () => see(page, '250 XRP is on its way'));
  await backend.advanceClock(CONFIRMED_AFTER_MS);
  await hurry(page, () => see(page, '250 XRP is in your portfolio.'));
  await press(page, 'View receipt');
  await expect(page.getByTestId('FundingScreen')).toHaveCount(0);
  await see(page, 'worth $');
});

test('a Lightning request is refused beyond its bounds, and paid', async ({ page, backend }) => {
  await openAs(page, 'demo', '/#/deposit/BTC');
  await press(page, /^Lightning/);
  await see(page, 'Create request');
  // 1 BTC lies above the maximum of 0.5, so the limit shows while typing. Backspace empties the
  // amount again before 0.002 is typed.
  await page.keyboard.type('1');
  await see(page, 'The maximum is 0.5 BTC');
  await page.keyboard.press('Backspace');
  await page.keyboard.type('0.002');
  // Refuses the first attempt only; the second press of the same button, with the amount still in
  // place, has to succeed.
  await backend.fault({ route: 'POST /deposits/request', status: 400, times: 1 });
  await press(page, 'Create request');
  await see(page, /couldn’t create your request/);
  // The request is paid before the screen learns what had arrived earlier.
  await backend.fault({ route: 'GET /deposits/status', delayMs: 2000, times: 1 });
  await press(page, 'Create request');
  await see(page, 'Expires in');
  await backend.control('payLightningRequest', { email });
  await hurry(page, () => see(page, '0.002 BTC is in your portfolio.'));
});

test('a bank transfer from the portfolio, with its limits and a way to other assets', async ({
  page,
  backend,
}) => {
  await openAs(page, 'demo', '/portfolio');
  await press(page, /^Deposit$/);
  await press(page, 'Deposit something else');
  // Nothing is expected to match this, which brings up "Clear" as the way back to the list.
  await page.getByPlaceholder('Search assets').fill('zzz');
  await press(page, 'Clear');
  await page.getByPlaceholder('Search assets').fill('usd');
  await press(page, /^US Dollar/i);
  await press(page, 'See your limits');
  await see(page, '$100,000 a day');
  // The limits are a side trip: going back has to return to the choice of methods, where the wire
  // is picked next.
  await page.goBack();
  await press(page, /wire/i);
  await press(page, /^Fedwire/);
  await press(page, 'I understand');
  await see(page, 'Reference');

  await backend.control('sendDeposit', { email, asset: 'USD', amount: '640' });
  await hurry(page, () => see(page, '$640 is on its way'));
  await backend.advanceClock(CONFIRMED_AFTER_MS);
  await hurry(page, () => press(page, 'Buy now'));
  await expect(page.getByTestId('FundingScreen')).toHaveCount(0);
});

test('an activation tells a failure from a lost answer', async ({ page, backend }) => {
  const route = 'POST /deposits/methods/activate';
  const failure = page.getByText('We couldn’t activate this method');
  await openAs(page, 'totp', '/#/deposit/EUR');
  await press(page, /^Bank transfer/);
  await press(page, /OpenPayd/);
  // A refusal is a definite answer, so the screen may say that the activation failed.
  await backend.fault({ route, status: 400, times: 1 });
  await press(page, 'Activate');
  await expect(failure).toBeVisible();
  // Here the answer gets lost, and the app cannot know whether the method was activated. It has to
  // offer another check, and the earlier failure message must be gone.
  await backend.fault({ route, loseAnswer: true, times: 1 });
  await press(page, 'Activate');
  await see(page, 'Check again');
  await expect(failure).toHaveCount(0);
  await backend.advanceClock(CONFIRMED_AFTER_MS);
  // A single check may come too early, so the button is pressed until the next step shows.
  await pressUntil(
    page.getByRole('button', { name: 'Check again' }),
    page.getByRole('button', { name: 'I understand' }),
  );
});

test('Tarsel’s customers are told with whom their money moves', async ({ page, backend }) => {
  await backend.situations({ 'totp@vorlan.test': ['tarselCustomer'] });
  await openAs(page, 'totp', '/#/deposit/EUR');
  await see(page, 'Tarsel handles your deposits and withdrawals.');
});

test('a flow that can’t load says so, and starts by itself later', async ({ page, backend }) => {
  // Without a number of times the fault lasts until endFaults.
  await backend.fault({ route: 'GET /deposits/methods', status: 500 });
  await openAs(page, 'demo', '/#/deposit/USDT');
  await hurry(page, () => see(page, 'We couldn’t load what this needs'));
  await backend.endFaults();
  // Nothing is reloaded or pressed in between: the methods have to appear by themselves once the
  // route answers again.
  await hurry(page, () => press(page, /^Tron/));
  await press(page, 'I understand');
  await see(page, 'Delays on Tron');
});

test('an unverified customer is led to verification', async ({ page }) => {
  await openAs(page, 'unverified', '/#/deposit/BTC');
  await press(page, 'Continue to verification');
  await expect(page.getByTestId('FundingScreen')).toHaveCount(0);
  await expect(page.getByRole('textbox').first()).toBeVisible();
});
