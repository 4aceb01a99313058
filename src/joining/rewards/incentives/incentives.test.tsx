/*
 * Drives the incentive screens in the rendered app against a sandbox backend and checks what a
 * customer reads and can press. Each test prepares the backend first, with a situation, a fault or
 * a list of its own, and then opens the route, since the screen asks for its data once it is
 * shown. The backend is shared by the tests, so it is reset before each one. Most tests go
 * straight to the details screen; the last one enters through the deep link and follows where it
 * leads.
 */
import { configureContentSdk } from '@frontend/content-sdk';
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { renderRoute } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';
import { getCurrentRoute } from '../../../base/navigation/navigationRef';

const backend = runSandbox();

/**
 * Also the key under which a situation is set for this customer, so both have to use the same
 * address.
 */
const customer = 'collector@vorlan.test';

beforeAll(() => {
  configureContentSdk({ baseUrl: window.location.origin });
});
beforeEach(() => backend.reset());

const open = (incentiveId: string) =>
  renderRoute('UserActivationIncentiveDetails', { customer, params: { incentiveId } });

/**
 * Faults and call counts are keyed by these patterns; the plan's name stays a placeholder in them.
 */
const LIST = 'GET /rewards/incentives';
const ENROLL = 'POST /rewards/incentives/{planName}/enroll';

// Each row holds a plan, a text that proves its state has been drawn, and the one action to
// expect. Undefined stands for none of the four.
test.each([
  ['bitcoin_boost', /Terms and conditions/, 'Join'],
  ['volume_levels', 'Earned so far', 'Trade'],
  ['prize_draw', 'You have 3 tickets.', 'Trade'],
  ['first_trade_bonus', /is in your balance/, 'View transactions'],
  ['stock_explorer', 'This offer has ended.', undefined],
  ['unknown', 'We couldn’t load this', 'Close'],
])('%s says %s, and offers: %s', async (plan, text, action) => {
  await open(plan);
  // The text may stand in more than one place, where a search for a single match would throw.
  await screen.findAllByText(text);
  const names = ['Join', 'Trade', 'View transactions', 'Close'];
  const shown = screen.getAllByRole('button').map((button) => button.textContent ?? '');
  // Buttons outside the four names are ignored, so the screen may have others. Names are compared
  // whole: "Trade for Bitcoin" would not count as "Trade".
  expect(shown.filter((name) => names.includes(name))).toEqual(action ? [action] : []);
});

test('who is suspended is told, and can only ask support', async () => {
  await backend.situations({ [customer]: ['rewardsSuspended'] });
  await open('volume_levels');
  await screen.findByText(/because of unusual activity/);
  screen.getByRole('button', { name: 'Contact support' });
  expect(screen.queryByRole('button', { name: 'Trade' })).toBeNull();
});

test('joining with two taps and a lost answer takes part once', async () => {
  await backend.beUnkind();
  await backend.fault({ route: ENROLL, loseAnswer: true });
  await open('bitcoin_boost');
  const join = await screen.findByRole('button', { name: 'Join' });
  // Nothing is awaited between the two taps, so the second comes before the first can have been
  // answered.
  fireEvent.click(join);
  fireEvent.click(join);
  await screen.findByRole('button', { busy: true, name: 'Join' });
  // Either outcome is accepted here, so that falling back to Join fails at the next line with a
  // clear difference and not as a timeout.
  const next = await screen.findByRole('button', { busy: false, name: /^(Join|Trade)/ });
  expect(next.textContent).toBe('Trade for Bitcoin');
  screen.getByText('$0 of $500');
  // Neither the second tap nor the lost answer may send the request again, so the screen has to
  // learn in another way that the customer has joined.
  expect(await backend.calls(ENROLL)).toBe(1);
  expect(screen.queryByText(/couldn’t sign you up/)).toBeNull();
});

test('a refusal is told, and Join can be tried again', async () => {
  await backend.fault({ route: ENROLL, status: 400 });
  await open('bitcoin_boost');
  fireEvent.click(await screen.findByRole('button', { name: 'Join' }));
  await screen.findByText('We couldn’t sign you up. Please try again.');
  // Without this the second try would meet the same 400.
  await backend.endFaults();
  fireEvent.click(await screen.findByRole('button', { name: 'Join' }));
  await screen.findByRole('button', { name: 'Trade for Bitcoin' });
});

test('a reward that is drawn is promised as the most that there is', async () => {
  const value = (amount: string) => ({ from: 'USD', to: 'BTC', amount });
  // The highest amount counts, however unlikely: 1000 at 1 percent is promised, not the likely 5
  // and not the average of 14.95.
  const distributions = [
    { probability_percentage: '99', value: value('5') },
    { probability_percentage: '1', value: value('1000') },
  ];
  const plan = {
    name: 'draw',
    plan_type: 'promotion',
    reward: { dynamic_payout: { distributions } },
  };
  // The whole list is replaced by this one plan, whose name then serves as the incentive's id.
  await backend.fault({ route: LIST, body: { result: [plan], errors: [] } });
  await open(plan.name);
  await screen.findByText('Up to $1,000');
});

test('a link waits for a list that fails, and then leads to the screen of its kind', async () => {
  await backend.fault({ route: LIST, status: 503 });
  const params = { incentiveId: 'summer_competition' };
  await renderRoute('IncentiveDeepLink', { customer, params });
  await screen.findByText('We couldn’t load this');
  await backend.endFaults();
  // No button is pressed in between: the link has to ask again by itself once the fault is gone.
  await waitFor(() => expect(getCurrentRoute()).toBe('TradingCompetitionIncentiveDetails'));
});
