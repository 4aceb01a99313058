/*
 * Tests the screen for inviting friends through the whole app, and chooseAnnouncement directly.
 * The sandbox supplies customers and plans; openPlan overrides the plans where a test needs
 * particular terms. What the customer has seen or done is kept in referralsFeedback, outside the
 * backend, so both are reset before each test. Many cases check that a text is absent, and first
 * wait for another text so that the absence means something.
 */
import { setMockedFlags } from '@frontend/monorepo-feature-flags-legacy';
import { mapReferrerPlan } from '@frontend/rewards-core';
import { referralsFeedback } from '@frontend/rewards-mobile';
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { renderRoute } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';
import { getCurrentRoute } from '../../base/navigation/navigationRef';
import { chooseAnnouncement } from './useReferralsStatusSheetsEffect';

const backend = runSandbox();
const customer = 'demo@vorlan.test';

beforeEach(async () => {
  await backend.reset();
  // The record is a module object that backend.reset doesn't touch; counts from one test would
  // otherwise change who is asked in the next.
  referralsFeedback.reset();
});

const press = async (name: string | RegExp) =>
  fireEvent.click(await screen.findByRole('button', { name }));
const expectRoute = (name: string) => waitFor(() => expect(getCurrentRoute()).toBe(name));

test('whoever has looked twice and invited nobody is asked for the reason, once', async () => {
  // Two earlier views are noted without opening the screen twice. The other fields keep their
  // values through the spread.
  referralsFeedback.set((record) => ({ ...record, referralsViewedTimes: 2 }));
  await renderRoute('Referrals', { customer });
  await screen.findByText('Get $25 for each friend');
  await press('Back');
  await expectRoute('ReferralsFeedbackView');
  fireEvent.click(await screen.findByText('I’ll do it later'));
  await press('Send');
  await expectRoute('HomeTabs');
  // This mark is what keeps the question from being asked again.
  expect(referralsFeedback.get().feedbackSeen).toBe(true);
});

test('nobody is asked why they invited nobody who has friends there, or copied the link', async () => {
  referralsFeedback.set((record) => ({ ...record, referralsViewedTimes: 2 }));
  // The same two views as above, but this customer already has friends there, so leaving goes
  // straight home.
  await renderRoute('Referrals', { customer: 'inviter@vorlan.test' });
  await screen.findByText('Your code');
  await press('Back');
  await expectRoute('HomeTabs');
  await renderRoute('Referrals', { customer });
  await press('Copy link');
  // Waits until the copy is recorded; going back sooner could still bring up the question.
  await waitFor(() => expect(referralsFeedback.get().hasInvited).toBe(true));
  await press('Back');
  await expectRoute('HomeTabs');
});

test('as a step of the first days, it can be skipped, and passes where nothing is offered', async () => {
  const params = { withinOnboardingEngageFlow: true, isSpecialEventPlan: false };
  await renderRoute('Referrals', { customer, params });
  await press('Not now');
  await expectRoute('HomeTabs');
  // Nothing is pressed here. This customer has no plan on offer, so the effect in
  // ReferralsWithinEngageFlow moves on by itself.
  await renderRoute('Referrals', { customer: 'dutch@vorlan.test', params });
  await expectRoute('HomeTabs');
});

test('while a failed read is tried again, its message and button stay', async () => {
  // Has no limit on its use, so the first retry fails as well. Only endFaults below lets the
  // second one through.
  await backend.fault({ route: 'GET /referrals/plans', status: 500 });
  await renderRoute('Referrals', { customer });
  const retry = await screen.findByRole('button', { name: 'Try again' });
  fireEvent.click(retry);
  // The same element is watched from busy to idle. If a loading view took its place during the
  // read, the held button would never become busy and the test would fail.
  await waitFor(() => expect(retry.getAttribute('aria-busy')).toBe('true'));
  await waitFor(() => expect(retry.getAttribute('aria-busy')).toBeNull());
  await backend.endFaults();
  fireEvent.click(retry);
  await screen.findByText('Get $25 for each friend');
});

test('an experiment offers the plan of an event beside the usual one', async () => {
  // The event's plan needs both: the backend must offer it, and the flag below must put the
  // customer in its group.
  await backend.situations({ [customer]: ['referralSpecialEvent'] });
  setMockedFlags({ specialEventReferralPlanBucketExperiment: 'winter-special' });
  await renderRoute('Referrals', { customer, params: { isSpecialEventPlan: true } });
  await screen.findByText('Get $50 for each friend');
  expect(screen.getByText(/^Ends on /)).toBeTruthy();
});

test('who can invite only under an event’s plan finds it from everywhere', async () => {
  // No params are passed, unlike in the test before: the plan has to be found on a plain visit.
  setMockedFlags({ specialEventReferralPlanBucketExperiment: 'invite-a-friend' });
  await renderRoute('Referrals', { customer });
  await screen.findByText('Get $25 for each friend');
});

async function openPlan(details: object, ...others: object[]) {
  const offered = {
    name: 'plan',
    code: 'code',
    eligible_regions: ['US'],
    conditions: [],
    reward_per_user: { asset_transfer: { asset: 'USD', amount: '30' } },
    ...details,
  };
  // Each further plan starts as a copy of the first, details included, and differs by its name and
  // by what is passed for it.
  const result = [offered, ...others.map((other) => ({ ...offered, name: 'other', ...other }))];
  await backend.fault({ route: 'GET /referrals/plans', body: { errors: [], result } });
  await renderRoute('Referrals', { customer });
}

test('a promotion that is over tells no end', async () => {
  // Long past, so the screen must drop the line with the end but still offer the $30.
  await openPlan({ special_promotion_expiration_date: '2024-01-31T00:00:00Z' });
  await screen.findByText('Get $30 for each friend');
  expect(screen.queryByText(/^Ends on /)).toBeNull();
});

test.each([
  [{}, /^Earned/],
  [{ current_reward: { asset_transfer: { asset: 'USD', amount: '30' } } }, /^of /],
  [{ current_reward: { lottery_tickets: { tickets_per_unit: 1 } } }, /^Earned/],
])('a plan with a friend and %j doesn’t tell what isn’t known', async (details, unknown) => {
  // One friend has joined, yet the amounts are incomplete: no reward at all, $30 without a known
  // total, or lottery tickets that have no value in money. The pattern /^of / is anchored, so it
  // doesn't catch '1 of 5 friends'.
  await openPlan({ referrer_limits: { current: 1, maximum: 5 }, ...details });
  await screen.findByText('1 of 5 friends');
  expect(screen.queryByText(unknown)).toBeNull();
});

test('a higher share is promised only where the customer gets it', async () => {
  // The share on tokenized stocks is higher, 0.3 against 0.2, but blocked in the US. The screen
  // must not advertise it.
  const referrer_fees = {
    ptl_trading: { percentage: '0.2' },
    tokenized_equity_ptl_trading: { percentage: '0.3', blocked_geos: ['US'] },
  };
  const payout = { interval: '7 days', currency: 'USD' };
  await openPlan({
    kind: 'referral',
    revshare: {},
    reward_per_user: { revshare: { referrer_fees, payout } },
  });
  await screen.findByText('No limit to what you earn, paid in USD');
  expect(screen.queryByText(/higher share/)).toBeNull();
});

test('a friend whose first levels have paid is told by what they brought', async () => {
  const borrower = 'borrower@vorlan.test';
  // The friends are added first, and the clock is then moved on before the screen reads them.
  await backend.control('addFriends', { email: borrower });
  await backend.advanceClock(1000);
  await renderRoute('Referrals', { customer: borrower });
  await screen.findByText('+$30');
  expect(screen.queryByText('Needs to trade')).toBeNull();
});

const reward = { asset_transfer: { asset: 'USD', amount: '25' } };

test('what another plan has paid is told, though nothing is known of this one', async () => {
  // The first plan has a friend but no reward, and the second carries $25. As a friend is worth
  // $30 here, the $25 can only come from what the other plan has paid.
  await openPlan({ referrer_limits: { current: 1, maximum: 5 } }, { current_reward: reward });
  await screen.findByText('$25');
});

test('a friend’s plan that gives back none of the fees invites without promising 0%', async () => {
  // The share names when and in what currency it pays, but no percentages. The invitation has to
  // fall back to a text without a number.
  const payout = { interval: '7 days', currency: 'USD' };
  const referrerPlan = mapReferrerPlan({
    name: 'plan',
    code: 'code',
    eligible_regions: [],
    conditions: [],
    reward_per_user: { revshare: { payout } },
  });
  await renderRoute('ReferralWelcomeBonusPanel', { params: { referrerPlan } });
  await screen.findByText('A friend has invited you');
});

/**
 * One friend of at most one, and $25 paid: the same plan serves for a reward just earned and for a
 * limit just reached.
 */
const plan = mapReferrerPlan({
  name: 'plan',
  code: 'code',
  eligible_regions: [],
  conditions: [],
  reward_per_user: reward,
  current_reward: reward,
  referrer_limits: { current: 1, maximum: 1 },
});

test.each([
  ['referrerEarned', 'ReferralsPlanEarnedPanel', 'plan'],
  ['referrerMaxBonusReached', 'ReferrerLimitReachedPanel', 'plan'],
  ['referrerSpecialEventEarned', 'ReferralsPlanEarnedPanel', 'event'],
] as const)('%s is told by %s, and marked for %s', (change, route, planName) => {
  // The event's plan is a copy with another name, so only planName shows which of the two was
  // chosen.
  const referrerPlans = { defaultPlan: plan, specialEventPlan: { ...plan, name: 'event' } };
  // `seen` is what gets remembered once the news is told: $25 paid and one friend. Later news is
  // measured from there.
  expect(chooseAnnouncement(change, { referrerPlans })).toMatchObject({
    route,
    planName,
    seen: { referrer: { totalPaidAmountSeen: 25, lastSeenReferralCount: 1 } },
  });
});

test('only what was paid since the last news is told', () => {
  // Keyed by the plan's name, then by role. Of the $25 paid, $10.1 was already told, which leaves
  // 25 − 10.1 = 14.9 as news.
  const preferences = { plans: { plan: { referrer: { totalPaidAmountSeen: 10.1 } } } };
  const news = { referrerPlans: { defaultPlan: plan }, preferences };
  expect(chooseAnnouncement('referrerEarned', news)?.params).toMatchObject({
    earned: { asset: 'USD', amount: 14.9 },
  });
});
