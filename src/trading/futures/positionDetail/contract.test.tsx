/*
 * Runs the pages of a contract, its limits sheet, its order entry and the page of its asset
 * against a sandbox backend. A test signs in through visit, opens a route, presses buttons by
 * their names with take and then reads the text on the screen. Some situations are set up in the
 * backend and others directly in the client's stores. Whether that happens before or after visit
 * matters, because visit starts the session and loads the tickers.
 */
import { getFuturesOpenOrders } from '@frontend/futures-handlers';
import { futuresTickersStore$, instrumentsStore$ } from '@frontend/monorepo-websocket-legacy';
import { act, screen, waitFor } from '@testing-library/react';
import { findButton, shownText, shows, take } from '../../../../testing/money/steps';
import { renderRoute } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';
import { loadAssets } from '../../../base/appLoading/appLoadingSlice';
import { openRoute } from '../../../base/navigation/openRoute';
import { setBalancesVisible } from '../../../base/preferences/preferencesSlice';
import { hasFuturesSessionEnded$, setFuturesError } from '../../../markets/futures';
import { futuresAuthService } from '../auth/futuresAuthService';
import { loadFuturesTickers } from '../instruments/loadFuturesInstruments';
import { futuresOrders } from '../orders/futuresOrders';

const backend = runSandbox();
beforeEach(async () => {
  await backend.reset();
});

const BITCOIN = { ticker: 'PF_XBTUSD' };
const TRADER = 'trader@vorlan.test';

/**
 * Starts the app on an unrelated page, so that each test opens the one it is about by itself.
 * Returns the store for tests that change a preference later on.
 */
async function visit(customer = TRADER) {
  const { store } = await renderRoute('Documents', { customer });
  act(() => void store.dispatch(setBalancesVisible(true)));
  act(() => void store.dispatch(loadAssets()));
  // Both steps are finished before visit returns, the session first, so a test can open a contract
  // right away.
  await act(async () => {
    await futuresAuthService.initialize();
    await loadFuturesTickers();
  });
  return store;
}

// The first of the file, since what has been read of the limits stays.
test('limits that can’t be read any more are not told as missing', async () => {
  await visit();
  // Has to follow visit, which signs in, and precede the opening of the page, which should find
  // the session already lost.
  act(() => {
    futuresAuthService.isSignedIn.set(false);
    setFuturesError('session', 'Session:Session expired');
  });
  act(() => void openRoute('FuturesPositionSheet', BITCOIN));
  const limits = await screen.findByTestId('FuturesPositionLimits');
  expect(limits.textContent).toMatch(/Try again/);
  expect(limits.textContent).not.toMatch(/None/);
  // As the trader is signed out, this retry starts a session instead of only reading the orders
  // again.
  await take(['Try again'], backend);
  // The lookahead rejects a "Stop-loss" with the retry button's text right behind it, so a section
  // that still fails doesn't count.
  await shows(/Stop-loss(?!Try again).*Take-profit/);
});

test('a position has the limits that were just saved, though the venue’s copies lag', async () => {
  await visit();
  act(() => void openRoute('FuturesPositionSheet', BITCOIN));
  const limits = await screen.findByTestId('FuturesPositionLimits');
  // The take-profit must have a price at first, or its None at the end would prove nothing.
  await waitFor(() => expect(limits.textContent).toMatch(/Take-profit\$/));
  await take(['Edit limits', 'None'], backend);
  // Keeps the orders as they are before saving and has the backend give that same answer once
  // more. The next reading after Save thus still contains the removed take-profit, and the page
  // has to say None in spite of it.
  const { data: body } = await getFuturesOpenOrders();
  await backend.fault({ route: 'GET /derivatives/api/v4/open-orders', body, times: 1 });
  await take(['Save'], backend);
  await waitFor(() => expect(limits.textContent).toMatch(/Take-profitNone/));
});

test('who closes a position isn’t told that it has ended', async () => {
  await visit();
  act(() => void openRoute('FuturesPositionSheet', BITCOIN));
  await take(['Close position', 'ConfirmClosePosition'], backend);
  await shows(/Your BTC position is closed/);
  // Waits until the page offers a new position, so that the check below sees it after the closing
  // and not in the midst of it.
  await findButton('Long');
  expect(shownText()).not.toContain('Your position has ended');
});

test('a paused contract leaves the pages of the others alone', async () => {
  await backend.control('pauseFuturesContract', { symbol: 'PF_ETHUSD' });
  await visit();
  const ether = instrumentsStore$.instruments.peek().find(({ base }) => base === 'ETH');
  // Puts the paused contract into the order form while the page of another one opens. A page that
  // took its status from the form would now show the wrong notice.
  if (ether) act(() => futuresOrders.actions.selectInstrument(ether, 10));
  act(() => void openRoute('FuturesPositionSheet', BITCOIN));
  await findButton('Add');
  expect(shownText()).not.toContain('Trading is paused');
  // The counterpart: on the paused contract's own page the notice does appear, so its absence
  // above means something.
  act(() => void openRoute('FuturesPositionSheet', { ticker: 'PF_ETHUSD' }));
  await shows(/Trading is paused/);
});

test('a market that doesn’t tell the change of its day has only a price', async () => {
  await backend.answerSparsely();
  // Emptied before visit loads them anew, so that no ticker from an earlier test still holds the
  // change that the sparse answers leave out.
  futuresTickersStore$.set({ staticTickers: {}, tickers: {} });
  await visit();
  act(() => void openRoute('FuturesPositionSheet', BITCOIN));
  // Waits for a real price, because until then the header shows the line of the day with a
  // skeleton.
  await waitFor(() => expect(screen.getByTestId('FuturesPrice').textContent).toMatch(/\$\d/));
  expect(shownText()).not.toContain('past 24 hours');
});

test('a trader whose session is lost may connect again, and is offered no new account', async () => {
  // Set before visit, so that its attempt to start a session already meets the lost one.
  await backend.situations({ [TRADER]: ['futuresSessionEnded'] });
  await visit();
  expect(hasFuturesSessionEnded$.get()).toBe(true);
  const bitcoin = { assetName: 'BTC', assetClass: 'currency' };
  act(() => void openRoute('Asset', bitcoin as never));
  await findButton('Connect again');
  expect(shownText()).not.toContain('Where does Bitcoin go next?');
  // Lifted before the press, or connecting again would meet the same situation.
  await backend.situations({ [TRADER]: [] });
  await take(['Connect again'], backend);
  await screen.findByTestId('FuturesPositionCard');
});

test('hidden balances stay hidden on a contract and on the page of its asset', async () => {
  const store = await visit();
  // Comes after visit, which makes the balances visible.
  act(() => void store.dispatch(setBalancesVisible(false)));
  act(() => void openRoute('FuturesPositionSheet', BITCOIN));
  await screen.findByTestId('FuturesPositionFacts');
  // Only the amounts turn into dots; the leverage and the currency sign stay readable.
  expect(shownText()).toMatch(/Position size5×\$•+/);
  expect(shownText()).toMatch(/Stake\$•+/);
  expect(screen.getByTestId('FuturesPnl').textContent).not.toMatch(/\$\d/);
  await take(['Edit limits'], backend);
  expect((await screen.findByTestId('Limit-STOP_LOSS')).textContent).toMatch(/^Stop-loss.?\$•/);
  act(() => void openRoute('Asset', { assetName: 'BTC', assetClass: 'currency' } as never));
  const card = await screen.findByTestId('FuturesPositionCard');
  expect(card.textContent).not.toMatch(/[-+]\$\d/);
});

test('“Max” and “Use max” enter what the market takes, and say so', async () => {
  await visit('demo@vorlan.test');
  act(() => void openRoute('FuturesOrderEntry', BITCOIN));
  await take(['SelectedLeverage', 'Leverage-50'], backend);
  await shows(/You can put in up to \$5,000\.00\. Use max/);
  // Both buttons must enter the same stake. Each round ends by setting the amount to 0, so the
  // second can't succeed on what the first has left behind.
  for (const press of ['Use max', 'Max']) {
    await take([press], backend);
    expect(futuresOrders.store.activeForm.initialMargin.peek()).toBe('5000');
    await waitFor(() => expect(futuresOrders.canSubmitOrder$.peek()).toBe(true));
    act(() => futuresOrders.actions.enterAmount('0'));
  }
});
