/*
 * Checks how plans, conditions, rewards, statuses and expiry dates are mapped, through the
 * functions that the folder's index exports. Small builders make a bare plan or enrolment, and a
 * case changes just the fields that it is about. Time is frozen at `NOW`, and expiry dates are
 * written as offsets from it, so the edges can be tested to the millisecond.
 */
import type { IncentivePlan } from '@frontend/zweb-internal-handlers';
import * as model from './index';

const NOW = Date.parse('2026-03-01T12:00:00Z');
/**
 * A negative offset gives a moment in the past.
 */
const at = (offset: number) => new Date(NOW + offset).toISOString();
const HOUR = 3_600_000;
const DAY = 24 * HOUR;

// The fake timers replace `Date` as well, so code that reads the clock itself also sees `NOW`.
beforeEach(() => jest.useFakeTimers({ now: NOW }));
afterAll(() => jest.useRealTimers());

const plan = (changes: Partial<IncentivePlan> = {}): IncentivePlan => ({
  name: 'plan',
  plan_type: 'trade_and_get',
  conditions: [],
  reward: 'nothing',
  ...changes,
});
type Enrolment = NonNullable<IncentivePlan['instance']>;
/**
 * An enrolment that has earned nothing yet and has not ended.
 */
const enrolled = (changes: Partial<Enrolment> = {}): Enrolment => ({
  reward_status: 'incomplete',
  completed: false,
  expired: false,
  ...changes,
});

/**
 * The two durations differ, so the result shows which one was read: a minute before joining, an
 * hour after.
 */
const whitelist = { whitelist_expiry_seconds: 60, enrollment_expiry_seconds: 3600 };

// The rows show which source wins. A fixed date beats seconds and is passed on unread, even as
// "whenever"; seconds beat the plan's own date, and so does the end of the enrolment. Seconds that
// are no number give no date at all.
test.each<[string, Partial<IncentivePlan>, string | undefined]>([
  ['a date', { expiry: { fixed: 'whenever', seconds: 60 } }, 'whenever'],
  ['seconds', { expiry: { seconds: 60 }, plan_expiry_date: at(DAY) }, at(60_000)],
  ['seconds on a list', { expiry: { whitelist_seconds: 60 } }, at(60_000)],
  ['a list, before joining', { expiry: { whitelist } }, at(60_000)],
  ['a list, once joined', { expiry: { whitelist }, instance: enrolled() }, at(HOUR)],
  ['no number', { expiry: { seconds: 'soon' as unknown as number } }, undefined],
  [
    'the enrolment',
    { instance: enrolled({ expires_on: at(HOUR) }), plan_expiry_date: at(DAY) },
    at(HOUR),
  ],
  ['the plan', { expiry: {}, instance: enrolled(), plan_expiry_date: at(DAY) }, at(DAY)],
  ['nothing', {}, undefined],
])('a plan whose end is given by %s', (_name, changes, end) => {
  expect(model.getIncentiveExpiryDate(plan(changes), NOW)).toBe(end);
});

// The last entry is the status of a plan that pays per milestone, left out where it is the same. A
// plan with 0 ms left is still open, and with -1 it has expired. A granted reward stays completed
// after the end, while a scheduled one is pending, or completed if there are milestones.
test.each<[Partial<Enrolment> | undefined, number, string, string?]>([
  [undefined, 0, 'notEnrolled'],
  [undefined, -1, 'expired'],
  [{}, 0, 'enrolled'],
  [{}, -1, 'expired'],
  [{ expired: true }, DAY, 'expired'],
  [{ reward_status: 'granted', completed: true }, -DAY, 'completed'],
  [{ reward_status: 'scheduled', completed: true }, -DAY, 'pendingPayout', 'completed'],
  [{ reward_status: 'suspended', completed: true }, DAY, 'ineligible'],
  [{ reward_status: 'wash_trading_suspended' }, DAY, 'ineligible'],
])('%j, with %i ms left, is %s', (instance, left, status, withMilestones = status) => {
  // An undefined instance has to stay undefined, since it means that the customer never joined;
  // `{}` becomes an enrolment with the default fields.
  const subject = plan({ instance: instance && enrolled(instance), plan_expiry_date: at(left) });
  expect(model.getPlanStatus(subject, { hasMultipleRewards: false }, NOW)).toBe(status);
  expect(model.getPlanStatus(subject, { hasMultipleRewards: true }, NOW)).toBe(withMilestones);
});

test('the steps up to the last completed one are done, and the next is active', () => {
  // Steps count from 1 and `done` from 0: with one step done, step 1 is completed, step 2 is
  // active and step 3 has not started.
  const statuses = [0, 1, 2].map((done) =>
    [1, 2, 3].map((step) => model.getIncentiveStepStatus(step, done)),
  );
  expect(statuses).toEqual([
    ['active', 'notStarted', 'notStarted'],
    ['completed', 'active', 'notStarted'],
    ['completed', 'completed', 'active'],
  ]);
});

// Hours and days are rounded down, so a millisecond short of a day reads "23h". The threshold is
// exclusive: 15 days with a threshold of 15 give nothing. It doesn't limit hours unless it is
// negative, which is why an hour at threshold 0 still reads "1h".
test.each<[number, number, string | undefined]>([
  [0, 15, undefined],
  [HOUR - 1, 15, 'belowHour'],
  [HOUR, 0, '1h'],
  [DAY - 1, 15, '23h'],
  [DAY, 15, '1d'],
  [2 * DAY - 1, 15, '1d'],
  [15 * DAY - 1, 15, '14d'],
  [15 * DAY, 15, undefined],
  [400 * DAY, Number.POSITIVE_INFINITY, '400d'],
  [HOUR, -1, undefined],
  [Number.NaN, 15, undefined],
])('%d ms left, with days below %d, reads %s', (left, threshold, token) => {
  // `toISOString` throws on an invalid date, so a text that is no date is passed instead.
  const end = Number.isNaN(left) ? 'soon' : at(left);
  expect(model.getTokenizedExpirationTime(end, threshold, NOW)).toBe(token);
});

/**
 * An amount expressed in USD and paid out in BTC.
 */
const transfer = (amount: string) => ({ from: 'USD', to: 'BTC', amount });

// Only the third payout carries the expected amount. In the second row it ties with the one before
// it at 20, and its 3 is shown.
test.each([
  [[50, 30, 20], 20],
  [[40, 20, 20], 3],
])('of payouts with chances %j the rarest is shown, and the later of equals', (chances, amount) => {
  const distributions = chances.map((chance, index) => ({
    probability_percentage: `${chance}`,
    value: transfer(index === 2 ? `${amount}` : '1'),
  }));
  expect(model.mapPlanReward({ dynamic_payout: { distributions } })).toMatchObject({
    type: 'dynamicPayout',
    asset: 'USD',
    payoutAsset: 'BTC',
    class: 'currency',
    amount,
    distributions: chances.map((chance) => ({ probabilityPercentage: chance })),
  });
});

// A draw without payouts has no value to show, so it counts as no payment, like an object without
// a known key.
test('rewards that are no payment map to none', () => {
  const rewards = [
    'nothing',
    {},
    { lottery_tickets: {} },
    { dynamic_payout: { distributions: [] } },
  ];
  for (const reward of rewards) {
    expect(model.mapPlanReward(reward as IncentivePlan['reward'])).toEqual({ type: 'nothing' });
  }
});

const paid = (asset: string, amount: string) => ({
  reward: model.mapPlanReward({ asset_transfer: { asset, amount } }),
});
const denominated = {
  reward: model.mapPlanReward({ denominated_asset_transfer: transfer('5') }),
};

test('rewards add up by kind, and the first kind is the one that counts', () => {
  // 10 and 2 make 12 under the first asset, BTC, although the 2 were ETH. The 5 of the other kind
  // is left out.
  const sum = model.sumConditionsRewards([paid('BTC', '10'), denominated, paid('ETH', '2')]);
  expect(sum).toEqual({ type: 'assetTransfer', asset: 'BTC', amount: 12, class: 'currency' });
  // The fallback comes back as the same object, not as a copy.
  expect(model.sumConditionsRewards([], denominated.reward)).toBe(denominated.reward);
});

test('amounts are read and replaced by the kind of reward', () => {
  const revShare = model.mapRevShareReward({
    revshare: {
      referrer_fees: { spot_trading: { percentage: '20' } },
      payout: { interval: '7 days', currency: 'USD' },
    },
  });
  expect(revShare).toMatchObject({
    referrerFees: { spotTrading: { percentage: '20', blockedGeos: [] } },
    participantFees: {},
    payout: { payoutAsset: 'USD', lockPayments: false },
  });
  const rewards = [paid('BTC', '1').reward, denominated.reward, revShare, undefined];
  // A revenue share has a currency but no amount, so it reads as 0 USD; a missing reward gives
  // empty names.
  expect(rewards.map(model.getPlanRewardAmount)).toEqual([
    { asset: 'BTC', payoutAsset: 'BTC', amount: 1 },
    { asset: 'USD', payoutAsset: 'BTC', amount: 5 },
    { asset: 'USD', payoutAsset: 'USD', amount: 0 },
    { asset: '', payoutAsset: '', amount: 0 },
  ]);
  expect(model.updateRewardAmount(denominated.reward, 7)).toMatchObject({ amount: 7 });
  expect(model.updateRewardAmount({ type: 'lotteryTickets', ticketsPerUnit: 1 }, 3)).toEqual({
    type: 'lotteryTickets',
    ticketsPerUnit: 3,
  });
  // A reward without an amount comes back untouched.
  expect(model.updateRewardAmount(revShare, 7)).toBe(revShare);
});

describe('a mapped plan', () => {
  // The argument is the volume to reach; the reward is 10 of the given asset at each level.
  const level = (amount: string, asset = 'USD') => ({
    asset: 'USD',
    amount,
    reward: { asset_transfer: { asset, amount: '10' } },
  });
  // Progress entries belong to conditions by their order, so the second one describes the levels:
  // one completed, 150 traded. The plan's own reward is 3 USDG, which can't be mistaken for a sum
  // of levels.
  const withLevels = (...milestones: ReturnType<typeof level>[]) =>
    plan({
      conditions: ['account_verified', { combined_trade_volume_levels: { milestones } }],
      reward: { asset_transfer: { asset: 'USDG', amount: '3' } },
      instance: enrolled({
        condition_progress: [
          { completed: true },
          { completed: false, completed_levels: 1, amount: '150' },
        ],
      }),
    });

  it('pays the sum of its levels', () => {
    // Two levels of 10 USD make 20. The second is open because `completed_levels` is 1; the volume
    // of 150 isn't compared with its 500.
    const mapped = model.mapIncentive(withLevels(level('100'), level('500')), NOW);
    expect(mapped).toMatchObject({
      hasMultipleRewards: true,
      maxReward: { type: 'assetTransfer', asset: 'USD', amount: 20 },
      planStatus: 'enrolled',
      conditions: [
        { type: 'verifyAccount', isCompleted: true },
        {
          type: 'tradeLevels',
          isCompleted: false,
          milestones: [
            { type: 'trade', isCompleted: true, trade: { amount: 100, progress: 150 } },
            { type: 'trade', isCompleted: false, trade: { amount: 500, progress: 150 } },
          ],
        },
      ],
    });
    expect(model.getConditionTradeKind(mapped.conditions)).toBe('combined');
    // Only the first level is completed, so 10 of the 20 have been earned.
    expect(
      model.calculateCurrentMilestonesRewards(mapped.conditions, { type: 'nothing' }),
    ).toMatchObject({ amount: 10 });
  });

  it('never adds amounts of different assets', () => {
    // One level pays USD and the other BTC, so the plan's own reward is used.
    const { maxReward } = model.mapIncentive(withLevels(level('100'), level('500', 'BTC')), NOW);
    expect(maxReward).toMatchObject({ asset: 'USDG', amount: 3 });
  });

  it('keeps conditions that this version does not know, as met in no app', () => {
    // Covers both forms of a record, a bare name and an object, whose first key serves as the
    // name.
    const conditions = ['dance', { moon_walk: { steps: 3 } }] as unknown;
    const mapped = model.mapPlanToPlatforms(
      model.mapIncentive(plan({ conditions: conditions as IncentivePlan['conditions'] }), NOW),
    );
    expect(mapped.conditions.map(({ type }) => type)).toEqual(['dance', 'moon_walk']);
    expect(mapped.isSupportedOnCurrentPlatform).toBe(false);
  });
});

test('conditions name the apps in which they can be met', () => {
  const only = (type: model.IncentiveConditionType) => {
    const flags = model.mapConditionToPlatforms({ type });
    // The result also holds fields that are no flags, such as the type, so only values of exactly
    // `true` are kept.
    return Object.entries(flags).flatMap(([name, value]) => (value === true ? [name] : []));
  };
  expect(only('trade')).toEqual(['isSupportedOnCurrentPlatform']);
  expect(only('equityTrade')).toEqual(['isConsumerOnly', 'isSupportedOnCurrentPlatform']);
  expect(only('marginTrade')).toEqual(['isProOnly']);
  expect(only('bixoTransfer')).toEqual(['isBixoOnly']);
});

test('what the backend sends as null counts as nothing', () => {
  const amount = { asset: 'USD', amount: '10' };
  // The null kind is skipped but keeps its name, and the null level is dropped while its neighbour
  // still makes the condition "tradeLevels".
  const conditions = [
    { new_kind: null },
    { spot_trade_volume_levels: { milestones: [null, { ...amount, reward: null }] } },
  ] as unknown as IncentivePlan['conditions'];
  const reward = null as unknown as IncentivePlan['reward'];
  const mapped = model.mapIncentive(plan({ conditions, reward }), NOW);
  expect(mapped.maxReward).toEqual({ type: 'nothing' });
  expect(mapped.conditions.map(({ type }) => type)).toEqual(['new_kind', 'tradeLevels']);
});
