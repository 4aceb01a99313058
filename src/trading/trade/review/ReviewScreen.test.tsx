/*
 * Drives the review through the rendered app against a sandbox backend and checks what the
 * customer sees together with what the backend recorded. A test opens an order, taps its button
 * twice, and then waits for the success callback, a panel or a message. When a fault is set
 * matters: before `open` it meets the loading of the screen, after `ReviewTotal` has appeared it
 * meets the order itself. The sandbox and `onSuccess` are shared by the tests, so both are reset
 * before each one.
 */
import { unsettledQuote } from '@frontend/cts-core';
import {
  deleteCreditCard,
  getPortfolioTransactionsV2,
  getScheduledActions,
  instantMethodsCacheKeys,
  operationKeyPrefix,
  selectResult,
  setAutoAllocate,
} from '@frontend/zweb-internal-handlers';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { TOTP } from 'otpauth';
import { DEMO_AUTHENTICATOR_SECRET } from '../../../../sandbox/seeds/customers';
import { askAsTest } from '../../../../testing/browserFetch';
import { renderApp, renderRoute } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';
import { navigationRef } from '../../../base/navigation/navigationRef';
import { openRoute } from '../../../base/navigation/openRoute';
import { queryClient } from '../../../base/queryClient';
import { walletPayService } from '../payment/WalletPayService';
import {
  ptlPaymentMethodSelector,
  type StoredPaymentMethod,
  setPtlPaymentMethod,
} from '../ptlSlice';
import { useIsAutoEarning } from './disclaimers/AutoEarnDisclaimers';
import type { ReviewRouteParams } from './params';

const sandbox = runSandbox();

const QUOTE = 'POST /instant/quote';
const EXECUTE = 'POST /instant/quote/{quoteId}';
const SCHEDULE = 'POST /scheduled-actions';

const coin = (asset: string) => ({ asset, asset_class: 'currency' });
const USD = coin('USD');
const STOCK = { asset: 'ALDV', asset_class: 'equity' };
const TOKEN = { asset: 'ALDVx', asset_class: 'tokenized_asset' };
const SELL_STOCK = { tradeType: 'sell', spendAsset: STOCK, receiveAsset: USD } as const;
const BALANCE = { type: 'balance', id: 'USD' };
const CARD = { type: 'creditCard', id: 'card-demo' };
const BANK = { type: 'achPlaid', id: 'bank-demo' };

/**
 * `open` takes `customer` and `method` out of this again, so the route receives just the review's
 * own params.
 */
type Order = Partial<ReviewRouteParams> & { customer?: string; method?: StoredPaymentMethod };
type Situation = Parameters<typeof sandbox.situations>[0][string][number];

const onSuccess = jest.fn();
// `finishedTrade` expects exactly one call, so calls left from an earlier test would break it. The
// reset is returned so that Jest waits for it if it is asynchronous.
beforeEach(() => {
  onSuccess.mockClear();
  return sandbox.reset();
});

/**
 * Without arguments this is the demo customer buying ADA for 100 USD from the balance. Fields of
 * `order` come last in the spread and win over these defaults, so `SELL_STOCK` turns the purchase
 * into a sale.
 */
async function open({ customer = 'demo', method = BALANCE, ...order }: Order = {}) {
  const buy = { tradeType: 'buy', spendAsset: USD, receiveAsset: coin('ADA'), inputAsset: USD };
  const params = { screen: 'Review', params: { ...buy, amount: '100', ...order } };
  const { store } = await renderRoute('Trade', {
    customer,
    params: { ...params, UNSAFE_handleSuccessNavigate: onSuccess } as never,
  });
  // The payment method lives in the store and not in the route, so it can be set only once
  // rendering has returned the store.
  act(() => void store.dispatch(setPtlPaymentMethod(method)));
  return store;
}

/**
 * Waits until the button can be pressed, then clicks twice with no await in between, so the second
 * click comes before the app has had an answer to the first. Tests that use it therefore also
 * check that a double tap does no harm.
 */
async function tapTwice() {
  const button = await screen.findByTestId('SubmitOrder');
  await waitFor(() => expect(button.getAttribute('aria-disabled')).not.toBe('true'));
  fireEvent.click(button);
  fireEvent.click(button);
}

const press = async (name: string) => fireEvent.click(await screen.findByRole('button', { name }));

/**
 * Resolves to the second argument of the success callback, which holds the amounts and the order's
 * type. A second call that has already come by then fails the wait.
 */
async function finishedTrade() {
  await waitFor(() => expect(onSuccess).toHaveBeenCalledTimes(1));
  return onSuccess.mock.lastCall[1];
}

/**
 * Moves the sandbox's clock on by 1000 before reading, and returns just the successful
 * transactions in ADA, the asset that `open` buys by default.
 */
async function ledger() {
  await sandbox.advanceClock(1000);
  const query = { assets: [{ asset: 'ADA', class: 'currency' }], statuses: ['successful'] };
  return selectResult(await getPortfolioTransactionsV2({ query })).transactions;
}

test('a sale of a bundle is offered again as it was asked for, and not as what it brought', async () => {
  const bundle = { asset: 'DEFI', asset_class: 'bundle' };
  const sale = { tradeType: 'sell', spendAsset: bundle, receiveAsset: USD, amount: '60' } as const;
  await open({ ...sale, customer: 'history' });
  await tapTwice();
  // The sale brings less than the 60 that was asked for, so the $60.00 below can't have been taken
  // from the received amount.
  expect(Number((await finishedTrade()).amounts.receive.amount)).toBeLessThan(60);
  act(() => openRoute('ActionPanel'));
  await screen.findByText('Do it again · $60.00');
});

// A lost answer still ends as one finished order, because the backend did take it. A status of
// 500, a dropped request and an empty result leave none, and the customer is told so.
test.each([
  [EXECUTE, { delayMs: 300 }, 1],
  [EXECUTE, { loseAnswer: true }, 1],
  [EXECUTE, { status: 500 }, 0],
  [EXECUTE, { drop: true }, 0],
  [EXECUTE, { body: { result: {} } }, 0],
])('a double tap while %s has %j leaves %i orders, and says so', async (route, fault, orders) => {
  await open();
  await sandbox.fault({ route, ...fault });
  await tapTwice();
  if (orders === 0) await screen.findByText('Your order didn’t go through');
  else expect(await finishedTrade()).toMatchObject({ amounts: { spend: { amount: '100' } } });
  expect(await ledger()).toHaveLength(orders);
  // One call in each row: neither the second tap nor a failure sends the order again. The stored
  // unsettled quote must be gone too, so that nothing is left to settle later.
  expect(await sandbox.calls(EXECUTE)).toBe(1);
  expect(unsettledQuote.get()).toBeNull();
});

// Each row is what goes wrong at the backend, the order that meets it, and the test id of the
// panel that has to open.
test.each<[Situation, Order, string]>([
  ['ordersFail', {}, 'TradeUnknownErrorPanel'],
  ['bankRefuses', { method: BANK }, 'TradePlaidErrorPanel'],
  ['paymentTooLate', { method: CARD }, 'TradeDepositQuoteExpiredErrorPanel'],
  ['quotesExpireOnConfirm', {}, 'TradeQuoteExpiredErrorPanel'],
  ['acquisitionLimit', {}, 'TradeCanadianAcquisitionLimitsErrorPanel'],
  ['fundsGone', {}, 'TradeInsufficientFundsErrorPanel'],
  ['tradingLocked', {}, 'TradeUserLockedErrorPanel'],
  ['patternDayTrader', SELL_STOCK, 'TradePatternDayTradingProtectionErrorPanel'],
  ['tooManyDeclines', { method: CARD }, 'TradeDeclinesExceededErrorPanel'],
  ['buyingLimitReached', { method: CARD }, 'TradeDepositsExceededErrorPanel'],
])('%s opens its panel', async (situation, order, panel) => {
  await open(order);
  await screen.findByTestId('ReviewTotal');
  // Set only after the total is shown, so the trouble meets the order and not the loading of the
  // review.
  await sandbox.situations({ 'demo@vorlan.test': [situation] });
  await tapTwice();
  await screen.findByTestId(panel);
  expect(await ledger()).toHaveLength(0);
});

test.each([
  ['now', EXECUTE, {}],
  ['every week', SCHEDULE, { recurringInterval: 'week' }],
] as const)(
  'a card that was removed elsewhere is offered no more for an order %s',
  async (...row) => {
    // The first entry of a row serves the test's title alone.
    const [, route, plan] = row;
    await open({ method: CARD, ...plan });
    await screen.findByTestId('ReviewTotal');
    // Deleted by a direct request and not through the screen, so the app still offers the card
    // until the refused order teaches it otherwise.
    await askAsTest(() => deleteCreditCard({ path: { cardId: CARD.id } }));
    await sandbox.fault({ route, status: 400, errors: [{ type: 'Invalid funding method' }] });
    await tapTwice();
    await screen.findByText('You can’t pay this way');
    screen.getByRole('button', { name: 'Choose another way to pay' });
    const queryKey = operationKeyPrefix(instantMethodsCacheKeys());
    const offered = () => JSON.stringify(queryClient.getQueriesData({ queryKey }));
    // Looks at the cached payment methods themselves. 4242 has to disappear while 3220 stays, so a
    // cache that was merely emptied would not pass.
    await waitFor(() => expect(offered()).not.toContain('4242'));
    expect(offered()).toContain('3220');
    expect(await ledger()).toHaveLength(0);
  },
);

// The answer has the status `QuoteCancelled` and an empty list of errors, so no cause can be read
// from it. Going back from the panel leaves the balance chosen in place of the card.
test('a card order that was cancelled without a reason isn’t called unpaid', async () => {
  const store = await open({ method: CARD });
  await screen.findByTestId('ReviewTotal');
  const body = { error: [], result: { status: 'QuoteCancelled' } };
  await sandbox.fault({ route: EXECUTE, body });
  await tapTwice();
  await screen.findByTestId('TradeUnclearPaymentErrorPanel');
  fireEvent.click(await screen.findByTestId('go_back_button'));
  await waitFor(() => expect(ptlPaymentMethodSelector(store.getState())?.type).toBe('balance'));
});

// The first step back closes the card check. The second is tried when just the review is left, and
// the route must still be `Review` after it.
test('the way back from the bank’s page ends only that page, and none leads away from the order', async () => {
  await open({ method: { type: 'creditCard', id: 'card-demo-3ds' } });
  await tapTwice();
  await screen.findByTestId('CardCheck');
  const goBack = () => act(() => navigationRef.current?.goBack());
  goBack();
  await waitFor(() => expect(screen.queryByTestId('CardCheck')).toBeNull());
  goBack();
  expect(navigationRef.current?.getCurrentRoute()?.name).toBe('Review');
});

// Three attempts on one screen: cancelled, failed, refused. That the button can be tapped again
// after the first two is part of what is checked.
test('a wallet that is cancelled or fails orders nothing, and one that is refused opens its panel', async () => {
  await sandbox.situations({ 'demo@vorlan.test': ['walletRefused'] });
  await open({ method: { type: 'google' } });
  await tapTwice();
  await press('Cancel');
  await waitFor(() => expect(screen.queryByTestId('Alert')).toBeNull());
  expect(await sandbox.calls(EXECUTE)).toBe(0);
  // Rejects a single time, after which the spy falls back to the real method. The third attempt
  // therefore reaches the sheet with its `Pay` button and the refusal that was set at the start.
  jest.spyOn(walletPayService, 'authorize').mockRejectedValueOnce(new Error('unknown status'));
  await tapTwice();
  await screen.findByText(/^We couldn’t reach your wallet/);
  await tapTwice();
  await press('Pay');
  within(await screen.findByTestId('TradeWalletPayErrorPanel')).getByText(/^Google Pay/);
});

test('a stock’s buy is queued after hours, and its sale is then refused', async () => {
  await sandbox.control('stockMarket', { state: 'closed' });
  // The market's hours arrive a second late. Once the total shows, the text about the opening is
  // looked up without waiting, so a total that appeared before the hours were known would fail the
  // test.
  await sandbox.fault({ route: 'GET /markets/equities/hours', delayMs: 1000 });
  await open({ receiveAsset: STOCK });
  await screen.findByTestId('ReviewTotal');
  screen.getByText('When the market opens');
  await tapTwice();
  expect(await finishedTrade()).toMatchObject({ equityOrderQueued: { type: 'buy' } });

  // With the stock as its input asset, the amount of 1 is one share and not one dollar.
  const sale = { ...SELL_STOCK, inputAsset: STOCK, amount: '1' };
  // Replaces the current route, so the sale is reviewed in the same app and session in which the
  // buy was just queued.
  act(() =>
    navigationRef.current?.dispatch({ type: 'REPLACE', payload: { name: 'Review', params: sale } }),
  );
  await screen.findByText('You get');
  await tapTwice();
  await screen.findByTestId('TradePotentialWashTradeErrorPanel');
});

// The details that tell of the halt are delayed by a second, and the text is again looked up
// without waiting as soon as the total is there.
test('the order of a halted stock waits, also when the halt is slow to be known', async () => {
  await sandbox.control('haltStock', { asset: 'ALDV' });
  await sandbox.fault({ route: 'GET /markets/equities/details', delayMs: 1000 });
  await open({ receiveAsset: STOCK });
  await screen.findByTestId('ReviewTotal');
  screen.getByText('When trading resumes');
});

/**
 * Puts the hook's answers for two coins into one line of text, so both can be checked with a
 * single lookup.
 */
function EarningByItself() {
  const dollar = useIsAutoEarning(coin('USDG'));
  const ether = useIsAutoEarning(coin('ETH'));
  return `USDG ${dollar} ETH ${ether}`;
}

test('only what earns by itself is said to', async () => {
  await renderApp(EarningByItself, { customer: 'demo' });
  await setAutoAllocate({ payload: { base_rewards: true } });
  // The setting was changed by a direct request, of which the app's cache knows nothing, so the
  // queries are invalidated to make the hook see it.
  await act(() => queryClient.invalidateQueries());
  await screen.findByText('USDG true ETH false');
});

// The same open review is checked before and after the setting changes, so the rate has to appear
// without the screen being opened anew.
test('the review tells what USDG pays only to whom it pays', async () => {
  await open({ receiveAsset: coin('USDG') });
  await screen.findByTestId('ReviewTotal');
  expect(screen.queryByText('Rewards rate')).toBeNull();
  await setAutoAllocate({ payload: { base_rewards: true } });
  await act(() => queryClient.invalidateQueries());
  await screen.findByText('Rewards rate');
});

test('an account that can’t be read keeps nobody from ordering', async () => {
  await sandbox.fault({ route: 'GET /account/profile', status: 500 });
  await open();
  await screen.findByTestId('ReviewTotal');
  await tapTwice();
  await finishedTrade();
});

// Each fault has `times: 1`, so the first request for a price fails and the retry gets through.
// This happens twice: on opening, and after the quote has expired.
test('a price that could not be had, or has expired, is fetched anew', async () => {
  await sandbox.fault({ route: QUOTE, errors: [{ type: 'Unavailable' }], times: 1 });
  await open();
  await screen.findByText('We couldn’t get a price');
  await press('Try again');
  await screen.findByTestId('ReviewTotal');

  await sandbox.control('expireQuotes');
  await sandbox.fault({ route: QUOTE, errors: [{ type: 'Unavailable' }], times: 1 });
  await press('Get a new price');
  await screen.findByText('We couldn’t get a new price. Try again.');
  // With an expired price, the button that fetches a new one stands in place of the submit button,
  // also after that fetch has failed.
  expect(screen.queryByTestId('SubmitOrder')).toBeNull();
  await press('Get a new price');
  await tapTwice();
  await finishedTrade();
  expect(await ledger()).toHaveLength(1);
});

// The order is sent repeatedly: without a code, with a wrong one, with the right one, and once
// more after the warning is accepted. Just one transaction may come of it.
test('an order goes through after the second factor and the suitability warning', async () => {
  await sandbox.situations({ 'demo@vorlan.test': ['tradeSecondFactor', 'suitabilityLimit'] });
  await open();
  await tapTwice();
  const type = async (value: string) =>
    fireEvent.change(await screen.findByLabelText('Code'), { target: { value } });
  await type('000000');
  await tapTwice();
  await screen.findByText('That code isn’t right. Try again.');
  await type('123456');
  await tapTwice();
  await press('Continue anyway');
  await tapTwice();
  await finishedTrade();
  expect(await ledger()).toHaveLength(1);
});

test('a trading code that has expired is not called wrong', async () => {
  await sandbox.control('addSecondFactor', { email: 'demo@vorlan.test', slot: 'trade' });
  const authenticator = new TOTP({ secret: DEMO_AUTHENTICATOR_SECRET });
  // A code from 120 seconds ago. At the library's default period of 30 seconds that is four codes
  // back, so it was right once and is now out of date.
  const value = authenticator.generate({ timestamp: Date.now() - 120_000 });
  await open();
  await tapTwice();
  fireEvent.change(await screen.findByLabelText('Code'), { target: { value } });
  await tapTwice();
  await screen.findByText('That code has expired. Enter the one that shows now.');
});

test('an order that hangs keeps its figures though its balance is gone, and ends as one', async () => {
  await sandbox.situations({ 'demo@vorlan.test': ['ordersHang'] });
  const store = await open();
  await tapTwice();
  await screen.findByText('Waiting for the result of your order…');
  // Points the payment method at a balance that doesn't exist while the order is under way. The
  // total must stay at $100.00, the figure that was sent.
  act(() => void store.dispatch(setPtlPaymentMethod({ type: 'balance', id: 'GONE' })));
  expect(screen.getByTestId('ReviewTotal').textContent).toBe('$100.00');
  // Lifting the situation lets the hanging order end. No further tap follows, so the app has to
  // find the result by itself.
  await sandbox.situations({ 'demo@vorlan.test': [] });
  await sandbox.advanceClock(1000);
  await finishedTrade();
  expect(await ledger()).toHaveLength(1);
});

const TARGET = { amount: 0.1, quoteName: 'USD', priceCondition: 'lte' } as const;

// The market is closed for all three rows. The first two bring a schedule of their own and keep
// their type; the token's order has none and becomes `queued`.
test.each<[string, Order, object]>([
  ['recurring', { recurringInterval: 'week', method: CARD }, { loseAnswer: true }],
  ['custom', { customSchedule: { targetPrice: TARGET } }, {}],
  ['queued', { receiveAsset: TOKEN }, { delayMs: 200 }],
])('a %s order is saved once', async (type, order, fault) => {
  const count = async () => selectResult(await getScheduledActions()).actions.length;
  await sandbox.control('stockMarket', { state: 'closed' });
  await open(order);
  // Counted before the order and compared as a difference, so actions that the customer already
  // has don't matter. A lost answer must still add exactly one.
  const before = await count();
  await sandbox.fault({ route: SCHEDULE, ...fault });
  await screen.findByTestId('ReviewTotal');
  await tapTwice();
  expect(await finishedTrade()).toMatchObject({ orderType: { type } });
  expect(await count()).toBe(before + 1);
  expect(await sandbox.calls(EXECUTE)).toBe(0);
});
