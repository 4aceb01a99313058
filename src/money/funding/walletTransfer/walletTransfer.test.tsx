/*
 * Runs the transfer screen against a sandbox backend, from typed keys to moved balances. Faults
 * and situations set up what the backend answers, the app is rendered at a route, and the checks
 * read both the screen and the backend. Helpers that call the backend directly come after
 * `renderRoute` in each test. State lives in the shared `backend`, which is reset before each
 * test, so exact balances can be expected.
 */
import {
  createWalletTransfer,
  getPortfolioDetail,
  listWalletAccounts,
} from '@frontend/zweb-internal-handlers';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import Decimal from 'decimal.js';
import { renderRoute } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';
import { loadAssets } from '../../../base/appLoading';
import { openRoute } from '../../../base/navigation/openRoute';
import { queryClient } from '../../../base/queryClient';
import { allFiatAssetsSelector } from '../../../markets/markets';
import { unsettledWalletTransfer } from './useWalletTransfer';

const backend = runSandbox();

const customer = 'demo@vorlan.test';
const SUBMIT = 'POST /wallet-accounts/transfers';

beforeEach(() => backend.reset());

/**
 * Presses one after the other, waiting for each text to appear. The empty timeout within `act`
 * lets pending updates settle before the next press.
 */
async function press(...names: string[]) {
  for (const name of names) {
    fireEvent.click(await screen.findByText(name));
    await act(() => new Promise((resolve) => setTimeout(resolve)));
  }
}

/**
 * Relies on the order of the list: the first account is taken as main, the second as pay.
 */
async function accountIds() {
  const { accounts } = (await listWalletAccounts()).data.result;
  const [main = '', pay = ''] = accounts.map(({ account_id }) => account_id);
  return { main, pay };
}

async function dollarsOf(account_id: string) {
  const { assets } = (await getPortfolioDetail({ query: { account_id } })).data.result;
  return assets.find(({ asset }) => asset === 'USD')?.cash_balance ?? '0';
}

/**
 * The request id defaults to the amount, so two calls with the same amount share an id unless one
 * is given. `send` can be called repeatedly, and its changes replace fields of the body for that
 * call only.
 */
async function toBixo(amount: string, request_id = amount) {
  const { main, pay } = await accountIds();
  const body = { from_account_id: main, to_account_id: pay, asset: 'USD', amount, request_id };
  return {
    body,
    send: (changes = {}) => createWalletTransfer({ payload: { ...body, ...changes } }),
  };
}

// The form can be filled in and confirmed without verification. Only then does the refusal lead to
// the identity questions.
test('who has yet to verify their identity is led there', async () => {
  await backend.situations({ [customer]: ['unverified'] });
  await renderRoute('WalletTransfer', { customer });
  await screen.findByText(/ available$/);
  await press('2', '5', 'Review', 'Confirm transfer');
  await screen.findByText('Tell us about yourself');
});

// The first attempt is refused with a 400 and leaves $25 in the form. The second goes through, but
// its answer is lost, so the success can only be learnt by looking the transfer up.
test('a refusal keeps the form, and the retry moves the money once though its answer is lost', async () => {
  await renderRoute('WalletTransfer', { customer });
  await screen.findByText(/ available$/);
  const { main, pay } = await accountIds();
  const before = await dollarsOf(main);
  await backend.fault({ route: SUBMIT, status: 400, times: 1 });
  await press('2', '5', 'Review', 'Confirm transfer', 'Try again');
  expect(screen.getByTestId('WalletTransferAmount').textContent).toBe('$25');

  await backend.fault({ route: SUBMIT, loseAnswer: true });
  await press('Review');
  const confirm = await screen.findByText('Confirm transfer');
  fireEvent.click(confirm);
  fireEvent.click(confirm);
  await screen.findByText('You moved $25.00 to your Bixo account.');
  // One call for the refused attempt and one for the retry: the second click on confirm has added
  // none.
  expect(await backend.calls(SUBMIT)).toBe(2);
  expect(await dollarsOf(pay)).toBe('25');
  // Compared as decimals written out in full, since the balances are strings.
  expect(await dollarsOf(main)).toBe(Decimal.sub(before, 25).toFixed());
}, 60_000);

test('what secures a loan stays, and the form says so', async () => {
  await backend.situations({ 'borrower@vorlan.test': ['marginCall'] });
  await renderRoute('WalletTransfer', { customer: 'borrower@vorlan.test' });
  await screen.findByText('The rest secures your loans.');
  // The backend refuses such an amount as well, so the limit doesn't rest on the form alone.
  await expect((await toBixo('900')).send()).rejects.toThrow();
});

// With the summary failing, nothing is offered, and no reason is given that might be the wrong
// one.
test('while loans can’t be read, nothing that may secure one is called on hold', async () => {
  await backend.situations({ 'borrower@vorlan.test': ['marginCall'] });
  await backend.fault({ route: 'GET /portfolio/summary', status: 500 });
  await renderRoute('WalletTransfer', { customer: 'borrower@vorlan.test' });
  await screen.findByText('$0.00 available');
  expect(screen.queryByText(/^The rest/)).toBeNull();
});

test('all that a loan leaves free can go, though prices have fallen a little by then', async () => {
  // A step of 86,400,000 ms is one day, so prices move during the test only where it moves them.
  await backend.control('slowPrices', { stepMs: 86_400_000 });
  await backend.control('movePrice', { asset: 'BTC', to: '1' });
  await backend.control('movePrice', { asset: 'ETH', to: '1800' });
  const { store } = await renderRoute('WalletTransfer', { customer: 'borrower@vorlan.test' });
  act(() => void store.dispatch(loadAssets()));
  await waitFor(() => expect(allFiatAssetsSelector(store.getState())).not.toHaveLength(0));
  await screen.findByText('The rest secures your loans.');
  await press('Max');
  // The amount was taken at a price of 1800 and is sent at 1799. `takeAll` makes no 1% cut here,
  // since the keeper isn't `ON_HOLD`.
  await backend.control('movePrice', { asset: 'ETH', to: '1799' });
  await press('Review', 'Confirm transfer');
  await screen.findByText('Transfer complete');
});

test('money on hold stays, and the form says so', async () => {
  await backend.situations({ [customer]: ['withdrawalHolds'] });
  await renderRoute('WalletTransfer', { customer });
  await screen.findByText('The rest is on hold.');
  screen.getByText('$0.00 available');
});

test('what may not be withdrawn today can still be transferred', async () => {
  const result = { limit: { limit: '100', balance: '13000' }, daily: '100' };
  await backend.fault({ route: 'GET /withdrawals/limits', body: { result, errors: [] } });
  await renderRoute('WalletTransfer', { customer });
  await screen.findByText(/ available$/);
  // Waits for the limits to arrive, as the checks below would also pass before they are known.
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  // Asks for at least four digits before the point, so a figure held down to the daily 100 would
  // fail.
  screen.getByText(/^\$\d+,\d{3}\.\d\d available$/);
  expect(screen.queryByText('The rest is on hold.')).toBeNull();
});

// 99% of 1000.55 is 990.5445, shown as $990.54. For bitcoin, 99% of 0.01 is 0.0099, which must not
// be cut to two places, or nothing would be left.
test('“Max” beside a hold leaves room for prices that fall', async () => {
  const result = { limit: { limit: '1000.55', balance: '13000' } };
  await backend.fault({ route: 'GET /withdrawals/limits', body: { result, errors: [] } });
  await renderRoute('WalletTransfer', { customer });
  await screen.findByText('The rest is on hold.');
  await press('Max');
  expect(screen.getByTestId('WalletTransferAmount').textContent).toBe('$990.54');
  result.limit = { limit: '0.01', balance: '0.27' };
  await backend.endFaults();
  await backend.fault({ route: 'GET /withdrawals/limits', body: { result, errors: [] } });
  await press('USD');
  await press('Bitcoin');
  // Waiting for the new limit matters: pressing “Max” sooner would take an amount from the old
  // one.
  await screen.findByText(/^0\.01\sBTC available/);
  await press('Max');
  expect(screen.getByTestId('WalletTransferAmount').textContent).toMatch(/0\.0099/);
});

// Sends past the form and stores the id by hand, which leaves things as if the app had been closed
// before the outcome was seen. Once told of, the id must be gone, or the same transfer would be
// reported again.
test('a transfer that was left open is told of before another can be sent', async () => {
  await renderRoute('Documents', { customer });
  await (await toBixo('7', 'earlier')).send();
  unsettledWalletTransfer.set('earlier');
  act(() => void openRoute('WalletTransfer'));
  await screen.findByText('Your last transfer went through');
  expect(unsettledWalletTransfer.get()).toBeNull();
});

test('the backend takes a request once, and refuses what cannot move', async () => {
  await renderRoute('Documents', { customer });
  const { body, send } = await toBixo('7');
  // All of these carry the same request id as the good transfer below, so a refusal must not use
  // the id up. The last one fails because the pay account has nothing to send back yet.
  for (const changes of [
    { amount: '0' },
    { amount: '-1' },
    { amount: '99999999' },
    { asset: 'AAPL' },
    { to_account_id: body.from_account_id },
    { to_account_id: 'somebody else' },
    { from_account_id: body.to_account_id, to_account_id: body.from_account_id },
  ]) {
    await expect(send(changes)).rejects.toThrow();
  }
  await send();
  // The same id again is accepted without an error, yet 7 dollars arrive and not 14.
  await send();
  expect(await dollarsOf(body.to_account_id)).toBe('7');
});
