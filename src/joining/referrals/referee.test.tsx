/*
 * Tests the screen of a joined plan through the whole app, against a sandbox backend. Most cases
 * build an enrolled plan with joined, have openPlan serve it in place of the backend's own answer,
 * and then press a step or look for a text. Faults must be set before the screen is rendered,
 * because rendering starts the reads. The backend is reset before each test and its faults are
 * ended after it, while the store and the query client are shared module objects.
 */
import { kycFlowLoadedSelector } from '@frontend/onboarding-mobile';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { renderRoute } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';
import { getCurrentRoute } from '../../base/navigation/navigationRef';
import { openRoute } from '../../base/navigation/openRoute';
import { setBalancesVisible } from '../../base/preferences/preferencesSlice';
import { queryClient } from '../../base/queryClient';
import { store } from '../../base/store/store';

const backend = runSandbox();
const customer = 'demo@vorlan.test';

beforeEach(async () => {
  await backend.reset();
});
// The plan that openPlan serves is itself a fault without a limit on its use, so it would stay in
// force if it weren't ended here.
afterEach(() => backend.endFaults());

const dollars = (amount: string) => ({ asset_transfer: { asset: 'USD', amount } });
/**
 * Asks for a trading volume and pays the same amount as reward: volume('10') means trade $10, get
 * $10.
 */
const volume = (amount: string) => ({ asset: 'USD', amount, reward: dollars(amount) });

/**
 * A plan in progress by default: the account is verified and $40 of the $100 volume is traded.
 * Changes are spread last, so they replace whole fields; a test that changes conditions has to
 * give a matching condition_progress too.
 */
const joined = (changes: object) => ({
  enrolled: {
    name: 'plan',
    eligible_regions: ['US'],
    conditions: ['account_verified', { combined_trade_volume: volume('100') }],
    condition_progress: [{ completed: true }, { completed: false, amount: '40' }],
    status: 'pending',
    max_reward: dollars('1000'),
    current_reward: dollars('0'),
    enroll_date: '2026-01-01T00:00:00Z',
    expiry_date: '2101-01-01T00:00:00Z',
    ...changes,
  },
});

async function openPlan(result: unknown, status = 200) {
  // With a status other than 200 there is no body, so the result passed in is ignored and the read
  // simply fails.
  const body = status === 200 ? { result, errors: [] } : undefined;
  await backend.fault({ route: 'GET /referrals/enrolled', status, body });
  await renderRoute('Referee', { customer });
}
const press = async (name: string | RegExp) =>
  fireEvent.click(await screen.findByRole('button', { name }));
/**
 * Waits, since a press changes the route only after some asynchronous work.
 */
const expectRoute = (name: string) => waitFor(() => expect(getCurrentRoute()).toBe(name));

test('a step that only another app has says so', async () => {
  await openPlan(
    joined({
      conditions: ['account_verified', { pay_transfers: { count: 1 } }],
      condition_progress: [{ completed: true }, { completed: false }],
    }),
  );
  await press(/Send money with Pay/);
  await screen.findByText('Not in this app');
  await press('Got it');
  await expectRoute('Referee');
  // Exactly one: the verified account. The step that belongs to another app must not be ticked off
  // just because it was pressed.
  expect(screen.getAllByRole('img', { name: 'Done' })).toHaveLength(1);
});

test('futures are traded here', async () => {
  await openPlan(
    joined({
      conditions: [{ futures_trade_volume: volume('100') }],
      condition_progress: [{ completed: false }],
    }),
  );
  await press(/Trade futures/);
  await expectRoute('FuturesContractSelect');
});

test.each([
  ['tradingCoolOff', /Trade crypto/, 'CoolOff'],
  ['verificationPending', /Verify your account/, 'FullScreenBannerVerifying'],
] as const)('in the state %s, %s leads to %s', async (situation, step, route) => {
  // Set before the plan is opened, so that the first reads already see the customer in this state.
  await backend.situations({ [customer]: [situation] });
  await openPlan(joined({ condition_progress: [{ completed: false }, { completed: false }] }));
  // Until the flows are loaded, a press on verify goes to VerificationDeeplink instead of the step
  // itself. Without this wait the expected route would depend on which came first.
  await waitFor(() => expect(kycFlowLoadedSelector(store.getState())).toBe(true));
  await press(step);
  await expectRoute(route);
});

test('a press before it is known what the verification asks leads to it all the same', async () => {
  await backend.situations({ [customer]: ['unverified'] });
  // The failing read keeps the flows from loading, which holds the customer in the state this test
  // is about. The press then leads to a screen that can try again, and from there on to
  // Onboarding.
  await backend.fault({ route: 'GET /kyc/flows', status: 400 });
  await openPlan(joined({ condition_progress: [{ completed: false }, { completed: false }] }));
  await press(/Verify your account/);
  const retry = await screen.findByRole('button', { name: 'Try again' });
  await backend.endFaults();
  fireEvent.click(retry);
  await expectRoute('Onboarding');
});

test.each([
  ['5', '2'],
  ['300', '30'],
])('of a reward in steps, $%s of $1,000 fill %s % of the bar', async (amount, share) => {
  // The maximum stays at joined's $1,000. So $300 fills 30 %, while $5 would be 0.5 % and is
  // expected as 2: a small reward still shows on the bar.
  const levels = { milestones: [volume('10'), volume('990')] };
  await openPlan(
    joined({
      conditions: [{ combined_trade_volume_levels: levels }],
      condition_progress: [{ completed: false, completed_levels: 1, amount: '10' }],
      current_reward: dollars(amount),
    }),
  );
  const bar = await screen.findByRole('progressbar', { name: 'Your reward so far' });
  expect(bar.getAttribute('aria-valuenow')).toBe(share);
});

test('the page stays while it is read, though the plan can’t be read anew', async () => {
  await openPlan(joined({}));
  await screen.findByText(/Trade crypto/);
  // The good answer has to end first, so that the 503 is the only fault left on this route.
  await backend.endFaults();
  await backend.fault({ route: 'GET /referrals/enrolled', status: 503 });
  const before = await backend.calls('GET /referrals/enrolled');
  await act(() => queryClient.refetchQueries());
  // Proves that the plan was really asked for again. Otherwise the last check would also pass if
  // no read had happened.
  expect(await backend.calls('GET /referrals/enrolled')).toBeGreaterThan(before);
  // Looks at once, without waiting: the text must have stayed, not come back.
  screen.getByText(/Trade crypto/);
});

test('a share of fees whose terms aren’t told promises neither 0% nor that it lasts', async () => {
  // An empty summary marks the plan as a share of fees without saying how much, and the nulls
  // replace the reward and start date that joined fills in.
  await openPlan(joined({ revshare_summary: {}, current_reward: null, enroll_date: null }));
  await screen.findByText('A part of your fees comes back to you');
  fireEvent.click(await screen.findByRole('tab', { name: 'Details' }));
  await screen.findByText('More comes back on tokenized stocks');
  expect(screen.queryByText(/for good|paid in/)).toBeNull();
});

test('a share of fees that is over promises nothing more, and tells what has come', async () => {
  // One day after the enroll date, in place of the far-off end that joined sets.
  const expiry_date = '2026-01-02T00:00:00Z';
  await openPlan(joined({ revshare_summary: {}, status: 'completed', expiry_date }));
  await screen.findByText('The time for this reward is over.');
  await screen.findByText('Payouts');
  expect(screen.queryByText(/comes back to you|get back/)).toBeNull();
});

test('where not every deposit counts, the screen leads to those that do', async () => {
  // Only deposits by Wire count here, and that name is what must turn up after the press.
  const deposit = { asset_amount: { asset: 'USD', amount: '50' }, accepted_method_names: ['Wire'] };
  await openPlan(
    joined({
      conditions: [{ asset_deposit: deposit }],
      condition_progress: [{ completed: false }],
    }),
  );
  fireEvent.click(await screen.findByText('See which deposits count'));
  await screen.findByText('Wire');
});

/**
 * An amount counted in dollars but paid in bitcoin: inBitcoin('10') is shown as $10.
 */
const inBitcoin = (amount: string) => ({ from: 'USD', to: 'BTC', amount });
/**
 * A finished plan whose reward was left to chance: up to $200 was possible, and $10 came out. The
 * tests below look for that $10.
 */
const drawn = joined({
  status: 'completed',
  max_reward: {
    dynamic_payout: {
      distributions: [{ probability_percentage: '5', value: inBitcoin('200') }],
    },
  },
  current_reward: { denominated_asset_transfer: inBitcoin('10') },
});

test('a reward that was drawn is hidden with the other balances', async () => {
  // Hidden before the screen opens, so the amount has no moment in which it could show.
  store.dispatch(setBalancesVisible(false));
  await openPlan(drawn);
  await screen.findByText('Drawn for you, for joining with a friend’s code.');
  expect(screen.queryByText('$10')).toBeNull();
  // The store outlives this test, and the next one expects to read the $10.
  store.dispatch(setBalancesVisible(true));
});

test('a reward that was drawn is spun for, once', async () => {
  await openPlan(drawn);
  await screen.findByText('Drawn for you, for joining with a friend’s code.');
  await press('Close');
  await expectRoute('Referee');
  await screen.findByText('You got $10');
  // Back on the plan the result is told as a plain text; the spin must not appear again.
  expect(screen.queryByText('You won')).toBeNull();
});

test('the end of a plan is told once, and leads on to inviting others', async () => {
  // The plans for inviting arrive half a second late, once. The sheet has to mention that the
  // customer can still earn even though the end of the joined plan is known earlier.
  await backend.fault({ route: 'GET /referrals/plans', delayMs: 500, times: 1 });
  await openPlan(joined({ status: 'expired' }));
  await screen.findByText(/You can still earn/);
  await press('Got it');
  await expectRoute('Referrals');
  // The second visit stays on Referee and tells the end in the page, which shows that the sheet
  // came up only the first time.
  openRoute('Referee');
  await screen.findByText('The time for this reward is over.');
  await expectRoute('Referee');
});

// Two ways to have no plan: the backend answers that the customer isn't enrolled, or it fails with
// a 500. Both must offer the same retry.
test.each([
  ['not_enrolled', 200],
  [undefined, 500],
])('without a plan (%s, %i) there is a way to try again', async (result, status) => {
  await openPlan(result, status);
  await screen.findByTestId('retry-button');
  await backend.endFaults();
  // In place before the press, so that the retry finds a plan. Its maximum of $1,000 gives the
  // text awaited below.
  await backend.fault({
    route: 'GET /referrals/enrolled',
    body: { result: joined({}), errors: [] },
  });
  fireEvent.click(screen.getByTestId('retry-button'));
  await screen.findByText('Get $1,000');
});
