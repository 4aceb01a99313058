/*
 * Runs the checklist against a sandbox backend whose eligibility answer is replaced per test. The
 * tests then check where a press on a row leads, or which text the answer brings up.
 */
import { setLocalExperiments } from '@frontend/statsig';
import { persistentStorage } from '@frontend/storage';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { renderRoute } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';
import { getCurrentRoute, navigationRef } from '../../../base/navigation/navigationRef';
import { FUTURES_FTUE_SEEN_KEY } from '../../../trading/futures/ftue/useFuturesFtue';

const backend = runSandbox();
beforeEach(() => {
  setLocalExperiments({ consumer_props: true });
  persistentStorage.set(FUTURES_FTUE_SEEN_KEY, true);
  return backend.reset();
});

/**
 * Enters at the checklist itself with no reasons, which skips the two steps before it.
 */
const openChecklist = (customer = 'demo') =>
  renderRoute('AccountClosure', {
    customer,
    params: { screen: 'AccountClosureChecklistView', params: { reasons: [] } },
  });

// The columns are the blocker's type, the texts to press after its row, the route expected, and
// the id sent along. The two futures rows differ by id: 'PF_XBTUSD' leads to the position, no id
// to FuturesContractSelect.
test.each<[string, string[], string, string?]>([
  ['balance', ['Sell'], 'Search'],
  ['balance', ['Withdraw'], 'Withdraw'],
  ['earn', [], 'EarnView'],
  ['futures', [], 'FuturesPositionSheet', 'PF_XBTUSD'],
  ['futures', [], 'FuturesContractSelect'],
  ['loan', [], 'LoanCentre'],
  ['onchain', [], 'DexAsset', 'token-lumo'],
  ['orders', [], 'ScheduledOrders'],
  ['pay', [], 'WalletTransfer'],
  ['pending', [], 'TransactionsHistory'],
  ['props', [], 'Props'],
])(
  'from what settles "%s" by %j, a way back leads to the checklist',
  async (...[type, steps, route, id]) => {
    const body = { errors: [], result: { eligible: false, blockers: [{ type, count: 12, id }] } };
    // Must be in place before the checklist opens and asks for the eligibility.
    await backend.fault({ route: 'GET /account/closure/eligibility', body });
    await openChecklist();
    // The count finds the row whatever its wording, as in "12 loans are open"; the word boundaries
    // keep 120 from matching.
    fireEvent.click(await screen.findByText(/\b12\b/));
    for (const step of steps) fireEvent.click(await screen.findByText(step));
    await waitFor(() => expect(getCurrentRoute()).toBe(route));
    // Going back once has to be enough, so no step in between may stay in the history.
    act(() => navigationRef.current?.goBack());
    await waitFor(() => expect(getCurrentRoute()).toBe('AccountClosureChecklistView'));
  },
);

test('a member hears that the store goes on billing, and where to end that', async () => {
  await backend.situations({ 'empty@vorlan.test': ['member'] });
  await openChecklist('empty');
  fireEvent.click(await screen.findByText('Your membership goes on'));
  await waitFor(() => expect(getCurrentRoute()).toBe('SubscriptionPlansManage'));
});

test('rewards that would be lost are told, and the account can still be closed', async () => {
  // Unpaid rewards come with `eligible: true`: they are a warning, not a blocker.
  const body = { errors: [], result: { eligible: true, blockers: [], unpaid_rewards: '12.40' } };
  await backend.fault({ route: 'GET /account/closure/eligibility', body });
  await openChecklist('empty');
  await screen.findByText('Rewards of $12.40 are still to be paid');
  fireEvent.click(screen.getByText('Continue'));
  await screen.findByText('Close it for good?');
});

test('a closure that is refused without a reason leads to support', async () => {
  const body = { errors: [], result: { eligible: false, blockers: [] } };
  await backend.fault({ route: 'GET /account/closure/eligibility', body });
  await openChecklist();
  await screen.findByText('Contact support to settle it');
});
