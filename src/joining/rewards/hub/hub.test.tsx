/*
 * Renders the rewards hub against a sandbox backend and checks what it makes of plans, referrals
 * and editors' settings, including broken answers and failed requests. Tests shape an answer with
 * `fault`, which sets either a body or an error status for one route, and `openHubWith` does this
 * for the incentives before it renders. Flags and answers have to be in place before the hub
 * opens. Where a test expects something to be absent, it first waits for other content or for the
 * queries to finish, because before loading everything is absent.
 */
import { configureContentSdk } from '@frontend/content-sdk';
import { setMockedFlags } from '@frontend/monorepo-feature-flags-legacy';
import { setLocalExperiments } from '@frontend/statsig';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { renderRoute } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';
import { navigationRef } from '../../../base/navigation/navigationRef';
import { queryClient } from '../../../base/queryClient';

const { calls, fault, endFaults } = runSandbox();
/** So that a test has only the offers that it is about. */
const WITHOUT_OTHERS = {
  bixobacksEnabled: false,
  isReferralFlowEnabled: false,
  rewardsSpinToWinExperiment: 'control',
};
// Runs ahead of the test's own code, so flags that a test sets come after these.
beforeEach(() => {
  setMockedFlags(WITHOUT_OTHERS);
  setLocalExperiments({ enable_loyalty: false });
});
// Runs after a failed test too, so a fault cannot leak into the next one.
afterEach(() => endFaults());

/**
 * A small plan with a $10 reward. The spread is shallow: a `reward` in `changes` replaces the
 * default one entirely.
 */
const plan = (name: string, changes: object = {}) => ({
  name,
  plan_type: 'promotion',
  conditions: [],
  reward: { asset_transfer: { asset: 'USD', amount: '10' } },
  ...changes,
});
/**
 * Takes `unknown` so that tests can send entries that are no plans at all.
 */
const openHubWith = async (...result: unknown[]) => {
  await fault({ route: 'GET /rewards/incentives', body: { result, errors: [] } });
  return renderRoute('RewardsHub', { customer: 'demo@vorlan.test' });
};
/**
 * Rejects when no button turns up, so a hub that shows nothing fails the test and does not count
 * as zero.
 */
const findDetailsButtons = () => screen.findAllByRole('button', { name: /^See details/ });
/**
 * Waits until the old hub's heading is gone before opening the next one; otherwise later queries
 * could match the screen that is being left.
 */
async function visitAgain() {
  act(() => navigationRef.current?.goBack());
  await waitFor(() => expect(screen.queryByText('Rewards for you')).toBeNull());
  act(() => navigationRef.current?.navigate('RewardsHub'));
}

test('a plan that the app cannot read is left out, and no other with it', async () => {
  await openHubWith(
    null,
    { name: 'broken' },
    plan('dances', { plan_type: 'dance', conditions: [{ dances: 3 }], reward: { cake: 1 } }),
    plan('bad_end', { plan_expiry_date: 'soon', expiry: { seconds: 'many' } }),
    plan('good'),
  );
  // Five entries go in and three buttons come out: two are dropped without taking the rest along.
  // If one bad entry spoiled the whole list, there would be none.
  expect(await findDetailsButtons()).toHaveLength(3);
});

test('each visit features the next offer, and the last one stands among the others', async () => {
  setMockedFlags({ depositMatchIncentiveEnabled: 'ON' });
  await openHubWith(plan('deposit-match-cash', { plan_expiry_date: '2101-01-01' }), plan('gift'));
  // The number of buttons reveals which offer is featured. With the deposit match in the large
  // card, it and the gift have a button each, which makes 2. With the gift featured, the deposit
  // match becomes a row without one, which leaves 1. The third visit starts the round again.
  const counts: number[] = [];
  for (const _visit of [1, 2, 3]) {
    counts.push((await findDetailsButtons()).length);
    await visitAgain();
  }
  // Among the others, a deposit match is a row without a button.
  expect(counts).toEqual([2, 1, 2]);
});

// Two separate limits are pinned down. The way to all appears between three and four rewards,
// while seven are cut to five. With four, the link is therefore there although all four are
// already shown.
test.each([
  [1, 1, false],
  [3, 3, false],
  [4, 4, true],
  [7, 5, true],
])(
  'of %i completed rewards the hub shows %i, and a way to all: %s',
  async (count, shown, hasAll) => {
    const instance = { reward_status: 'granted', completed: true, expired: false };
    await openHubWith(
      ...Array.from({ length: count }, (_, index) => plan(`${index}`, { instance })),
    );
    expect(await screen.findAllByRole('button', { name: /Reward offer/ })).toHaveLength(shown);
    // `queryByRole` gives null for a missing button where `getByRole` would throw, so one line
    // covers both outcomes.
    expect(screen.queryByRole('button', { name: 'See all: Completed' }) !== null).toBe(hasAll);
  },
);

test('without an answer the hub says so, tries again, and closes to Home', async () => {
  await fault({ route: 'GET /rewards/incentives', status: 503 });
  await renderRoute('RewardsHub', { customer: 'demo@vorlan.test' });
  await screen.findByText('We couldn’t load your rewards');
  fireEvent.click(screen.getByRole('button', { name: 'Close' }));
  await waitFor(() => expect(screen.queryByText('We couldn’t load your rewards')).toBeNull());

  // The fault is still in force, so opening the hub again brings back the error and its retry
  // button.
  act(() => navigationRef.current?.navigate('RewardsHub'));
  const retry = await screen.findByRole('button', { name: 'Try again' });
  // Must precede the click, or the retry would meet the same 503.
  await endFaults();
  fireEvent.click(retry);
  await screen.findByText('Rewards for you');
});

test('a list of completed rewards that could not be loaded is not called empty', async () => {
  // A failed request also leaves no rewards to list, so the screen has to tell this case apart
  // from a true empty answer.
  await fault({ route: 'GET /rewards/incentives', status: 503 });
  await renderRoute('RewardsHubCompleted', { customer: 'demo@vorlan.test' });
  await screen.findByText('We couldn’t load your rewards');
});

test('what editors want featured comes first', async () => {
  setMockedFlags({ depositMatchIncentiveEnabled: 'ON' });
  configureContentSdk({ baseUrl: window.location.origin });
  // Names the second of the two plans. Without this setting the deposit match would be featured
  // first, as the test of repeated visits shows.
  const settings = { app: { value: 'consumer' }, featuredItemIds: { value: ['gift'] } };
  await fault({ route: 'GET /api/cms/data', body: { dataset: settings } });
  await openHubWith(plan('deposit-match-cash', { plan_expiry_date: '2101-01-01' }), plan('gift'));
  // The large card says it in words, and the row of the deposit match has no button.
  await waitFor(async () => expect(await findDetailsButtons()).toHaveLength(1));
});

// Both cases follow the same steps and differ in the referral answer. Without an enrolment the
// competition gets its turn; with a pending referral reward, that reward takes the place on the
// second visit.
test.each([
  ['editors can feature a competition, which no slot stands for', 'not_enrolled', true],
  [
    'what editors name waits for the reward of a friend’s invitation',
    {
      enrolled: {
        name: 'invited',
        code: 'friend',
        status: 'pending',
        eligible_regions: [],
        conditions: [{ combined_trade_volume: { asset: 'USD', amount: '100' } }],
        current_reward: 'nothing',
        max_reward: { asset_transfer: { asset: 'USD', amount: '25' } },
      },
    },
    false,
  ],
])('%s', async (_case, result, isFeatured) => {
  setMockedFlags({ depositMatchIncentiveEnabled: 'ON', isReferralFlowEnabled: true });
  configureContentSdk({ baseUrl: window.location.origin });
  await fault({ route: 'GET /referrals/enrolled', body: { result, errors: [] } });
  await renderRoute('RewardsHub', { customer: 'collector@vorlan.test' });
  await screen.findByText('We match your deposit');
  // The first visit belongs to the deposit match, so the offer in question shows up only on the
  // next one.
  await visitAgain();
  // Waiting for the expected text first gives the following check its worth, since an unfinished
  // hub would lack the competition as well.
  await screen.findByText(isFeatured ? /Win a share of/ : 'One step to go.');
  expect(screen.queryByText(/Win a share of/) !== null).toBe(isFeatured);
});

test('a competition and a deposit match that are over invite nobody', async () => {
  setMockedFlags({
    depositMatchIncentiveEnabled: 'ON',
    rewardsHubTradingCompetitionsEnabled: true,
  });
  configureContentSdk({ baseUrl: window.location.origin });
  // One hour before the present, in milliseconds, so both plans have ended whenever the test runs.
  const plan_expiry_date = new Date(Date.now() - 3_600_000).toISOString();
  await openHubWith(
    plan('deposit-match-spring', { plan_expiry_date }),
    plan('cup', {
      plan_expiry_date,
      plan_type: 'trading_challenge',
      trading_challenge_plan_info: {},
    }),
  );
  await screen.findByText('We match your deposit');
  // The missing invitation proves something only when no query is left that could still bring it.
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  // One for each plan: ended offers stay listed and are marked.
  expect(screen.getAllByText('Ended')).toHaveLength(2);
  expect(screen.queryByText(/Win a share of/)).toBeNull();
});

test('competitions that editors wrote nothing of have no heading', async () => {
  configureContentSdk({ baseUrl: window.location.origin });
  // Stands for editors' content that is absent, while the customer's competitions still come from
  // the sandbox.
  await fault({ route: 'GET /api/cms/data', body: { dataset: null } });
  await renderRoute('RewardsHub', { customer: 'collector@vorlan.test' });
  await screen.findByText('Rewards for you');
  // The heading could otherwise be missing merely because the data is still on its way.
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  expect(screen.queryByText('Competitions')).toBeNull();
});

test('a damaged answer about referrals holds up no other reward', async () => {
  setMockedFlags({ isReferralFlowEnabled: true });
  // `enrolled` is a number here, where a readable answer holds an object with a name, a status and
  // conditions.
  await fault({ route: 'GET /referrals/enrolled', body: { result: { enrolled: 1 }, errors: [] } });
  await openHubWith(plan('gift'));
  await screen.findByRole('button', { name: 'See details: Reward offer' });
});

test('what a card asks for again takes the hub away no more', async () => {
  setMockedFlags({ isReferralFlowEnabled: true });
  const route = 'GET /referrals/enrolled';
  await fault({ route, status: 503 });
  await renderRoute('RewardsHub', { customer: 'demo@vorlan.test' });
  const card = await screen.findByRole('button', { name: 'See details: Get $25 for each friend' });
  // Taken once the card is visible, as the base for the upper limit below.
  const before = await calls(route);
  await waitFor(async () => expect(await calls(route)).toBeGreaterThan(1));
  // Checks the very element found earlier. Had the hub been replaced by a loading state and drawn
  // again, an equal card would exist but this one would be detached.
  expect(card.isConnected).toBe(true);
  // Permits at most two further calls: from 1, the counts 2 and 3 pass and 4 fails. A card that is
  // mounted again and again, asking each time, would exceed this.
  expect(await calls(route)).toBeLessThan(before + 3);
});

test('offers that cannot be loaded are told in their place, beside what has come', async () => {
  setMockedFlags({ isReferralFlowEnabled: true });
  await fault({ route: 'GET /rewards/incentives', status: 503 });
  await renderRoute('RewardsHub', { customer: 'demo@vorlan.test' });
  await screen.findByRole('button', { name: 'See details: Get $25 for each friend' });
  // `getByText` throws when nothing matches, so this line is a check in itself: the heading stays
  // despite the failed request.
  screen.getByText('Rewards for you');
  const retry = screen.getByRole('button', { name: 'Try again' });
  // Ended before the click, so that the retry can succeed and its button disappear.
  await endFaults();
  fireEvent.click(retry);
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Try again' })).toBeNull());
  await findDetailsButtons();
});

test('a card tells neither progress nor a reward that the backend doesn’t', async () => {
  // Says that the condition is not met, but gives no amount reached, so there is no progress to
  // show towards the $500.
  const instance = { reward_status: 'incomplete', condition_progress: [{ completed: false }] };
  const volume = { asset: 'USD', amount: '500' };
  const value = { from: 'USD', to: 'BTC', amount: '1000' };
  const distributions = [{ probability_percentage: '1', value }];
  const granted = { reward_status: 'granted', completed: true };
  await openHubWith(
    plan('joined', { conditions: [{ spot_trade_volume: volume }], instance }),
    plan('paid', { instance: granted }),
    plan('drawn', { instance: granted, reward: { dynamic_payout: { distributions } } }),
    plan('lost', { instance: { ...granted, reward_status: 'suspended' } }),
  );
  await screen.findAllByRole('button', { name: /Reward offer/ });
  // Three of the four plans carry the default $10 reward, yet the bare amount may appear just
  // once.
  expect(screen.getAllByText('$10')).toHaveLength(1);
  // `$1,000` would be a possible prize presented as the one received, and a text ending in `of
  // $500` would be progress that nobody reported.
  expect(screen.queryByText(/^\$1,000$|of \$500$/)).toBeNull();
});

test.each([
  ['waiting', 'incomplete', 'Buy for $100, protected', 'we pay back up to $50 of the loss.'],
  ['suspended_deficit', 'suspended', 'Not eligible', undefined],
])('a cover that is %s and %s promises what it pays', async (state, status, text, promise) => {
  // The two amounts differ so that a mix-up shows: 100 belongs in the heading as the spend, 50 in
  // the promise as the most that is paid back.
  const terms = { asset: 'USD', spend_amount: '100', max_reimbursement_amount: '50' };
  await openHubWith(
    plan('cover', {
      reward: 'nothing',
      loss_protection: { ...terms, eligible_assets: ['BTC'] },
      instance: { reward_status: status, loss_protection: { first_trade: { state } } },
    }),
  );
  await screen.findByText(text);
  const body = screen.queryByText(/we pay/)?.textContent;
  // Compares only what follows the last comma and space, so the sentence before it may vary. When
  // no text contains "we pay", `body` is undefined and so is the result, which is what the
  // suspended case expects.
  expect(body?.split(', ').at(-1)).toBe(promise);
});
