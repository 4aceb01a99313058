/*
 * Follows deposit matches from joining to payout, grace period and taking back, on the current and
 * the older screens. Customers are put into a state by the sandbox’s situations, by a simulated
 * deposit, or by a fault that replaces the incentive list. The helpers wait until the screen has
 * settled, so the tests can be written as plain steps.
 */
import { configureContentSdk } from '@frontend/content-sdk';
import { setLocalExperiments } from '@frontend/statsig';
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { renderRoute } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';
import { getCurrentRoute } from '../../../base/navigation/navigationRef';

const backend = runSandbox();

beforeAll(() => configureContentSdk({ baseUrl: window.location.origin }));
beforeEach(async () => {
  await backend.reset();
});
// Clears the experiment that one test sets, so that it doesn’t reach the next.
afterEach(() => setLocalExperiments({}));

/**
 * Only these count as actions; expectActions ignores other buttons, such as those for navigation.
 */
const ACTIONS = ['Join', 'Deposit cash', 'Transfer stocks', 'View transactions', 'Keep my reward'];

/**
 * Compares names, number and order, and tries again until they fit. Called without names, it
 * demands that no action is left, which also holds before anything has loaded; so wait for a text
 * first.
 */
async function expectActions(...names: string[]) {
  await waitFor(() => {
    const shown = screen.getAllByRole('button').map((button) => button.textContent ?? '');
    expect(shown.filter((name) => ACTIONS.includes(name))).toEqual(names);
  });
}

/**
 * Waits until the button is there and enabled, since a press on a disabled one would do nothing.
 * The button is looked up anew on each try, as a render may have replaced it.
 */
async function press(name: string) {
  const button = await waitFor(() => {
    const found = screen.getByRole('button', { name });
    expect(found.getAttribute('aria-disabled')).not.toBe('true');
    return found;
  });
  fireEvent.click(button);
}

const open = (incentiveId: string, customer = 'demo@vorlan.test') =>
  renderRoute('DepositMatchIncentiveDetails', { customer, params: { incentiveId } });

// The actions are listed in the order in which the screen shows them.
test.each([
  ['matchedDeposit', 'You’ve got', ['View transactions']],
  ['gracePeriod', 'Your reward is at risk', ['Keep my reward', 'View transactions']],
  ['clawedBack', /^Your reward of \$15\.00 was taken back$/, []],
  ['rewardsSuspended', /because of unusual activity/, []],
] as const)('with %s, the screen says %s and offers %j', async (situation, text, actions) => {
  const isSuspended = situation === 'rewardsSuspended';
  // A suspended customer also gets a matched deposit. That alone would offer "View transactions",
  // so the empty list shows that the suspension takes the action away.
  const others = isSuspended ? (['matchedDeposit'] as const) : [];
  await backend.situations({ 'demo@vorlan.test': [situation, ...others] });
  await open('deposit-match-winter');
  await screen.findByText(text);
  await expectActions(...actions);
});

// The action after joining depends on the offer: stocks are to be transferred here, where the
// spring offer asks for cash.
test('joining leads on to what the offer asks for', async () => {
  await open('deposit-match-stocks');
  await press('Join');
  await expectActions('Transfer stocks');
});

// Uses the route of the older rules, which has a screen of its own.
test('an offer by the older rules is joined, and a deposit moves it', async () => {
  const customer = 'collector@vorlan.test';
  await renderRoute('DepositMatchIncentiveDetailsLegacy', {
    customer,
    params: { incentiveId: 'deposit-match-10-25' },
  });
  await press('Join');
  await expectActions('Deposit cash');
  screen.getByText('Your rate now');
});

test('once all that counts has been deposited, no further deposit is asked for', async () => {
  await open('deposit-match-spring');
  await press('Join');
  await expectActions('Deposit cash');
  // Sent straight to the backend, as if the money had come from outside the app.
  await backend.control('sendDeposit', { email: 'demo@vorlan.test', asset: 'BTC', amount: '5' });
  // Moves the sandbox’s clock on by one minute, given in milliseconds.
  await backend.advanceClock(60_000);
  // Opened again, so that the screen starts from the state after the deposit.
  await open('deposit-match-spring');
  await screen.findByText(/^You’ve deposited all that we match/);
  // Comes after the text above, which shows that the plan has loaded; only then does an empty list
  // mean something.
  await expectActions();
});

test('a payout of nothing is none yet, and the deposits tell the reward', async () => {
  // Ends a day from now, so the match is still running. The payout is the text "0", which is
  // truthy in JavaScript, so a mere check for presence would take it for a real payout. The reward
  // has to come from the deposits instead: 1% of 2,000 is 20.
  const plan = {
    name: 'deposit-match-spring',
    plan_type: 'deposit_match',
    conditions: [],
    reward: 'nothing',
    plan_expiry_date: new Date(Date.now() + 86_400_000).toISOString(),
    instance: { reward_status: 'initial_conditions_met', completed: false, expired: false },
    deposit_match: { running_net_deposits: { amount: '2000' }, reward_payout: { amount: '0' } },
  };
  await backend.fault({ route: 'GET /rewards/incentives', body: { result: [plan], errors: [] } });
  await open(plan.name);
  await screen.findByText('1% of the $2,000.00 that counts');
  screen.getByText('$20.00');
});

test('a reward by the older rules that was taken back is not called paid', async () => {
  // The instance says granted and completed, while the match itself says clawed back. The second
  // must win.
  const plan = {
    name: 'deposit-match-10-25',
    plan_type: 'deposit_match',
    conditions: [],
    reward: 'nothing',
    instance: { reward_status: 'granted', completed: true, expired: false },
    deposit_match: { reward_status: 'clawed_back', reward_payout: { amount: '15' } },
  };
  await backend.fault({
    route: 'GET /rewards/incentives',
    body: { result: [plan], errors: [] },
  });
  await renderRoute('DepositMatchIncentiveDetailsLegacy', {
    customer: 'demo@vorlan.test',
    params: { incentiveId: plan.name },
  });
  await screen.findByText(/so the reward was taken back/);
  // Both texts could stand side by side, so finding the first is not enough.
  expect(screen.queryByText('Your reward has been paid.')).toBeNull();
});

test('whoever was just verified can join a match, and goes on to the deposit', async () => {
  // Slower than the app asks for them.
  await backend.fault({ route: 'GET /deposits/methods', delayMs: 800 });
  // Has to be set before the banner is rendered.
  setLocalExperiments({ verification_success_deposit_match_cta_v1: 'A' });
  await renderRoute('FullScreenBannerIdentityVerified', { customer: 'empty@vorlan.test' });
  await press('Join now');
  // Appears on the same banner after joining; press waits for it to become usable, however late
  // the deposit methods arrive.
  await press('Deposit');
  await waitFor(() => expect(getCurrentRoute()).toBe('OneFunding'));
});

test('a match of stocks is kept by stocks, and in time to the minute', async () => {
  // The end of the grace period is in seconds, so the milliseconds from Date.parse are divided by
  // 1000. The channel "acat" is what makes this a match of stocks.
  const plan = {
    name: 'deposit-match-stocks',
    plan_type: 'deposit_match',
    reward: 'nothing',
    instance: { reward_status: 'granted', completed: true },
    deposit_match: { grace_period_ends_at: Date.parse('2101-01-05T15:30:00Z') / 1000 },
    deposit_match_plan_info: { eligible_channels: ['acat'] },
  };
  await backend.fault({ route: 'GET /rewards/incentives', body: { result: [plan], errors: [] } });
  const params = { incentiveId: plan.name };
  await renderRoute('DepositMatchGracePeriodPanel', { customer: 'demo@vorlan.test', params });
  // The day and the hour are left open, because they depend on the time zone of the machine; the
  // half hour stays the same in zones that are whole hours from UTC.
  await screen.findByText(/Move stocks here by Jan \d, 2101.* \d+:30/);
  expect(screen.queryByText(/Cash and crypto/)).toBeNull();
});
