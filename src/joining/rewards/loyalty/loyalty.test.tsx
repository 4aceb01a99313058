/*
 * Checks the loyalty screen at its release stages and with incomplete answers from the backend.
 * Three things decide what a test sees: the stage, which is set on opening, the stored mark that
 * the introduction has been shown, and the faults laid on the sandbox. The mark is cleared before
 * each test and the faults are ended after it, so neither reaches the next one. Tests that are
 * about the dashboard set the mark first, to get past the introduction.
 */
import { configureContentSdk } from '@frontend/content-sdk';
import { setMockedFlags } from '@frontend/monorepo-feature-flags-legacy';
import { LOYALTY_FTUE_SHOWN } from '@frontend/rewards-mobile';
import { fireEvent, screen } from '@testing-library/react';
import { renderRoute } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';

const { fault, endFaults } = runSandbox();

beforeAll(() => configureContentSdk({ baseUrl: window.location.origin }));
beforeEach(() => {
  LOYALTY_FTUE_SHOWN.reset();
});
afterEach(() => endFaults());

const open = (stage: string) => {
  // Set before rendering, so that the first render already sees the stage.
  setMockedFlags({ loyaltyActiveReleaseStage: stage });
  return renderRoute('Loyalty', { customer: 'demo@vorlan.test' });
};

test.each(['Control', 'stage0'])(
  'at "%s" the programme is announced, again and again',
  async (stage) => {
    // The mark is set, and the announcement has to appear all the same: at these stages it does
    // not depend on it.
    LOYALTY_FTUE_SHOWN.set(true);
    await open(stage);
    await screen.findByText('Points are coming');
    screen.getByRole('button', { name: 'Got it' });
  },
);

test('what the programme is about is shown once, and later stages say when they come', async () => {
  await open('stage1');
  fireEvent.click(await screen.findByRole('button', { name: 'See my points' }));
  await screen.findByText('The ranking comes later');
  // Leaving the introduction by its button must have stored the mark, or it would come up again.
  expect(LOYALTY_FTUE_SHOWN.get()).toBe(true);
  fireEvent.click(screen.getByRole('tab', { name: 'Level' }));
  await screen.findByText('852 points to Gold', { exact: false });
  expect(screen.queryByText('Your level')).toBeNull();
});

test('without an answer it says so, and tries again', async () => {
  await fault({ route: 'GET /loyalty/v1/user-status', status: 400 });
  await open('stage3');
  await screen.findByText('We couldn’t load your points');
  await endFaults();
  fireEvent.click(screen.getByRole('button', { name: 'Try again' }));
  await screen.findByText('Your trades earn points');
});

// Each row is named after what its standing lacks: the first has a level but no points, the second
// has points but no level.
test.each([
  ['its points', { currentLevel: 'gold' }],
  ['its level', { tierPoints: 2000 }],
])('a standing without %s is not told as far from the next level', async (_what, standing) => {
  LOYALTY_FTUE_SHOWN.set(true);
  // Bronze needs 0 points, silver 1000, gold 2000 and vip 3000, each sent as a string.
  const levels = ['bronze', 'silver', 'gold', 'vip'].map((name, index) => ({
    name,
    requiredPoints: `${1000 * index}`,
  }));
  const result = { levels, ...standing };
  await fault({ route: 'GET /loyalty/v1/user-status', body: { result, errors: [] } });
  await open('stage3');
  fireEvent.click(await screen.findByRole('tab', { name: 'Level' }));
  // This is what vip requires. Waiting for it proves that the levels are drawn, so that the
  // absence checked next means something.
  await screen.findByText('3,000 points');
  expect(screen.queryByText(/points to|highest level/)).toBeNull();
});

test('of two who share a rank, one is the customer', async () => {
  LOYALTY_FTUE_SHOWN.set(true);
  // Both entries have rank 4 and the same points, and the customer's own status tells no more than
  // the rank. Marking by rank alone would show "You" twice.
  const entries = ['Ada', 'Ben'].map((name) => ({ name, rank: 4, points: 100 }));
  const result = { userStatus: { rank: 4 }, entries };
  await fault({ route: 'GET /loyalty/v1/leaderboard', body: { result, errors: [] } });
  await open('stage3');
  expect(await screen.findAllByText('You')).toHaveLength(1);
  screen.getByText('Ben');
});

test('points whose weeks are not told are not called none', async () => {
  LOYALTY_FTUE_SHOWN.set(true);
  // There is a total of 148 but no word of the weeks behind it. The activity tab must offer
  // another try and not claim that there are no points.
  const result = { tierPoints: 148 };
  await fault({ route: 'GET /loyalty/v1/user-status', body: { result, errors: [] } });
  await open('stage3');
  fireEvent.click(await screen.findByRole('tab', { name: 'Activity' }));
  await screen.findByRole('button', { name: 'Try again' });
  expect(screen.queryByText(/You have no points/)).toBeNull();
});
