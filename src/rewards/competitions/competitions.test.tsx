/*
 * Tests the competition screens by rendering whole routes against a sandbox backend and looking
 * for the texts and buttons a customer would see. The backend is reset before each test. A test
 * then sets up what it needs, such as a suspended customer, a failing list or a flag, before it
 * renders the route.
 */
import { configureContentSdk } from '@frontend/content-sdk';
import { setMockedFlags } from '@frontend/monorepo-feature-flags-legacy';
import { fireEvent, screen } from '@testing-library/react';
import { renderRoute } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';

const backend = runSandbox();

/**
 * Used wherever a test does not name another customer.
 */
const customer = 'collector@vorlan.test';
const LIST = 'GET /rewards/incentives';

beforeAll(() => configureContentSdk({ baseUrl: window.location.origin }));
beforeEach(() => backend.reset());
// Ends the faults that a test has set, so that the next one does not inherit them.
afterEach(() => backend.endFaults());

const openDetails = (incentiveId: string) =>
  renderRoute('TradingCompetitionIncentiveDetails', { customer, params: { incentiveId } });

test.each([
  ['summer_competition', /^By joining/, 'Join the competition'],
  ['altcoin_competition', 'Your activity', 'Trade ETH'],
  ['spring_competition', /^You’ve won [\d.]+ USD/, undefined],
  ['winter_competition', /^Well played/, 'View transactions'],
  ['bitcoin_boost', 'We couldn’t load this', 'Close'],
])('%s says %s, and offers: %s', async (plan, text, action) => {
  await openDetails(plan);
  // Waits for the text and accepts it more than once, where findByText would throw on a second
  // match.
  await screen.findAllByText(text);
  // Only these names are compared, so other buttons on the screen do not disturb the result.
  const names = ['Join the competition', 'Trade ETH', 'View transactions', 'Close'];
  const shown = screen.getAllByRole('button').map((button) => button.textContent ?? '');
  // The match is exact: spring_competition must show none of the four buttons, and each other plan
  // just its own.
  expect(shown.filter((name) => names.includes(name))).toEqual(action ? [action] : []);
});

test('who is suspended is told, and can still trade', async () => {
  await backend.situations({ [customer]: ['rewardsSuspended'] });
  await openDetails('altcoin_competition');
  await screen.findByText(/because of unusual activity/);
  // getByRole does not wait, so the button has to be there together with the notice.
  screen.getByRole('button', { name: 'Trade ETH' });
});

test('without a competition of their own, customers are led to the open ones', async () => {
  await renderRoute('CompetitionsDashboard', { customer: 'trader@vorlan.test' });
  fireEvent.click(await screen.findByRole('button', { name: 'Explore' }));
  await screen.findByRole('button', { name: /Summer trading cup/ });
  // Finding the cup is not enough; the Open tab must also be the selected one.
  expect(screen.getByRole('tab', { name: 'Open' }).getAttribute('aria-selected')).toBe('true');
});

test('a dashboard that cannot be loaded says so', async () => {
  await backend.fault({ route: LIST, status: 400 });
  await renderRoute('CompetitionsDashboard', { customer });
  await screen.findByText('We couldn’t load your competitions');
});

// The same empty list has two meanings: nothing is running when competitions are switched on, and
// a failure to load when they are off.
test.each([
  [true, 'No competitions right now'],
  [false, 'We couldn’t load this'],
])('with competitions switched on: %s, an empty list says: %s', async (isOn, text) => {
  // Set before the route is rendered, so the first render already sees the flag.
  setMockedFlags({ rewardsHubTradingCompetitionsEnabled: isOn });
  await backend.fault({ route: LIST, body: { result: [], errors: [] } });
  await renderRoute('TradingCompetitionList', { customer });
  await screen.findByText(text);
});
