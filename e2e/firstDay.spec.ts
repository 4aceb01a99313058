/*
 * Leads new customers from the sign-up through a deposit to their first purchases. One long test
 * goes on to convert, sell and withdraw, then adds up the receipts and compares the sums with the
 * portfolio and the exported history. Shorter tests, one per country, check the protected first
 * purchase in the local currency. The helpers share the customer NEW_EMAIL and run in sequence,
 * each starting on the screen where the one before it ended.
 */
import { readFile } from 'node:fs/promises';
import { FlowNames } from '@frontend/kyc-flows/table';
import type { Page } from '@playwright/test';
import { Decimal } from 'decimal.js';
import { TOTP } from 'otpauth';
import type { Backend } from '../sandbox/testing/steer';
import { NEW_EMAIL, NEW_PASSWORD, pressOn, signUp } from './support/signUp';
import { verifyIdentity } from './support/verification';
import { expect, hurry, openAs, openTab, signOut, test } from './test';

const DAY_MS = 24 * 60 * 60 * 1000;

/**
 * Takes the last visible match, whereas see takes the first visible one.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();
const see = (page: Page, text: string | RegExp) =>
  expect(page.getByText(text).filter({ visible: true }).first()).toBeVisible();
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true }).last();

/**
 * The names form a path through the app: each click waits for its button to appear, so one call
 * can cross several screens.
 */
async function press(page: Page, ...names: (string | RegExp)[]) {
  for (const name of names) await button(page, name).click();
}

/**
 * Has to run before the other helpers, since it creates the customer they act for. It ends on the
 * home screen.
 */
async function becomeCustomer(page: Page, backend: Backend) {
  await signUp(page);
  await pressOn(page, 'OnboardingSalesQuestions', 'Skip');
  await pressOn(page, 'OnboardingWatchList', 'Continue');
  await press(page, 'Start verification');
  await verifyIdentity(page, backend, NEW_EMAIL);
  await press(page, 'Done');
  await pressOn(page, 'AssetSelection', 'Skip');
  await pressOn(page, 'SubscriptionPlansJoin', 'Not now');
  await expect(page.getByTestId('HomeScreen')).toBeVisible();
}

async function addAuthenticator(page: Page) {
  await press(page, /^Account/, /^Security/, 'Authenticator app', 'Add authenticator app');
  await field(page, 'Password').fill(NEW_PASSWORD);
  await press(page, 'Continue');
  const key = page.getByTestId('authenticator-key');
  // Waits for four characters in a row, as the key could otherwise be read while its box is still
  // empty.
  await expect(key).toHaveText(/\w{4}/);
  // The spaces that group the key for reading are no part of the secret, so they are removed
  // before codes are computed from it.
  const secret = (await key.innerText()).replace(/\s/g, '');
  await press(page, 'Continue');
  // Computed at the last moment, because such a code is valid only for a short time. Filling it in
  // submits it.
  await field(page, 'Code').fill(new TOTP({ secret }).generate());
  await see(page, 'Authenticator app added');
  await press(page, 'Back', 'Back', 'Back');
}

async function deposit(page: Page, backend: Backend, amount: string) {
  await press(page, 'Deposit', 'Use another method', /^Wire/, /^Fedwire/, 'I understand');
  await see(page, 'Routing number');
  // Plays the bank's part once the wire details are on the screen. The deposit is first announced,
  // and after a minute on the backend's clock it counts as arrived.
  await backend.control('sendDeposit', { email: NEW_EMAIL, asset: 'USD', amount });
  await hurry(page, () => see(page, 'is on its way'));
  await backend.advanceClock(60_000);
  await hurry(page, () => see(page, 'is in your portfolio'));
}

/**
 * The choices lead to the review. It stops at the success message and leaves "Done" to the caller,
 * because offers may have to be checked or dismissed in between.
 */
async function order(page: Page, ...choices: (string | RegExp)[]) {
  await press(page, ...choices, 'Review order');
  await page.getByTestId('SubmitOrder').click();
  await see(page, /^You (bought|converted|sold) /);
}

async function withdraw(page: Page, backend: Backend, amount: string) {
  await press(page, 'Withdraw', /^US Dollar/i, /^Wire/, /^Fedwire/);
  await field(page, 'Bank name').fill('Harbor Credit Union');
  await field(page, 'Routing number').fill('123456780');
  await field(page, 'Account number').fill('99887766');
  await field(page, 'Name for this account').fill('Everyday');
  await press(page, 'Save');
  await see(page, 'Confirm by e-mail');
  // The first message in the outbox has to be the confirmation. Its link is requested outside the
  // page, so the form stays open and has to find out about the confirmation by itself.
  const [mail] = await backend.outbox();
  await page.request.get(mail?.link ?? '');
  await hurry(page, () => expect(button(page, 'Review')).toBeVisible());
  // Spreading the string gives its characters, so "200" presses the keys 2, 0 and 0 in turn.
  await press(page, ...amount, 'Review', 'Confirm withdrawal');
  await see(page, 'Your withdrawal is on its way');
  await backend.advanceClock(DAY_MS);
  await hurry(page, () => see(page, 'Withdrawal sent'));
  await press(page, 'Done');
}

type Sums = Record<string, Decimal>;

/**
 * Adds one printed amount to the sums, in place. "0.0036 BTC" counts as 0.0036 under BTC; "for
 * $250.00" has no capitals at its end, so it counts as 250 under USD. Thousands separators are
 * dropped, and money going out is negated. Decimal keeps the sums exact, where floating point
 * would leave small remainders.
 */
function add(sums: Sums, text: string, isOut: boolean) {
  const amount = new Decimal(text.replace(/[^\d.]/g, ''));
  const asset = /[A-Z]+$/.exec(text)?.[0] ?? 'USD';
  sums[asset] = (sums[asset] ?? new Decimal(0)).plus(isOut ? amount.neg() : amount);
}

/** What each says came and went: "Buy BTC", "0.0036 BTC", "for $250.00". */
async function sumUpReceipts(page: Page): Promise<Sums> {
  const sums: Sums = {};
  // Relies on one transaction of each type, since a second deposit, for example, would be left out
  // of the sums.
  for (const type of ['Deposit', 'Buy', 'Convert', 'Sell', 'Withdrawal']) {
    await press(page, new RegExp(`^${type}`));
    const receipt = page.getByTestId('TransactionReceiptScreen');
    await expect(receipt).toContainText('Completed');
    // The first two lines of the receipt are skipped; the third is the amount and the fourth what
    // was given or received for it.
    const [, , amount = '', counter = ''] = (await receipt.innerText()).split('\n');
    const isOut = type === 'Sell' || type === 'Withdrawal';
    add(sums, amount, isOut);
    // The counter amount moves the other way: a purchase adds BTC and takes 250 from USD, a sale
    // takes ETH and adds USD. A deposit has no such line, so it changes one sum.
    if (counter.startsWith('for ')) add(sums, counter, !isOut);
    await press(page, 'Back');
  }
  return sums;
}

test('from the sign-up to the sign-out, the balances are the sum of the receipts', async ({
  page,
  backend,
}) => {
  // It walks the roads of ten other tests.
  test.slow();
  await becomeCustomer(page, backend);
  await addAuthenticator(page);
  await openTab(page, 'Portfolio');
  await deposit(page, backend, '1000');
  await order(page, 'Buy now', /^Bitcoin BTC/, '$250');
  await see(page, 'You’ve got a free spin');
  await press(page, 'Done');
  await see(page, 'Earn on your bitcoin');
  await press(page, 'Not now');
  await order(page, 'Convert', /^From/, /^Bitcoin/, /^To/, /^Ethereum/, '50%');
  await press(page, 'Done');
  // "Max" sells all the Ether that the conversion brought, which is why its sum has to be exactly
  // 0 below.
  await order(page, 'Trade', /^Sell/, /^Ethereum/, 'Max');
  await press(page, 'Done');
  await withdraw(page, backend, '200');

  await press(page, 'Transactions');
  // By the amounts entered, USD comes to 1000 - 250 - 200 = 550, plus what the sale of the Ether
  // brought.
  const { BTC, ETH, USD } = await sumUpReceipts(page);
  await press(page, 'Back');
  expect(ETH?.toFixed()).toBe('0');
  const portfolio = page.getByTestId('PortfolioScreen');
  await expect(portfolio).not.toContainText('Ethereum');
  await expect(portfolio).toContainText(`${BTC?.toFixed()} BTC`);
  await expect(portfolio).toContainText(`$${USD?.toFixed(2)}`);

  await press(page, 'Account', 'Documents', 'Export history');
  await page.getByText('CSV', { exact: true }).click();
  // The wait for the download is set up before the press; the other way round, a fast download
  // could be missed.
  const [file] = await Promise.all([page.waitForEvent('download'), press(page, 'Export')]);
  // Trimming removes the closing line break, so that the last element is the newest row and not an
  // empty string.
  const lines = (await readFile(await file.path(), 'utf8')).trim().split('\r\n');
  // The commas on both sides make the whole field match, so 550 isn't found inside 1550.
  expect(lines.at(-1)).toContain(`,${USD?.toFixed()},`);
  await press(page, 'Back', 'Back', 'Back');
  await signOut(page);
});

/** What the first deposit is in, what has arrived then, and the first purchase that it pays. */
const COUNTRIES: [country: string, paidIn: string, arrived: string, purchase: string][] = [
  ['Australia', 'AUD', 'AUD', 'A$100'],
  ['Brazil', 'BRL', 'USD', '$100'],
  ['Canada', 'CAD', 'CAD', 'CA$100'],
  ['France', 'EUR', 'EUR', '€100'],
  ['Germany', 'EUR', 'EUR', '€100'],
  ['Japan', 'JPY', 'JPY', '¥16,000'],
  ['Netherlands', 'EUR', 'EUR', '€100'],
  ['Switzerland', 'CHF', 'CHF', 'CHF 100'],
  ['United Kingdom', 'GBP', 'GBP', '£100'],
  ['United States', 'USD', 'USD', '$100'],
];

const UK_RULES = FlowNames.UkFinPromOnboarding;
const RIGHT_ANSWERS = {
  most_to_lose: 'All of it',
  compensation: 'Nobody',
  selling: 'No, that depends on demand',
};

/** Up to the day that follows the assessment. */
async function passUKAssessment(page: Page, backend: Backend) {
  // Each call passes one step of this flow: two before the assessment and one after it.
  const skipStep = () => backend.control('passFlowStep', { email: NEW_EMAIL, flow: UK_RULES });
  await skipStep();
  await skipStep();
  // The assessment is answered by a request instead of on the page. Such requests share their
  // cookies with the browser, and the token from the new session goes along as a header.
  const session = await page.request.post('/sandbox/sessions', { data: { customer: NEW_EMAIL } });
  const headers = { 'x-csrf-token': (await session.json()).csrfToken };
  const address = `/api/internal/kyc/flows/${UK_RULES}`;
  const answer = await page.request.post(address, { headers, data: RIGHT_ANSWERS });
  expect(answer.ok()).toBe(true);
  await skipStep();
}

for (const [country, paidIn, arrived, purchase] of COUNTRIES) {
  test(`in ${country}, the first days lead from ${paidIn} to a protected purchase`, async ({
    page,
    backend,
    baseURL,
    devTools,
  }) => {
    const isInUK = country === 'United Kingdom';
    await signUp(page, { country, region: country === 'Canada' ? 'Ontario' : undefined });
    // No flow is named here, unlike in the UK assessment, which follows these five steps.
    for (let step = 0; step < 5; step += 1)
      await backend.control('passFlowStep', { email: NEW_EMAIL });
    if (isInUK) await passUKAssessment(page, backend);
    // On another device, where no first steps are left to go on with.
    await page.goto('about:blank');
    // The app has been left by now, so it can't write anything back while its storage is cleared.
    // The sign-in goes too, hence openAs afterwards.
    const storage = { origin: baseURL ?? '', storageTypes: 'all' };
    await devTools.send('Storage.clearDataForOrigin', storage);
    await openAs(page, NEW_EMAIL);
    const home = page.getByTestId('HomeScreen');
    // Listening starts before the press, or the request might be missed. The closing & keeps the
    // currency from matching as the beginning of a longer value.
    const asksForMethods = page.waitForRequest(
      (request) =>
        request.url().includes('/deposits/methods') && request.url().includes(`asset=${paidIn}&`),
    );
    await press(page, 'Deposit');
    await asksForMethods;

    // The deposit has to cover the purchase: ¥16,000 needs more than 500, hence 60000. In Brazil
    // the methods are asked for in BRL, but the money arrives in USD.
    const amount = arrived === 'JPY' ? '60000' : '500';
    await backend.control('sendDeposit', { email: NEW_EMAIL, asset: arrived, amount });
    await backend.advanceClock(60_000);
    await page.goto('/');
    if (isInUK) {
      // On the first day the UK customer sees no offer of a purchase. It appears after another day
      // and one more step of the flow, once the page has been reloaded.
      await expect(home).toContainText('Spring drop');
      await expect(home).not.toContainText(/£100|Invest on a schedule/);
      await backend.advanceClock(DAY_MS);
      await backend.control('passFlowStep', { email: NEW_EMAIL, flow: UK_RULES });
      await page.reload();
    }
    await see(page, `Your first ${purchase} is protected`);
    await press(page, 'Buy with protection', `Buy ${purchase} of BTC`);
    // The question comes up on the Canadian path, between the choice of amount and the order.
    if (country === 'Canada') await press(page, 'I am not one');
    await page.getByTestId('SubmitOrder').click();
    await see(page, 'You bought Bitcoin');
    await press(page, 'Done');
    await expect(home).toContainText('Your buy is protected');
    // The offer has been used up, so it must not be made again.
    await expect(home).not.toContainText(/Your first|Spin to win/);
  });
}
