/*
 * Checks against a sandbox what becomes of orders when requests, answers or quotes go missing:
 * instant, scheduled, queued stock and bulk ones. A typical test signs in, renders the real hooks,
 * sets a fault on one route and then compares the reported outcome with what the sandbox holds.
 * Tests of market hours and payment methods close the list.
 */
import '../../../testing/actionLog';
import {
  flows,
  type PaymentData,
  unsettledQuote,
  useCancelQueuedEquityOrder,
  useCancelScheduledOrder,
  useEquityMarketStatus,
  usePaymentMethods,
  useQueuedEquityOrders,
  useSaveScheduledOrder,
  useScheduledActions,
} from '@frontend/cts-core';
import {
  getPortfolioTransactionsV2,
  type QuoteAsset,
  selectResult,
} from '@frontend/zweb-internal-handlers';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import { runStore } from '../../../testing/runStore';

const EXECUTE = 'POST /instant/quote/{quoteId}';
const STATUS = 'GET /instant/quote/{quoteId}';
const CANCEL = 'DELETE /trades/orders/{id}';
/**
 * The price order that the sandbox customer starts with, so a list of one is the starting point
 * for the tests below.
 */
const PRICE_TARGET_ID = 'SA-00003';
const ORDER = {
  spend_asset: { asset: 'USD', class: 'currency' },
  receive_asset: { asset: 'ADA', class: 'currency' },
  amount: '100',
  amount_asset: 'spend',
} as const;

const app = runStore();
const { sandbox } = app;

beforeEach(() => app.signIn());

/**
 * A new query client by default keeps cached answers from passing between renders; a test that
 * wants a shared cache hands in its own.
 */
function render<Result>(hook: () => Result, client = new QueryClient()) {
  return renderHook(hook, {
    wrapper: ({ children }) => (
      <QueryClientProvider client={client}>{children}</QueryClientProvider>
    ),
  });
}

/**
 * Brings an instant order to an open quote, then returns two helpers: confirm taps twice, ends
 * waits for an outcome.
 */
async function review(funding_type = 'balance', receive_asset: QuoteAsset = ORDER.receive_asset) {
  const { useInstantOrderExecution } = flows.instant.instantOrderExecution;
  const view = render(() => useInstantOrderExecution({ ...ORDER, funding_type, receive_asset }));
  await waitFor(() => expect(view.result.current.quote.quoteStatus).toBe('QuoteOpen'));
  const confirm = (payment?: PaymentData) =>
    act(() => {
      // Both calls are made in one act on the same rendered result, before the hook can render as
      // busy, as in a real double tap.
      void view.result.current.execute.submit(payment);
      void view.result.current.execute.submit(payment);
    });
  // Left out, error is still compared as undefined, so waiting for success also checks that no
  // error is set.
  const ends = (status: string, error?: object) =>
    waitFor(() => expect(view.result.current.execute).toMatchObject({ state: { status }, error }));
  return { ...view, confirm, ends };
}

/**
 * Moves the sandbox's clock on by a second before it looks, so that an order still being settled
 * can be counted. It counts successful transactions in ORDER's asset, whatever the test itself
 * bought.
 */
async function countOrders() {
  await sandbox.advanceClock(1000);
  const query = { assets: [ORDER.receive_asset], statuses: ['successful'] };
  return selectResult(await getPortfolioTransactionsV2({ query })).transactions.length;
}

const NOTHING_PAID = { name: 'UnknownQuoteCancellationError' };

// A lost answer differs from a dropped request: in the first the order was made and must be
// reported as a success, in the second nothing was bought.
test.each([
  [{}, 'succeeded', undefined],
  [{ loseAnswer: true }, 'succeeded', undefined],
  [{ drop: true }, 'failed', NOTHING_PAID],
  [{ status: 500 }, 'failed', NOTHING_PAID],
  [{ errors: [{ type: 'User Locked' }] }, 'failed', { name: 'UserLockedError' }],
  [
    { status: 409, errors: [{ type: 'Insufficient funds' }] },
    'failed',
    { name: 'InsufficientFundsError' },
  ],
])('a double tap with %j is sent once and has %s', async (fault, status, error) => {
  const { confirm, ends } = await review();
  await sandbox.fault({ route: EXECUTE, ...fault });
  confirm();
  await ends(status, error);
  // One request in each row, even after a fault: the outcome must be found out without sending the
  // order again.
  expect([await sandbox.calls(EXECUTE), await countOrders()]).toEqual([1, error ? 0 : 1]);
});

test('after a restart, a request that is still on its way can no longer buy', async () => {
  const before = await review();
  await sandbox.fault({ route: EXECUTE, delayMs: 1000 });
  before.confirm();
  // A second render with its own client stands in for the restarted app, while the first one still
  // waits for its delayed request.
  const { result } = render(flows.instant.executeQuote.useExecuteQuote);
  expect(await act(() => result.current.resume())).toMatchObject({ status: 'failed' });
  await before.ends('failed', { name: 'QuoteCancelledError' });
  // The stored quote must be gone as well, or the next start would try to resume it.
  expect([await countOrders(), unsettledQuote.get()]).toEqual([0, null]);
});

test('an expired quote stays until the customer asks for a new one', async () => {
  const { result, confirm, ends } = await review();
  const expired = result.current.quote.data;
  await sandbox.control('expireQuotes');
  confirm();
  await ends('failed', { name: 'QuoteExpiredError', isDeposit: false });
  // The old figures stay in place next to the expired flag; they aren't replaced by a new quote
  // unasked.
  await waitFor(() =>
    expect(result.current.quote).toMatchObject({ isExpired: true, data: expired }),
  );
  await act(() => result.current.quote.refetch());
  // Asking for a new quote also clears the failed execution, so the customer can confirm again.
  await ends('idle');
  expect(result.current.quote.isExpired).toBe(false);
});

// In the last row the page gets neither approval nor refusal and the customer closes it, which
// must count as cancelled.
test.each([
  ['approve', 'succeeded', undefined],
  ['refuse', 'failed', { name: 'WorldPayError', isCancelled: false }],
  ['', 'failed', { name: 'WorldPayError', isCancelled: true }],
])('after "%s" on the issuer’s page the order has %s, for good', async (answer, status, error) => {
  const { result, confirm, ends } = await review('creditCard');
  confirm({ funding_type: 'creditCard', card_id: 'card-demo-3ds' });
  await waitFor(() => expect(result.current.execute.challenge).toBeDefined());
  const page = /"http:..[^/]+(.+?)"/.exec(result.current.execute.challenge?.html ?? '')?.[1];
  await fetch(`http://localhost${page}?answer=${answer}`);
  if (!answer) act(() => result.current.execute.endChallenge());
  await ends(status, error);
  // An approval that comes after the end must change nothing: a failed order stays at 0, and a
  // successful one doesn't become 2.
  await fetch(`http://localhost${page}?answer=approve`);
  expect(await countOrders()).toBe(error ? 0 : 1);
});

test('the issuer’s page stays where the status tells only that the order waits for it', async () => {
  const { result, confirm } = await review('creditCard');
  // This status names the wait but carries no page, so a hook that took the page from the latest
  // status would lose it.
  const body = { error: [], result: { status: 'AwaitingAuthentication' } };
  await sandbox.fault({ route: STATUS, body });
  const before = await sandbox.calls(STATUS);
  confirm({ funding_type: 'creditCard', card_id: 'card-demo-3ds' });
  // More than before + 1 means at least two further polls: from 3 calls, it waits for 5.
  await waitFor(async () => expect(await sandbox.calls(STATUS)).toBeGreaterThan(before + 1));
  expect(result.current.execute.challenge).toBeDefined();
});

const NOT_KNOWN_YET = { error: [], result: {} };

// The list starts with one order, so 2 means that the new one was made and 1 that it wasn't.
test.each([
  [{ loseAnswer: true }, 'succeeded', 2],
  [{ status: 502 }, 'failed', 1],
])('a scheduled order sent with %j has %s', async (fault, status, count) => {
  const route = 'GET /scheduled-actions/requests/{requestId}';
  // The first lookup of the request has nothing to tell yet, and later ones answer normally. An
  // empty result must therefore not be taken for a failure.
  await sandbox.fault({ route, body: NOT_KNOWN_YET, times: 1 });
  const { result } = render(() => ({
    save: useSaveScheduledOrder(),
    list: useScheduledActions({ orderType: 'price' }).scheduledSanitizedActions,
  }));
  await sandbox.fault({ route: 'POST /scheduled-actions', ...fault });
  const outcome = await act(() =>
    result.current.save.submit({
      action: { ...ORDER, type: 'buy' },
      trigger: { type: 'price', condition: 'lte', target_price: '0.1', quote_asset: 'USD' },
    }),
  );
  expect(outcome?.status).toBe(status);
  await waitFor(() => expect(result.current.list).toHaveLength(count));
});

test('a change whose answer is lost replaces the order, and makes no second one', async () => {
  const { result } = render(() => ({
    save: useSaveScheduledOrder(),
    list: useScheduledActions({ orderType: 'price' }).scheduledSanitizedActions,
  }));
  await sandbox.fault({ route: 'PUT /scheduled-actions/{id}', loseAnswer: true });
  await act(() =>
    result.current.save.submit({
      id: PRICE_TARGET_ID,
      action: { ...ORDER, receive_asset: { asset: 'ETH', class: 'currency' }, type: 'buy' },
      trigger: { type: 'price', condition: 'lte', target_price: '2000', quote_asset: 'USD' },
    }),
  );
  expect(result.current.save.state.status).toBe('succeeded');
  // An array is matched by length too, so this also proves that no second order exists. The amount
  // of 100 comes from ORDER and shows that the change arrived.
  await waitFor(() =>
    expect(result.current.list).toMatchObject([{ id: PRICE_TARGET_ID, amount: '100' }]),
  );
});

// With a lost answer the cancellation did happen, and with a dropped request it never arrived; the
// hook has to tell them apart.
test.each([
  [{ loseAnswer: true }, 'succeeded'],
  [{ drop: true }, 'failed'],
])('cancelling a scheduled order with %j has %s', async (fault, status) => {
  const { result } = render(useCancelScheduledOrder);
  await sandbox.fault({ route: 'DELETE /scheduled-actions/{id}', ...fault });
  expect(await act(() => result.current.submit(PRICE_TARGET_ID))).toMatchObject({ status });
});

test.each([
  ['at once', false],
  ['once a lost answer is known', true],
])('a scheduled order is gone %s, and stays so for who cancels it again', async (_, isLost) => {
  await sandbox.beUnkind();
  const { result } = render(() => ({
    cancel: useCancelScheduledOrder(),
    again: useCancelScheduledOrder(),
    list: useScheduledActions({ orderType: 'price' }).scheduledSanitizedActions,
  }));
  await waitFor(() => expect(result.current.list).toHaveLength(1));
  // Both are taken before the first cancellation, and the second comes from its own hook, so it
  // knows nothing of what the first one did.
  const { cancel, again } = result.current;
  const route = 'DELETE /scheduled-actions/{id}';
  if (isLost) await sandbox.fault({ route, loseAnswer: true, times: 1 });
  await act(() => cancel.submit(PRICE_TARGET_ID));
  // Checked without waiting: the order must already be off the list when submit resolves, not
  // after some later refetch.
  expect(result.current.list).toHaveLength(0);
  expect(await act(() => again.submit(PRICE_TARGET_ID))).toMatchObject({ status: 'succeeded' });
  expect(result.current.list).toHaveLength(0);
});

test.each([
  ['closed', 'succeeded'],
  ['open', 'failed'],
] as const)('with the market %s, a lost cancel of a stock order has %s', async (state, status) => {
  // The order is placed while the market is closed, so that it is queued and there is something to
  // cancel. The row's own state is set after that.
  await sandbox.control('stockMarket', { state: 'closed' });
  const buy = await review('balance', { asset: 'ALDV', class: 'equity' });
  buy.confirm();
  await buy.ends('succeeded');
  const { result } = render(() => ({
    cancel: useCancelQueuedEquityOrder(),
    again: useCancelQueuedEquityOrder(),
    id: useQueuedEquityOrders().data?.[0]?.transaction_id,
  }));
  await waitFor(() => expect(result.current.id).toBeDefined());
  await sandbox.control('stockMarket', { state });
  await sandbox.beUnkind();
  // Just the first cancel loses its answer. The second is answered normally and must come to the
  // same result as the first.
  await sandbox.fault({ route: CANCEL, loseAnswer: true, times: 1 });
  const { cancel, again, id = '' } = result.current;
  expect(await act(() => cancel.submit(id))).toMatchObject({ status });
  expect(await act(() => again.submit(id))).toMatchObject({ status });
});

test('a bulk quote that was executed is not shown to the next screen', async () => {
  // Shared by both renders, since the test is about what the first screen leaves in the cache.
  const client = new QueryClient();
  const order = { spend_assets: [{ asset: 'ETH', amount: '0.01' }], receive_asset: 'USD' };
  const open = () => render(() => flows.bulkSweeper.useBulkSweeper(order), client);
  const first = open();
  await waitFor(() => expect(first.result.current.quote.data).toBeDefined());
  const outcome = await act(() => first.result.current.execute.submit());
  expect(outcome?.status).toBe('succeeded');
  first.unmount();
  await sandbox.advanceClock(1000);
  // Read right after the first render, with no wait, so a quote left in the cache would show up
  // here.
  expect(open().result.current.quote.data).toBeUndefined();
});

// Just the listed fields are compared, and the empty object accepts a next opening of whatever
// hours.
test.each([
  ['open', { isMarketOpen: true, shouldUseAtClose: false, hasSessionsToday: true }],
  ['holiday', { marketStatus: 'closed', isMarketHoliday: true, nextOpenWindow: {} }],
] as const)('the market status follows the hours: %s', async (state, expected) => {
  await sandbox.control('stockMarket', { state });
  const { result } = render(useEquityMarketStatus);
  await waitFor(() => expect(result.current.data).toMatchObject(expected));
});

// The customer holds no JPY, yet the currency must be listed with a balance of 0 because values
// are displayed in it.
test('the ways to pay include an empty balance in the display currency', async () => {
  const { result } = render(() => usePaymentMethods({ displayAsset: 'JPY' }).data);
  await waitFor(() =>
    expect(result.current?.balance.get('JPY')).toMatchObject({ balance: '0', category: 'fiat' }),
  );
  expect(result.current?.creditCard.get('card-demo')).toMatchObject({ max: '5000', asset: 'USD' });
  expect(result.current?.achPlaid.get('bank-demo')).toMatchObject({
    item_id: 'item-demo',
    max: '10000',
  });
});

test('an instant bank payment is offered, and pays in place of the balance', async () => {
  // Replaces the customer signed in before the test with one who has a bank account for this kind
  // of payment.
  await app.signIn('dutch');
  const payment = { funding_type: 'ivy', account_id: 'bank-dutch' } as const;
  const methods = render(() => usePaymentMethods({ displayAsset: 'EUR' }).data);
  await waitFor(() =>
    expect(methods.result.current?.ivy.get(payment.account_id)).toMatchObject({ asset: 'EUR' }),
  );
  const { useInstantOrderExecution } = flows.instant.instantOrderExecution;
  const spend_asset = { asset: 'EUR', class: 'currency' } as const;
  // The funding type goes into the quote as well as the submit, so the price is asked for the same
  // way of paying that is then used.
  const { result } = render(() =>
    useInstantOrderExecution({ ...ORDER, spend_asset, funding_type: payment.funding_type }),
  );
  await waitFor(() => expect(result.current.quote.quoteStatus).toBe('QuoteOpen'));
  act(() => void result.current.execute.submit(payment));
  await sandbox.advanceClock(1000);
  await waitFor(() => expect(result.current.execute.state.status).toBe('succeeded'));
});
