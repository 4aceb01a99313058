/*
 * Drives the offering and pre-order pages as a customer would, against a sandbox whose answers can
 * be delayed, refused or lost. The pre-order cases run twice, with tokenized shares and with plain
 * ones, since each kind posts to and reads from routes of its own. The later tests cover what the
 * pages say while something can't be loaded, and when the footer offers a pre-order. The sandbox
 * is reset before each test and the flags are cleared after it.
 */
import { clearMockedFlags, setMockedFlags } from '@frontend/monorepo-feature-flags-legacy';
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { renderRoute } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';
import { getCurrentRoute } from '../../../base/navigation/navigationRef';
import { queryClient } from '../../../base/queryClient';

const sandbox = runSandbox();
const customer = 'demo@vorlan.test';
const DAY_MS = 86_400_000;

const press = async (name: string | RegExp) => fireEvent.click(await screen.findByText(name));

beforeEach(async () => {
  // Where shares are tokenized, they have symbols of their own.
  setMockedFlags({ tokenizedAssetsEnabled: false });
  await sandbox.reset();
});
afterEach(() => clearMockedFlags());

// Each row holds the label, the flag, the route that places the order and the route that reads
// orders back.
describe.each([
  ['tokenized shares', true, 'POST /token-sales/allocations', 'GET /token-sales/{saleId}/user'],
  ['shares', false, 'POST /ipos/{ipoId}/orders', 'GET /ipos/orders'],
])('a pre-order of %s', (_, tokenizedAssetsEnabled, route, reading) => {
  // Runs after the outer beforeEach, so the row's flag replaces the false that was set there.
  beforeEach(() => setMockedFlags({ tokenizedAssetsEnabled }));

  // Goes from the offering's page to a submitted pre-order of $100. `prepare` runs when the submit
  // button is there but not yet pressed, so a fault set in it can't disturb the steps that lead up
  // to it.
  async function order(prepare?: () => Promise<unknown>) {
    await renderRoute('IpoDetails', { customer, params: { id: 'lumara' } });
    // What it may refuse depends on what has loaded.
    const start = await screen.findByText('Pre-order shares');
    // An early press may do nothing, so it is repeated until the route has changed.
    await waitFor(() => {
      fireEvent.click(start);
      expect(getCurrentRoute()).toBe('Define');
    });
    fireEvent.click(await screen.findByText('$100'));
    await press('Review pre-order');
    fireEvent.click(await screen.findByRole('checkbox'));
    const submit = await screen.findByText('Place pre-order');
    await prepare?.();
    // Pressed twice on purpose: a hurried customer must not place two orders.
    fireEvent.click(submit);
    fireEvent.click(submit);
  }

  test('is placed once, though its answer is lost, and becomes shares at the listing', async () => {
    await sandbox.fault({ route, loseAnswer: true });
    await order();
    await press('View receipt');
    await screen.findByText('Accepted');
    // Two presses and a lost answer still have to come to a single call.
    expect(await sandbox.calls(route)).toBe(1);

    await sandbox.control('listCompany', { id: 'lumara' });
    await queryClient.refetchQueries({ queryKey: ['ipos'] });
    await screen.findByText('Complete');
    await screen.findByText(/^\$(79|80)\.\d\d$/);
  });

  test('says so at once, however slowly the list of pre-orders is read anew', async () => {
    await order(() => sandbox.fault({ route: reading, delayMs: 120_000 }));
    await press('View receipt');
    await screen.findByTestId('IpoPreOrderDetails');
    // With the reading held up for two minutes, the receipt has to rest on something other than
    // the list, and must not take the missing list for no pre-order.
    expect(screen.queryByText('You have no pre-order here')).toBeNull();
  });

  test('is refused once the offering has closed, and says so', async () => {
    await sandbox.fault({ route, status: 400, errors: [{ type: 'Offering closed' }] });
    await order();
    await screen.findByText(/just stopped taking pre-orders/);
    expect(getCurrentRoute()).toBe('IpoReview');
  });
});

test('a pre-order says so while it can’t be told what pays', async () => {
  await sandbox.fault({ route: 'GET /trades/ptl/assets/list', status: 503 });
  const share = { receiveAsset: 'LUMR', receiveAssetClass: 'equity' };
  await renderRoute('Trade', {
    customer,
    params: { screen: 'Define', params: { tradeType: 'buy', isIpo: true, ...share } },
  });
  await screen.findByRole('button', { name: 'Try again' });
  // Nothing presses "Try again" here: the form has to appear by itself once the fault is gone.
  await sandbox.endFaults();
  await screen.findByText('Review pre-order');
});

test('a coming listing waits for the profile that tells whether it is offered', async () => {
  await sandbox.fault({ route: 'GET /account/profile', status: 503 });
  await renderRoute('IpoDetails', { customer, params: { symbol: 'LUMR', asset_class: 'equity' } });
  const retry = await screen.findByRole('button', { name: 'Try again' });
  // Without the profile it isn't known whether the listing is offered, so the page offers a retry
  // and doesn't deny the listing.
  expect(screen.queryByText('We don’t know of this listing')).toBeNull();
  await sandbox.endFaults();
  fireEvent.click(retry);
  await screen.findByText('How it goes on');
});

test.each([
  [0, 'Pre-order shares'],
  [6, undefined],
  [13, undefined],
])('after %d days, the footer offers %s', async (days, button) => {
  await sandbox.advanceClock(days * DAY_MS);
  await renderRoute('IpoDetails', { customer, params: { symbol: 'LUMR', asset_class: 'equity' } });
  // Waits for the page's content first, or the check that the button is absent would pass on a
  // page still loading.
  await screen.findByText('How it goes on');
  if (button) await screen.findByText(button);
  else expect(screen.queryByText('Pre-order shares')).toBeNull();
});
