import { fireEvent, screen, waitFor } from '@testing-library/react';
import { renderApp } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';
import { getCurrentRoute } from '../../base/navigation/navigationRef';
import { PortfolioSummary } from './PortfolioSummary';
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

test('orders that can’t be loaded are not taken for none', async () => {
  await sandbox.fault({ route: 'GET /scheduled-actions', status: 400 });
  await renderApp(OrdersQuickAccess, { customer, routes: { ScheduledOrders: () => null } });
  fireEvent.click(await screen.findByText('Orders'));
  await waitFor(() => expect(getCurrentRoute()).toBe('ScheduledOrders'));
});
