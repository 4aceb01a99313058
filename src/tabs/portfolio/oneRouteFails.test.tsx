import { fireEvent, screen, waitFor } from '@testing-library/react';
import { renderApp } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';
import { getCurrentRoute } from '../../base/navigation/navigationRef';
import { usePortfolioBalances } from '../../markets/balances';
import { useFuturesGap } from '../../markets/futures';
import { NothingOwned } from './cards/NothingOwned';
import { PortfolioSummary } from './PortfolioSummary';
import { usePortfolioHistoricalBalancesChartData } from './performance/usePortfolioHistoricalBalancesChartData';
import { OrdersQuickAccess } from './quickAccess/PortfolioQuickAccessGrid';

const sandbox = runSandbox();
const customer = 'demo@vorlan.test';
const Summary = () => <PortfolioSummary balancesHidden={false} quoteAsset="USD" />;

test('what the holdings have brought in is told without the profile', async () => {
  await sandbox.fault({ route: 'GET /account/profile', status: 503 });
  await renderApp(Summary, { customer });
  await screen.findByText(/^\+\$[\d,.]+$/);
  await sandbox.endFaults();
});

const seen = jest.fn();

function Probe() {
  const { balance, chartData } = usePortfolioHistoricalBalancesChartData('1W');
  const end = chartData?.at(-1)?.value;
  seen({ gap: useFuturesGap(), total: usePortfolioBalances().balance, balance, end });
  return null;
}

test('futures that can’t be loaded are no loss of the week', async () => {
  await sandbox.situations({ 'trader@vorlan.test': ['futuresSessionEnded'] });
  await renderApp(Probe, { customer: 'trader@vorlan.test' });
  await waitFor(() => {
    const { gap, total, balance, end } = seen.mock.lastCall[0];
    expect(gap).toBe('failed');
    expect(balance - total).toBeGreaterThan(200);
    expect(end).toBe(Number(balance));
  });
});

test('orders that can’t be loaded are not taken for none', async () => {
  await sandbox.fault({ route: 'GET /scheduled-actions', status: 400 });
  await renderApp(OrdersQuickAccess, { customer, routes: { ScheduledOrders: () => null } });
  fireEvent.click(await screen.findByText('Orders'));
  await waitFor(() => expect(getCurrentRoute()).toBe('ScheduledOrders'));
});

test('who has emptied the account is no newcomer, also where that can’t be learnt', async () => {
  await sandbox.fault({ route: 'GET /account/balance', status: 400 });
  await renderApp(NothingOwned, { customer: 'former@vorlan.test' });
  await screen.findByText('Cash');
  expect(screen.queryByText('Your portfolio starts here')).toBeNull();
});
