/*
 * Tests how raw referral plans are mapped, and what is then worked out from them: news to
 * announce, sums, draws, levels, fees and lengths. Small builders fill in defaults, so a test
 * states little more than the fields it depends on. Plans are called 'plan' unless a test renames
 * them, and that name is also the key under which the preferences keep what has been seen.
 */
import { addLogSink } from '@frontend/logger';
import type { EnrolledReferralPlan, ReferralPlan } from '@frontend/zweb-internal-handlers';
import { renderHook } from '@testing-library/react';
import {
  getDuration,
  getFormattedDuration,
  getMaxFeePercentage,
  getReferralChangeType,
  getReferralPlanType,
  mapRefereePlan,
  mapReferrerPlan,
  type ReferralCondition,
  type ReferralsUiPreferences,
  summarizePlansReward,
  useGetConditionsByType,
  useGetMilestonesWithProgress,
  useGetTradeConditionAmount,
  useReferrerRewardsToSpin,
} from '.';
import { markAsSeen } from './useReferralsPreferences';

/**
 * A reward as the server sends it, with its amount as text; `paid` builds the mapped form, with a
 * number.
 */
const transfer = (amount: string, asset = 'USD') => ({ asset_transfer: { asset, amount } });
const paid = (amount: number, asset = 'USD') =>
  ({ type: 'assetTransfer', asset, amount, class: 'currency' }) as const;
const NOTHING = { type: 'nothing' } as const;

const plan = (details: Partial<ReferralPlan> = {}): ReferralPlan => ({
  name: 'plan',
  code: 'code',
  eligible_regions: [],
  conditions: [],
  reward_per_user: transfer('25'),
  ...details,
});

/**
 * The details are spread last, so they can replace the pending status. The account counts as not
 * verified.
 */
const enrolled = (details: Partial<EnrolledReferralPlan>) =>
  mapRefereePlan({ ...plan(), status: 'pending', ...details }, false);

// Precedence is what these rows fix: `is_kol_plan` takes a plan out of the revenue shares, so the
// affiliate flag decides; `revshare` means nothing under another kind; and `revshare_summary`
// beats the affiliate flag.
test.each<[Parameters<typeof getReferralPlanType>[0], string]>([
  [{ kind: 'referral', revshare: {} }, 'revshare'],
  [{ kind: 'referral', revshare: { is_kol_plan: true }, is_affiliate_plan: true }, 'affiliate'],
  [{ kind: 'incentive', revshare: {}, is_tokenized: true }, 'tokenized'],
  [{ revshare_summary: {}, is_affiliate_plan: true }, 'revshare'],
  [{}, 'default'],
])('the plan %j is of type %s', (raw, type) => {
  expect(getReferralPlanType(raw)).toBe(type);
});

test('a referrer’s plan says how far it has come, and what is left', () => {
  // Of 50.3 at most, 50.1 is paid, which leaves 0.2. The other plan's 0.2 is then added to both
  // sums, giving 50.3 and 50.5. Plain floating-point subtraction would not give exactly 0.2.
  const mapped = mapReferrerPlan(
    plan({
      referrer_limits: { current: 2, maximum: 2 },
      current_reward: transfer('50.1'),
      max_reward: transfer('50.3'),
    }),
    [plan({ current_reward: transfer('0.2') })],
    'FRIENDLY',
  );
  expect(mapped).toMatchObject({
    code: 'FRIENDLY',
    isMaxedOut: true,
    hasProgress: true,
    hasRandomizedRewardAmount: false,
    remainingReward: paid(0.2),
    summarizedPlansReward: { current: { amount: 50.3 }, max: { amount: 50.5 } },
  });
});

test('a referee’s account may be verified before the plan knows', () => {
  // The raw plan reports no progress, so the second argument alone makes the difference.
  const raw = { ...plan({ conditions: ['account_verified'] }), status: 'pending' as const };
  expect(mapRefereePlan(raw, false).conditions[0]?.isCompleted).toBe(false);
  expect(mapRefereePlan(raw, true).conditions[0]?.isCompleted).toBe(true);
});

const seen = (referrer: object): ReferralsUiPreferences => ({ plans: { plan: { referrer } } });
const completed = enrolled({ status: 'completed', current_reward: transfer('10') });
const earning = mapReferrerPlan(plan({ current_reward: transfer('25') }));
/**
 * No reward is paid here, so only the number of friends can be news; 10 of 10 also makes the plan
 * maxed out.
 */
const sharing = mapReferrerPlan(
  plan({ kind: 'referral', revshare: {}, referrer_limits: { current: 10, maximum: 10 } }),
);

// Preferences without `plans` silence everything, even an expiry, while an empty `plans` means
// that nothing has been told yet. News for the referee comes first, then the default plan, then
// the special event. To reach a later one, a row marks the earlier news as seen: 10 paid and 10
// seen, or 25 and 25. For the revenue share, 9 friends seen out of 10 is news, and 10 out of 10 is
// not.
test.each<[string | undefined, Parameters<typeof getReferralChangeType>[0]]>([
  [undefined, { refereePlan: enrolled({ status: 'expired' }), preferences: {} }],
  ['refereeExpired', { refereePlan: enrolled({ status: 'expired' }), preferences: { plans: {} } }],
  ['refereeEarned', { refereePlan: completed, preferences: { plans: {} } }],
  [
    'referrerEarned',
    {
      refereePlan: completed,
      referrerPlans: { defaultPlan: { ...earning, name: 'other' } },
      preferences: { plans: { plan: { referee: { totalPaidAmountSeen: 10 } } } },
    },
  ],
  [
    'referrerSpecialEventEarned',
    {
      referrerPlans: { defaultPlan: earning, specialEventPlan: { ...earning, name: 'special' } },
      preferences: seen({ totalPaidAmountSeen: 25 }),
    },
  ],
  [
    'referrerMaxBonusReached',
    { referrerPlans: { defaultPlan: sharing }, preferences: seen({ lastSeenReferralCount: 9 }) },
  ],
  [
    undefined,
    { referrerPlans: { defaultPlan: sharing }, preferences: seen({ lastSeenReferralCount: 10 }) },
  ],
])('%s is announced', (change, facts) => {
  expect(getReferralChangeType(facts)).toBe(change);
});

test('a mark leaves the others as they are', () => {
  // The merge goes down to the single mark: the expiry stays beside the new amount, and the plan
  // 'other' is untouched.
  const before = { plans: { plan: { referee: { isPlanExpiredSeen: true } }, other: {} } };
  expect(markAsSeen(before, 'plan', { referee: { totalPaidAmountSeen: 5 } })).toEqual({
    plans: { plan: { referee: { isPlanExpiredSeen: true, totalPaidAmountSeen: 5 } }, other: {} },
  });
});

// Amounts of one asset are added exactly, so 0.1 and 0.2 make 0.3. A zero gives way to the other
// asset. When both are above zero and the assets differ, the plan's own reward stands alone and
// errors are logged; there are two, with both the current and the largest reward to sum up.
test.each([
  [paid(10), transfer('0', 'BTC'), { asset: 'USD', amount: 10 }, 0],
  [paid(0), transfer('5', 'BTC'), { asset: 'BTC', amount: 5 }, 0],
  [paid(0.1), transfer('0.2'), { asset: 'USD', amount: 0.3 }, 0],
  [paid(10), transfer('5', 'BTC'), { asset: 'USD', amount: 10 }, 2],
])('%j and %j make %j', (reward, current_reward, sum, errors) => {
  const log = jest.fn();
  const stop = addLogSink(log);
  const { current } = summarizePlansReward({
    currentReward: reward,
    maxReward: reward,
    otherEligiblePlans: [{ current_reward }],
  });
  // The sink is removed before the checks, so a failing one can't leave it behind for the next
  // case.
  stop();
  expect(current).toMatchObject(sum);
  expect(log).toHaveBeenCalledTimes(errors);
});

const step = (details: Partial<ReferralCondition>): ReferralCondition => ({
  type: 'trade',
  isCompleted: false,
  reward: NOTHING,
  ...details,
});

test('what pays comes open steps first, and what only opens the way goes once it is done', () => {
  // `deposit` is in fact an open step of the default type 'trade'; the grouping looks at reward
  // and completion, not at the type.
  const [verify, deposit] = [step({ type: 'verifyAccount', isCompleted: true }), step({})];
  const [first, second] = [step({ reward: paid(1), isCompleted: true }), step({ reward: paid(2) })];
  const { result } = renderHook(() => useGetConditionsByType([verify, deposit, first, second]));
  expect(result.current).toEqual({ preConditions: [deposit], rewardConditions: [second, first] });
});

test('the next level is the one after as many as are done', () => {
  const level = (amount: number, progress: number, isCompleted: boolean) =>
    step({ trade: { asset: 'USD', amount, progress }, isCompleted, reward: paid(5) });
  // The second level isn't done although the third is. Two are done, so the third counts as next,
  // with 1000 − 250.5 = 749.5 to go, rounded to 750. Two rewards of 5 add up to 10.
  const milestones = [level(100, 100, true), level(500, 500, false), level(1000, 250.5, true)];
  const condition = step({ type: 'tradeLevels', milestones });
  const { result } = renderHook(() => useGetMilestonesWithProgress(condition));
  expect(result.current).toMatchObject({
    hasCompletedAtLeastOneLevel: true,
    isInProgress: true,
    lastMilestoneCompletedIndex: 1,
    cumulativeRewardCompleted: paid(10),
    remainingVolumeForNextReward: { asset: 'USD', amount: 750 },
  });
  // The volume is that of the first level even though it is done already.
  expect(renderHook(() => useGetTradeConditionAmount(condition)).result.current?.amount).toBe(100);
});

test('draws are shown once, the oldest first', () => {
  // A draw with a single outcome at 100 percent, so that only the dates tell the draws apart.
  const drawn = (created_at: string) => ({
    created_at,
    reward: {
      dynamic_payout: {
        distributions: [
          { probability_percentage: '100', value: { from: 'USD', to: 'BTC', amount: '10' } },
        ],
      },
    },
  });
  // Out of order, with one day before the last payout seen and one equal to it. Only later days
  // remain, so the 2nd is left out and the 3rd and 4th come back sorted.
  const days = ['2026-01-03', '2026-01-01', '2026-01-02', '2026-01-04'];
  const referrer = mapReferrerPlan(plan({ paid_rewards: days.map(drawn) }));
  const { result } = renderHook(() =>
    useReferrerRewardsToSpin(referrer, { referrer: { lastPayoutDateSeen: '2026-01-02' } }),
  );
  expect(result.current.map(({ createdAt }) => createdAt)).toEqual(['2026-01-03', '2026-01-04']);
});

test('the highest fee share is the highest that is paid where the customer lives', () => {
  const fees = {
    spotTrading: { percentage: '0.1', blockedGeos: [] },
    ptlTrading: { percentage: '0.2', blockedGeos: ['US:CA'] },
    marginTrading: { percentage: '0.3', blockedGeos: ['US'] },
  };
  const highest = (country?: string, province?: string) =>
    getMaxFeePercentage({ fees, country, province });
  // 'US:CA' blocks one province and 'US' the whole country. The first customer is left with 0.1,
  // the second also gets 0.2, and without a country nothing is blocked, so 0.3 wins.
  expect([highest('US', 'CA'), highest('US', 'WY'), highest()]).toEqual([0.1, 0.2, 0.3]);
  // With no fees the answer is 0, where a bare `Math.max()` would give -Infinity.
  expect(getMaxFeePercentage({ fees: {}, country: 'US', province: undefined })).toBe(0);
});

test('a plan’s length is told in months, and a short one’s in days', () => {
  const dates = { enrollDate: '2026-01-01', expiryDate: '2027-01-01' };
  expect(getFormattedDuration(dates, 'en-US', 'months')).toBe('12 months');
  // A day has 86,400 seconds, so this length is 30 days; no unit is passed here.
  expect(getFormattedDuration({ durationSeconds: 86_400 * 30 }, 'en-US')).toBe('30 days');
  // With neither dates nor a length, the text is empty.
  expect(getFormattedDuration({}, 'en-US')).toBe('');
  expect(getDuration(dates, 'days')).toBe(365);
});
