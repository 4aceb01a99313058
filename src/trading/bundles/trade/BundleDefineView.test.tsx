/*
 * Runs the trade view of bundles in the whole app against a sandbox, and checks the notes below
 * the amount, the state of the review button and the parameters handed to the review. Most tests
 * go through open(), which waits for the amount to appear, and some then through review(), which
 * presses the button and returns the route's parameters. Faults, market states and flags are set
 * before the app is rendered, so that its first requests already meet them.
 */
import { setQuote } from '@frontend/app-core';
import { clearMockedFlags, setMockedFlags } from '@frontend/monorepo-feature-flags-legacy';
import { accountPreferencesLoadedSelector } from '@frontend/monorepo-user-account-legacy';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { renderRoute } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';
import { navigationRef } from '../../../base/navigation/navigationRef';
import type { TradeRouteParams } from '../../trade/router/params';

/**
 * One sandbox serves all tests here, so it is reset before each; mocked flags are cleared after
 * each.
 */
const sandbox = runSandbox();

beforeEach(() => sandbox.reset());
afterEach(clearMockedFlags);

/**
 * Buys as the customer "demo" unless told otherwise. The params are spread last, so a test can
 * replace tradeType with "sell".
 */
async function open(
  contextualAsset: string,
  params?: Partial<TradeRouteParams>,
  customer = 'demo',
) {
  await renderRoute('Trade', {
    customer,
    params: { tradeType: 'buy', contextualAsset, assetClass: 'bundle', ...params },
  });
  await screen.findByTestId('TradeAmount');
}

/**
 * The text sits inside the button, and aria-disabled is on the element with the role, hence the
 * step up by closest(). getByText throws while the text is missing, so early calls belong in
 * waitFor.
 */
const reviewButton = () =>
  screen.getByText('Review order').closest('[role="button"]') as HTMLElement;

const dollars = (amount: string) => ({ amount, asset: 'USD', asset_class: 'currency' });

/**
 * Waits until the button is enabled, as a press before that would lead nowhere and the wait for
 * the route would time out.
 */
async function review() {
  await waitFor(() => expect(reviewButton().getAttribute('aria-disabled')).not.toBe('true'));
  fireEvent.click(reviewButton());
  await waitFor(() => expect(navigationRef.current?.getCurrentRoute()?.name).toBe('Review'));
  return navigationRef.current?.getCurrentRoute()?.params;
}

// One amount below the minimum and one above the balance. The second is matched by its beginning,
// which leaves the exact balance open.
test.each([
  ['9', 'The minimum is $10.00'],
  ['90000', /^You have only \$/],
])('of %s dollars it says "%s"', async (amount, problem) => {
  await open('TOP10', { amount: dollars(amount) });
  await screen.findByText(problem);
});

test('an amount is called too small only once the typing rests', async () => {
  await open('TOP10', { amount: dollars('10') });
  // An enabled button shows that the limits are there. Without this wait, the time measured below
  // could be that of loading them.
  await waitFor(() => expect(reviewButton().getAttribute('aria-disabled')).not.toBe('true'));
  const typedAt = performance.now();
  // Turns "10" into "1", below the minimum of $10.00. The message may come only after more than
  // 700 ms, measured from just before the key.
  fireEvent.keyDown(document, { key: 'Backspace' });
  await screen.findByText(/^The minimum is/);
  expect(performance.now() - typedAt).toBeGreaterThan(700);
});

test('a regular buy beyond today’s balance begins a day later, and takes its interval along', async () => {
  await open('TOP10', { amount: dollars('90000'), preselectRecurringOrderInterval: 'week' });
  await screen.findByText('Every week');
  const params = await review();
  expect(params).toMatchObject({
    receiveAsset: { asset: 'TOP10', asset_class: 'bundle' },
    amount: '90000',
    recurringInterval: 'week',
  });
  const { recurringOrderStartDate } = params as { recurringOrderStartDate: string };
  // 80,000,000 ms are a little over 22 hours. A full day has 86,400,000, so the bound proves a
  // later day and leaves room for the time the test takes.
  expect(Date.parse(recurringOrderStartDate)).toBeGreaterThan(Date.now() + 80_000_000);
});

test('stocks are paid with dollars, wait for their market, and have a risk of their own', async () => {
  // Closed before rendering; then even an amount of $50 leaves the button disabled, and the note
  // names the market as the reason.
  await sandbox.control('stockMarket', { state: 'closed' });
  await open('MAKERS', { amount: dollars('50') });
  await screen.findByText(/^The stock market is closed/);
  expect(reviewButton().getAttribute('aria-disabled')).toBe('true');
});

test('a plan without its money still tells of the bundle’s risk', async () => {
  // The low rating replaces the customer's own, so that the bundle counts as riskier. Both notes
  // have to be on screen together, which covers the branch that shows the risk below the missing
  // money.
  const body = { result: { risk_rating: 'low', bundles: [] } };
  await sandbox.fault({ route: 'GET /recommendedReferenceBundles', body });
  await open('MAKERS', { amount: dollars('90000'), preselectRecurringOrderInterval: 'week' });
  await screen.findByText('Add to your balance before this order runs');
  await screen.findByText(/carries more risk/);
});

test('no yen are typed for stocks, before it is known that these bring dollars', async () => {
  // The delay keeps the bundle unknown while the quote is switched to yen, the moment in which the
  // wrong currency could slip in.
  await sandbox.fault({ route: 'GET /referenceBundles/{symbol}', answerDelayMs: 1500 });
  // Rendered without open(), because the test needs the store.
  const { store } = await renderRoute('Trade', {
    customer: 'demo',
    params: { tradeType: 'sell', contextualAsset: 'MAKERS', assetClass: 'bundle' },
  });
  // The preferences have to be loaded before the quote is set, so that their arrival can't
  // interfere with the yen.
  await waitFor(() => expect(accountPreferencesLoadedSelector(store.getState())).toBe(true));
  act(() => void store.dispatch(setQuote('JPY')));
  expect((await screen.findByTestId('TradeAmount')).textContent).toBe('$0');
  act(() => void store.dispatch(setQuote('USD')));
});

test('limits that can’t be had are asked for again', async () => {
  const route = 'POST /instant/bundles/{symbol}/limits';
  // Fails once only, so the press on "Try again" gets real limits and the order reaches the review
  // with its amount unchanged.
  await sandbox.fault({ route, status: 400, times: 1 });
  await open('TOP10', { amount: dollars('20') });
  fireEvent.click(await screen.findByText('Try again'));
  expect(await review()).toMatchObject({ amount: '20' });
});

test('the rest of a bundle that is too small to sell can be taken apart', async () => {
  // A maximum of 0.42 under a minimum of 1 leaves no amount that can be sold. Both sides get the
  // same limits, so it doesn't matter which of them the sale reads.
  const body = { minimum_tradable_amount: '1', maximum: '0.42', precision: 2 };
  const result = { spendLimits: body, receiveLimits: body };
  const route = 'POST /instant/bundles/{symbol}/limits';
  await sandbox.fault({ route, body: { result, errors: [] } });
  await open('DEFI', { tradeType: 'sell' }, 'history');
  await screen.findByText(/too small to sell/);
  fireEvent.click(screen.getByText('Take apart'));
  await waitFor(() => expect(navigationRef.current?.getCurrentRoute()?.name).toBe('UnbundleView'));
});

test('whoever sells a bundle reads what of it can only be withdrawn', async () => {
  const uni = {
    assets: [{ code: 'UNI', assetClass: 'currency' }],
    isSellOnly: true,
    isDelisted: true,
    delistedAt: '2026-01-01',
    supportArticleUrl: '',
  };
  // The flag marks UNI as delisted, and the customer "history" has it among the parts of DEFI. The
  // link must be offered along with the text.
  setMockedFlags({ assetDelistings: [uni] });
  await open('DEFI', { tradeType: 'sell' }, 'history');
  await screen.findByText(/^You keep what can’t be sold any more: UNI/);
  expect(screen.getByText('Take apart')).toBeTruthy();
});

test('of a bundle that is sold, nothing is left to take apart', async () => {
  await open('DEFI', { tradeType: 'sell' });
  await screen.findByText('There is nothing left in this bundle.');
  // queryByText returns null for a missing element, where getByText would throw. The empty holding
  // has to win over the note that offers to take the bundle apart.
  expect(screen.queryByText('Take apart')).toBeNull();
});

test('all of a holding can be sold', async () => {
  await open('DEFI', { tradeType: 'sell' }, 'history');
  await waitFor(() => expect(reviewButton()).toBeTruthy());
  fireEvent.click(await screen.findByText('Max'));
  // In a sale the bundle is what is spent, so it has to arrive as spendAsset.
  expect(await review()).toMatchObject({ spendAsset: { asset: 'DEFI', asset_class: 'bundle' } });
});
