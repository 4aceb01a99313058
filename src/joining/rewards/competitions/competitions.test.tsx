/*
 * Opens the competition routes against a sandbox backend and checks what customers read and where
 * the buttons lead. Many tests use plans that the sandbox already has; those that need an unusual
 * plan, an empty list or a failure replace the answer of the incentive list by a fault. The
 * backend is reset before each test and its faults are ended after it, so no test builds on
 * another.
 */
import { configureContentSdk } from '@frontend/content-sdk';
import { setMockedFlags } from '@frontend/monorepo-feature-flags-legacy';
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { renderRoute } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';
import { getCurrentRoute } from '../../../base/navigation/navigationRef';

const backend = runSandbox();

const customer = 'collector@vorlan.test';
const LIST = 'GET /rewards/incentives';

beforeAll(() => {
  // Content is asked for at the test page’s own origin.
  configureContentSdk({ baseUrl: window.location.origin });
});
beforeEach(() => backend.reset());
afterEach(() => backend.endFaults());

const openDetails = (incentiveId: string) =>
  renderRoute('TradingCompetitionIncentiveDetails', { customer, params: { incentiveId } });

// An undefined action means that none of the four buttons named below may be there.
test.each([
  ['summer_competition', /^By joining/, 'Join the competition'],
  ['altcoin_competition', 'Your activity', 'Trade ETH'],
  ['spring_competition', /^You’ve won \$[\d.]+!/, undefined],
  ['winter_competition', /^Well played/, 'View transactions'],
  ['bitcoin_boost', 'We couldn’t load this', 'Close'],
])('%s says %s, and offers: %s', async (plan, text, action) => {
  await openDetails(plan);
  await screen.findAllByText(text);
  const names = ['Join the competition', 'Trade ETH', 'View transactions', 'Close'];
  const shown = screen.getAllByRole('button').map((button) => button.textContent ?? '');
  // Buttons outside the list are ignored, but a second one from it fails the test, because the
  // whole array is compared.
  expect(shown.filter((name) => names.includes(name))).toEqual(action ? [action] : []);
});

// The same two presses are made in both cases; only the customer’s situation decides where they
// end.
test.each([
  ['a stock account', [], 'Define'],
  ['none yet', ['noStockAccount' as const], 'EquitiesIntro'],
])('with %s (%j), a competition in shares leads to %s', async (_account, situations, route) => {
  // Set before the screen opens, so that its first load already finds the situation.
  await backend.situations({ [customer]: situations });
  await openDetails('stocks_competition');
  fireEvent.click(await screen.findByRole('button', { name: 'Join the competition' }));
  fireEvent.click(await screen.findByRole('button', { name: 'Trade ALDV' }));
  // Navigation may finish some time after the press, so the route is polled.
  await waitFor(() => expect(getCurrentRoute()).toBe(route));
  // The route’s name does not tell which share was passed on, but this text does.
  if (route === 'Define') await screen.findByText(/^Buy Alder/);
  expect(screen.queryByText(/can’t be traded/)).toBeNull();
});

test('who is suspended is told, expects no prize, and can still trade', async () => {
  await backend.situations({ [customer]: ['rewardsSuspended'] });
  await openDetails('altcoin_competition');
  await screen.findByText(/because of unusual activity/);
  screen.getByRole('button', { name: 'Contact support' });
  // Checked only after the notice has appeared; on a screen still loading, the absence would prove
  // nothing.
  expect(screen.queryByText('Estimated prize')).toBeNull();
  screen.getByRole('button', { name: 'Trade ETH' });
});

// Another customer than in the other tests, since this one must have no competition yet.
test('without a competition of their own, customers are led to the open ones', async () => {
  await renderRoute('CompetitionsDashboard', { customer: 'trader@vorlan.test' });
  fireEvent.click(await screen.findByRole('button', { name: 'Explore' }));
  await screen.findByRole('button', { name: /Summer trading cup/ });
  expect(screen.getByRole('tab', { name: 'Open' }).getAttribute('aria-selected')).toBe('true');
});

test('prizes of half a coin and one that is not known yet are told as they are', async () => {
  const asset = 'BTC';
  // Ended in 2020 and completed, but its reward is only scheduled and the instance names no share.
  // So the heading can’t name an amount, while the prize pool still tells of half a coin for the
  // first rank.
  const plan = {
    name: 'coin_cup',
    plan_type: 'trading_challenge',
    conditions: [],
    reward: 'nothing',
    expiry: { fixed: '2020-01-01T00:00:00Z' },
    instance: { reward_status: 'scheduled', completed: true, expired: false },
    trading_challenge_plan_info: {
      tracked_assets: [{ name: asset, class: 'currency' }],
      prize_pools: [{ top_rank: 1, pool_size: { direct: { amount: '0.5', asset } } }],
    },
  };
  await backend.fault({ route: LIST, body: { result: [plan], errors: [] } });
  await openDetails(plan.name);
  await screen.findByText('You’ve won a prize! We’ll add it to your balance soon.');
  // Takes 0.5 and 0.50 alike, but not a value rounded to a whole coin, such as 1 BTC.
  screen.getByText(/^0\.50* BTC$/);
});

test.each([
  ['incomplete', 'Estimated prize'],
  ['granted', undefined],
])('with a blank share and the status %s, the prize is told as: %s', async (status, prize) => {
  const reward = { asset: '', amount: '' };
  // Both rows share this plan, which ends only in 2101; the status, and completed with it, make
  // the difference.
  const plan = {
    name: 'new_cup',
    plan_type: 'trading_challenge',
    conditions: [],
    reward: 'nothing',
    expiry: { fixed: '2101-01-01T00:00:00Z' },
    instance: {
      reward_status: status,
      completed: status === 'granted',
      trading_challenge: { estimated_share: { reward } },
    },
    trading_challenge_plan_info: { tracked_assets: [{ name: 'ETH', class: 'currency' }] },
  };
  await backend.fault({ route: LIST, body: { result: [plan], errors: [] } });
  await openDetails(plan.name);
  await screen.findByText('Your activity');
  // Looks for either heading, so "Your prize" would fail the second row as well. Without a heading
  // the optional chaining gives undefined, as that row expects.
  expect(screen.queryByText(/^(Estimated|Your) prize$/)?.textContent).toBe(prize);
});

// The dashboard has a message of its own for a failed list, unlike the one that the details show.
test('a dashboard that cannot be loaded says so', async () => {
  await backend.fault({ route: LIST, status: 400 });
  await renderRoute('CompetitionsDashboard', { customer });
  await screen.findByText('We couldn’t load your competitions');
});

// The answer is the same empty list in both rows. It reads as a lack of competitions only when the
// feature is on.
test.each([
  [true, 'No competitions right now'],
  [false, 'We couldn’t load this'],
])('with competitions switched on: %s, an empty list says: %s', async (isOn, text) => {
  // Set before rendering, so that the first render already goes by it.
  setMockedFlags({ rewardsHubTradingCompetitionsEnabled: isOn });
  await backend.fault({ route: LIST, body: { result: [], errors: [] } });
  await renderRoute('TradingCompetitionList', { customer });
  await screen.findByText(text);
});
