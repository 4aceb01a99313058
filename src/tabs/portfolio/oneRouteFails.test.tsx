/*
 * Runs the app against the sandbox while one route fails, is slow or has lost its session, and
 * checks that the portfolio neither shows a wrong total nor waits for good. A Probe component
 * records what the hooks return at each render, and the tests read these records in order. Faults
 * are set before the render that should meet them and ended at the close of a test.
 */
import { setQuote } from '@frontend/app-core';
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { renderApp } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';
import { getCurrentRoute } from '../../base/navigation/navigationRef';
import { usePortfolioBalances } from '../../markets/balances';
import { futuresBalancesStore$, useFuturesGap } from '../../markets/futures';
import { NothingOwned } from './cards/NothingOwned';
import { PortfolioSummary } from './PortfolioSummary';
import { usePortfolioHistoricalBalancesChartData } from './performance/usePortfolioHistoricalBalancesChartData';
import { OrdersQuickAccess } from './quickAccess/PortfolioQuickAccessGrid';

const sandbox = runSandbox();
const customer = 'demo@vorlan.test';
const seen = jest.fn();
beforeEach(() => seen.mockClear());

function Probe() {
  const { balance, chartData } = usePortfolioHistoricalBalancesChartData('1W');
  // The last point of the chart, to be compared with the balance told beside it.
  const end = chartData?.at(-1)?.value;
  seen({ gap: useFuturesGap(), total: usePortfolioBalances().balance, balance, end });
  return null;
}

const trader = 'trader@vorlan.test';
/**
 * Totals in the order they were told; renders without one yet are skipped, so the first entry is
 * the first figure a customer would see.
 */
const listTotals = (): number[] =>
  seen.mock.calls.flatMap(([{ total }]) => (total === undefined ? [] : Number(total)));

/** Lost for the visitor and for the first customer. What was loaded once stays. */
let mockLosses = 2;
// Jest hoists this call above the imports and lets the factory use an outer variable only if its
// name begins with mock. A factory that throws leaves no module behind, so the next load runs it
// again: at 2 and 1 it throws, at 0 it returns the real module.
jest.mock('../../trading/futures/runFutures', () => {
  if (mockLosses-- > 0) throw new Error('The line has dropped');
  return jest.requireActual('../../trading/futures/runFutures');
});

test('a total is told once the futures are in it, though their code and venue come late', async () => {
  await sandbox.fault({ route: 'GET /session/futures', answerDelayMs: 2000 });
  const { store } = await renderApp(Probe, { customer: trader });
  await waitFor(() => expect(listTotals()).not.toEqual([]));
  const [first = 0] = listTotals();
  await waitFor(() => expect(futuresBalancesStore$.overview.peek()).toBeDefined());
  // Had the first total been told without the futures, it would differ from the latest one by what
  // they are worth.
  expect(Math.abs(first - Number(seen.mock.lastCall[0].total))).toBeLessThan(100);

  // Slow rates make the change of currency visible. The calls are cleared after the dispatch, so
  // the first total found next belongs to the new currency.
  await sandbox.fault({ route: 'GET /markets/assets/rates', answerDelayMs: 2000 });
  store.dispatch(setQuote('EUR'));
  seen.mockClear();
  await waitFor(() => expect(listTotals()).not.toEqual([]));
  // A precision of 2 accepts a difference below 0.005, so about 0.917 to 0.927. Dollars told as
  // euros would give about 1.
  expect(Number(listTotals()[0]) / first).toBeCloseTo(0.922, 2);
  await sandbox.endFaults();
});

const Summary = () => <PortfolioSummary balancesHidden={false} quoteAsset="USD" />;

test('what the holdings have brought in is told without the profile', async () => {
  await sandbox.fault({ route: 'GET /account/profile', status: 503 });
  await renderApp(Summary, { customer });
  // Matches a gain that stands alone in its text, such as +$1,234.50, with no percentage after it.
  await screen.findByText(/^\+\$[\d,.]+$/);
  await sandbox.endFaults();
});

test('a venue that doesn’t answer keeps back no total for long, and only that of its customers', async () => {
  // The device's clock is fast.
  await sandbox.advanceClock(-660_000);
  await sandbox.fault({ route: 'GET /derivatives/api/v4/instruments', delayMs: 20_000 });
  const { unmount } = await renderApp(Probe, { customer });
  await waitFor(() => expect(listTotals()).not.toEqual([]));
  // This customer has a total and no gap, although the venue is silent; the trader below gets a
  // total too, but with the gap marked as failed.
  expect(seen.mock.lastCall[0].gap).toBeUndefined();
  unmount();

  seen.mockClear();
  await renderApp(Probe, { customer: trader });
  await waitFor(() => expect(listTotals()).not.toEqual([]));
  expect(seen.mock.lastCall[0].gap).toBe('failed');
  await sandbox.endFaults();
});

// The list total lacks the futures, while the history still has them, so its balance is more than
// 200 higher. The chart must end in that balance, or the missing part would be drawn as a fall.
test('futures that can’t be loaded are no loss of the week', async () => {
  await sandbox.situations({ [trader]: ['futuresSessionEnded'] });
  await renderApp(Probe, { customer: trader });
  await waitFor(() => {
    const { gap, total, balance, end } = seen.mock.lastCall[0];
    expect(gap).toBe('failed');
    expect(balance - total).toBeGreaterThan(200);
    expect(end).toBe(Number(balance));
  });
});

test('orders that can’t be loaded are not taken for none', async () => {
  await sandbox.fault({ route: 'GET /scheduled-actions', status: 400 });
  // The added route draws nothing; it only gives the tap a place to go.
  await renderApp(OrdersQuickAccess, { customer, routes: { ScheduledOrders: () => null } });
  fireEvent.click(await screen.findByText('Orders'));
  await waitFor(() => expect(getCurrentRoute()).toBe('ScheduledOrders'));
});

test('who has emptied the account is no newcomer, also where that can’t be learnt', async () => {
  await sandbox.fault({ route: 'GET /account/balance', status: 400 });
  await renderApp(NothingOwned, { customer: 'former@vorlan.test' });
  await screen.findByText('Cash');
  // Only means something after the wait for Cash: before the first content is drawn, the text
  // would be absent in any case.
  expect(screen.queryByText('Your portfolio starts here')).toBeNull();
});
