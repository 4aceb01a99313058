/*
 * Runs the history against the sandbox and judges it by what the customer sees: rows, messages,
 * alerts and receipts. Most cases pick a customer by e-mail, render a route, and use
 * `sandbox.fault` to make the list's requests fail or lag. The last test watches the query cache
 * directly, through a small component around `useTransactionPages`. Because the app's
 * `queryClient` is shared with the code under test, the tests can refetch or invalidate its
 * queries from outside.
 */
import { Button } from '@frontend/design-system-ui-kit-mobile';
import { logout, signedOutSelector } from '@frontend/monorepo-auth-native-legacy';
import { getPortfolioTransactionsV2CacheKeys } from '@frontend/portfolio-sdk';
import {
  executePtlQuote,
  getPortfolioTransactionsV2,
  newPtlQuote,
  operationKeyPrefix,
  selectResult,
} from '@frontend/zweb-internal-handlers';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { renderApp, renderRoute } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';
import { signIn } from '../../../testing/signIn';
import { setIsSwitchingAccount } from '../../base/preferences/preferencesSlice';
import { queryClient } from '../../base/queryClient';
import { useTransactionPages } from './list/useTransactionPages';
import { TransactionsHistoryScreen } from './TransactionsHistoryScreen';

const sandbox = runSandbox();

// Keeps a fault or a moved clock from reaching the next test.
afterEach(() => sandbox.reset());

const LIST = 'GET /portfolio/transactions';
const CREDIT_LINE = 'No history for credit-line accounts';

test.each([
  ['empty', undefined, 'No transactions yet'],
  ['demo', { assetName: 'DOT', assetClass: 'currency' }, 'No DOT transactions yet'],
  ['credit', undefined, CREDIT_LINE],
])('%s is told why there are no rows', async (name, params, message) => {
  await renderRoute('TransactionsHistory', { customer: `${name}@vorlan.test`, params });
  await screen.findByText(message);
  // There is nothing to filter, so the filter bar is absent. For the credit line, no alert also
  // means that its refusal is explained and not reported as an error.
  expect(screen.queryByText('Type')).toBeNull();
  expect(screen.queryByTestId('Alert')).toBeNull();
});

test('an asset’s page says too why a credit line has no history', async () => {
  const params = { assetName: 'BTC', assetClass: 'currency' };
  await renderRoute('Asset', { customer: 'credit@vorlan.test', params });
  fireEvent.click(await screen.findByText('Activity'));
  await screen.findByText(CREDIT_LINE);
});

test('a history that opens on stock transfers can show all the rest', async () => {
  const params = { categories: ['equity_acats'] };
  await renderRoute('TransactionsHistory', { customer: 'demo@vorlan.test', params });
  // The opening filter hides the deposit of $500.00, which appears only once the filter is gone.
  fireEvent.click(await screen.findByText('Clear filters'));
  await screen.findByText('+$500.00');
  expect(screen.getByText('Type')).toBeTruthy();
});

test('a failure is not called an empty history, and interrupts only once', async () => {
  await sandbox.fault({ route: LIST, status: 400 });
  await renderRoute('TransactionsHistory', { customer: 'demo@vorlan.test' });
  await screen.findByTestId('Alert');
  expect(screen.queryByText('No transactions yet')).toBeNull();
  // Counted once the alert is up, so the requests that led to it are included and only the new
  // attempt can raise the number.
  const calls = await sandbox.calls(LIST);
  fireEvent.click(within(screen.getByTestId('Alert')).getByText('Try again'));
  await waitFor(async () => expect(await sandbox.calls(LIST)).toBeGreaterThan(calls));
  await screen.findByTestId('FailureMessage');
  // An absence cannot be waited for, so this leaves time for a second alert to show before the
  // check.
  await act(() => new Promise((resolve) => setTimeout(resolve, 200)));
  expect(screen.queryByTestId('Alert')).toBeNull();
});

test('nobody has to answer for a failure that is over', async () => {
  await sandbox.fault({ route: LIST, status: 503 });
  await renderRoute('TransactionsHistory', { customer: 'demo@vorlan.test' });
  await screen.findByTestId('Alert');
  // Nobody presses "Try again" here: the list has to recover by itself, and take its alert away.
  await sandbox.endFaults();
  await screen.findByText('+$500.00');
  await waitFor(() => expect(screen.queryByTestId('Alert')).toBeNull());
});

test('a refresh that is refused once is no news, also by a slow clock', async () => {
  // Moves the sandbox 11 minutes ahead before anything loads, so the device's clock is behind it.
  await sandbox.advanceClock(11 * 60_000);
  await renderRoute('TransactionsHistory', { customer: 'demo@vorlan.test' });
  await screen.findByText('+$500.00');
  // Only one request is refused, so a repeat of it succeeds.
  await sandbox.fault({ route: LIST, status: 429, times: 1 });
  const queryKey = operationKeyPrefix(getPortfolioTransactionsV2CacheKeys());
  // `active` limits this to queries that a mounted component is using.
  await act(() => queryClient.refetchQueries({ queryKey, type: 'active' }));
  await act(() => new Promise((resolve) => setTimeout(resolve, 200)));
  expect(screen.queryByTestId('Alert')).toBeNull();
  expect(screen.queryByTestId('FailureMessage')).toBeNull();
});

/**
 * Spends 100 USD on a stock and returns the quote's ID, not the transaction's. The history has to
 * find the transaction by it.
 */
async function buyShares(): Promise<string> {
  const payload = {
    spend_asset: { asset: 'USD', class: 'currency' },
    receive_asset: { asset: 'ALDV', class: 'equity' },
    amount: '100',
    amount_asset: 'spend',
    funding_type: 'balance',
  } as const;
  const { quote_id: quoteId } = selectResult(await newPtlQuote({ payload }));
  await executePtlQuote({ path: { quoteId }, payload: { funding_type: 'balance' } });
  return quoteId;
}

async function readOldDeposit(): Promise<string> {
  // 183 days of 86,400,000 ms each, so what is found is at least about half a year old.
  const halfAYearAgo = new Date(Date.now() - 183 * 86_400_000);
  const query = { types: ['deposit'], until_time: halfAYearAgo.toISOString() };
  const { transactions } = selectResult(await getPortfolioTransactionsV2({ query }));
  return transactions[0]?.ref_id ?? '';
}

test.each([
  ['the quote of a stock’s order', buyShares, undefined],
  ['a transaction of long ago', readOldDeposit, undefined],
  ['a transaction, while the list fails', readOldDeposit, { route: LIST, status: 400 }],
])('the history opens at %s', async (_what, findId, fault) => {
  // `findId` makes requests of its own before anything is rendered, so it needs a session first.
  await signIn();
  const openTransactionRefId = await findId();
  // Has to follow `findId`: `readOldDeposit` asks for the same list and would run into the fault
  // itself.
  if (fault) await sandbox.fault(fault);
  const params = { openTransactionRefId };
  await renderRoute('TransactionsHistory', { customer: 'demo@vorlan.test', params });
  await screen.findByTestId('ReceiptAmount');
});

test('a receipt that the history opened stays closed when the filters change', async () => {
  await signIn();
  const openTransactionRefId = await readOldDeposit();
  const params = { openTransactionRefId, categories: ['equity_acats'] };
  await renderRoute('TransactionsHistory', { customer: 'demo@vorlan.test', params });
  const receipt = await screen.findByTestId('TransactionReceiptScreen');
  // Searched within the receipt, because the history beneath it may have a "Back" of its own.
  fireEvent.click(within(receipt).getByLabelText('Back'));
  await waitFor(() => expect(screen.queryByTestId('ReceiptAmount')).toBeNull());
  // Changing the filters renders the history anew while it was opened with `openTransactionRefId`.
  // That must not bring the closed receipt back.
  fireEvent.click(await screen.findByText('Clear filters'));
  await screen.findByText('+$500.00');
  expect(screen.queryByTestId('TransactionReceiptScreen')).toBeNull();
});

test('neither a credit line nor a history outlasts a change of account', async () => {
  const { store } = await renderApp(TransactionsHistoryScreen, { customer: 'credit@vorlan.test' });
  // The flag is set before the logout, so that the app knows of the switch when the session ends.
  // Signing in waits until the logout is complete.
  const switchTo = async (email: string) => {
    act(() => {
      store.dispatch(setIsSwitchingAccount(true));
      store.dispatch(logout());
    });
    await waitFor(() => expect(signedOutSelector(store.getState())).toBe(true));
    await act(() => signIn(email));
  };
  await screen.findByText(CREDIT_LINE);
  await switchTo('demo@vorlan.test');
  await screen.findByText('+$500.00');

  // The delay keeps the new customer's list loading while the next check runs. Rows left over from
  // the previous account would show at that moment.
  await sandbox.fault({ route: LIST, delayMs: 300 });
  await switchTo('empty@vorlan.test');
  expect(screen.queryByText('+$500.00')).toBeNull();
  await screen.findByText('No transactions yet');
});

/**
 * Kept outside the component, so each render passes the same object.
 */
const filters = {
  assets: [],
  categories: [],
  transactionTypes: [],
  areas: [],
  dateOption: 'all',
} as const;

/**
 * Shows the number of loaded rows and loads the next page when pressed, without a list that would
 * need scrolling.
 */
function Pages() {
  const { rows, onEndReached } = useTransactionPages(filters, undefined);
  return <Button onPress={onEndReached} text={`${rows?.length} rows`} />;
}

test('a list that is left keeps one page, and is still due for its refresh', async () => {
  const { unmount } = await renderApp(Pages, { customer: 'demo@vorlan.test' });
  // Pages hold 20 rows, so one press leads to 40 and puts two pages in the cache.
  fireEvent.click(await screen.findByText('20 rows'));
  await screen.findByText('40 rows');
  const queryKey = operationKeyPrefix(getPortfolioTransactionsV2CacheKeys());
  // `none` marks the list as due without fetching it, so the mark is still there when the
  // component goes.
  await queryClient.invalidateQueries({ queryKey, refetchType: 'none' });
  unmount();
  const list = queryClient
    .getQueryCache()
    .findAll({ queryKey })
    .find((query) => query.queryKey.at(-1) === 'infinite');
  // The array must match in length, so exactly one page may remain. Writing data to a query
  // normally clears `isInvalidated`, so trimming the pages must preserve it.
  expect(list?.state).toMatchObject({ isInvalidated: true, data: { pages: [expect.anything()] } });
});
