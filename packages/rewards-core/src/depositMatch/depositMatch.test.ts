/*
 * Checks the deposit match rules through the folder's index: names, minimums, both status
 * functions, tiers, withdrawal deficits and the vesting date. `plan` builds a running match
 * without an enrolment, and the small helpers return partial changes that the cases spread over
 * it. Later spreads replace whole top-level fields, so nested objects aren't merged. The clock is
 * fixed at `NOW`, which is also passed in where a function takes the time.
 */
import type { IncentivePlan, IncentiveRewardStatus } from '@frontend/zweb-internal-handlers';
import * as model from '.';

const NOW = Date.parse('2030-05-01T12:00:00Z');
const HOUR = 3_600_000;
/**
 * Takes an offset in milliseconds, but returns Unix seconds, the unit that the plan's hold and
 * grace dates come in.
 */
const inSeconds = (offset: number) => (NOW + offset) / 1000;
beforeEach(() => jest.spyOn(Date, 'now').mockReturnValue(NOW));

type Changes = Partial<IncentivePlan>;

const plan = (changes: Changes): IncentivePlan => ({
  name: 'deposit-match-spring',
  plan_type: 'deposit_match',
  conditions: [],
  reward: 'nothing',
  plan_expiry_date: new Date(NOW + HOUR).toISOString(),
  ...changes,
});
const rewarded = (reward_status: IncentiveRewardStatus, completed = false) => ({
  instance: { reward_status, completed, expired: false },
});
const deposited = (amount: string, info = {}): Changes => ({
  deposit_match: { running_net_deposits: { amount } },
  deposit_match_plan_info: info,
});
/**
 * One millisecond past the end is enough to count as over.
 */
const over: Changes = { plan_expiry_date: new Date(NOW - 1).toISOString() };
const met = rewarded('initial_conditions_met');
/**
 * The hold's end is given as text here; multiplying it by 1000 turns it into a number.
 */
const held = (offset: number) => ({ reward_hold_ends_at: `${inSeconds(offset)}` });

test('a match is known by the beginning of its name, an old one by the whole of it', () => {
  const names = ['Deposit-Match-Spring', 'spring-deposit-match', 'deposit-match-10-25'];
  const legacy = (depositMatchEnabled: boolean) =>
    names.map((name) => model.isLegacyDepositMatchType({ name }, { depositMatchEnabled }));
  // The first check ignores case and the second doesn't. The middle name contains the words but
  // doesn't begin with them, so it fails both.
  expect(names.map((name) => model.isDepositMatchIncentive({ name }))).toEqual([true, false, true]);
  expect(legacy(true)).toEqual([false, false, true]);
  expect(legacy(false)).toEqual([false, false, false]);
});

// A positive minimum wins over the channel's default. "-5" is a number but not positive, so the
// 5000 for acat applies; "some" is no number, and without channels the plan counts as funding,
// which gives 1.
test.each([
  [['funding', 'acat'], 250.5, 250.5],
  [['acat'], '-5', 5000],
  [undefined, 'some', 1],
])('with the channels %j and a minimum of %s, %d dollars count', (channels, minimum, dollars) => {
  const info = { eligible_channels: channels, min_ned_for_payout_usd: minimum };
  const subject = plan({ deposit_match_plan_info: info });
  expect(model.getDepositMatchMinimumDepositAmount(subject)).toBe(dollars);
});

// Each case differs from a running, unjoined match only by its changes. Several meet more than one
// condition, which pins the order of the checks: a suspended customer stays ineligible although
// the promotion is over.
test.each<[string, Changes, model.DepositMatchStatus]>([
  ['nobody joined', {}, 'notEnrolled'],
  ['it ended without the customer', over, 'pendingPayout'],
  ['nothing is deposited yet', { ...met, ...deposited('0') }, 'enrolled'],
  ['the minimum is reached', { ...met, ...deposited('1') }, 'qualifiedForBonus'],
  ['it is not counted yet', { ...rewarded('incomplete'), ...deposited('1') }, 'enrolled'],
  [
    'the cap is reached',
    { ...met, ...deposited('1000', { individual_deposit_cap_usd: '1000' }) },
    'waitingForPromotionEnd',
  ],
  ['it ended after a deposit', { ...met, ...deposited('1'), ...over }, 'pendingPayout'],
  ['the reward is held', { ...rewarded('granted'), ...deposited('1', held(1000)) }, 'rewardActive'],
  ['no hold is known', { ...rewarded('granted'), ...deposited('1') }, 'rewardActive'],
  [
    'the reward is free',
    { ...rewarded('granted'), ...deposited('1', held(-1000)) },
    'rewardCompleted',
  ],
  [
    'the reward was taken back',
    { ...rewarded('granted'), deposit_match: { reward_status: 'clawed_back' } },
    'clawedBack',
  ],
  ['the customer is suspended', { ...rewarded('suspended'), ...over }, 'ineligible'],
  ['its end cannot be read', { plan_expiry_date: 'soon' }, 'notEnrolled'],
])('when %s, a match is %s', (_case, changes, status) => {
  expect(model.getDepositMatchStatus({ incentiveDetails: plan(changes) }, NOW)).toBe(status);
});

/**
 * The payout's amount is the text "0", which is truthy, so it counts as a known payout.
 */
const paid = { deposit_match: { reward_payout: { amount: '0' } } };

// The first case ends exactly at `NOW`: the end itself still belongs to the running time.
test.each<[string, Changes, model.DepositMatchIncentiveStatus]>([
  ['nobody joined', { plan_expiry_date: new Date(NOW).toISOString() }, 'notEnrolled'],
  ['it ended without the customer', over, 'expired'],
  ['the payout is due', { ...rewarded('granted'), ...over }, 'pendingPayout'],
  ['any payout is known', { ...rewarded('granted'), ...paid }, 'completed'],
  ['it was met', { ...rewarded('incomplete', true), ...deposited('1') }, 'qualifiedForBonus'],
  ['it ended unmet', { ...rewarded('incomplete'), ...over }, 'expired'],
  ['it runs', rewarded('granted'), 'enrolled'],
])('when %s, an old match is %s', (_case, changes, status) => {
  expect(model.getDepositMatchIncentiveStatus(plan(changes), NOW)).toBe(status);
});

// The amounts sit on the edges of the rows, since both thresholds are included.
test.each([
  [250_000_000, 1],
  [250_000_000.5, undefined],
  [250_000_001, 2],
  [499_999_999, 2],
  [500_000_000, 3],
])('deposits of %d dollars by all bring tier %s', (amount, tier) => {
  expect(model.findCurrentTier(model.getDepositMatchTierTable(true), amount)?.tier).toBe(tier);
});

test('a withdrawal harms the running matches whose headroom it exceeds', () => {
  const entry = (plan_name: string, amount?: string, reward_status = 'active') => ({
    plan_name,
    reward_status,
    withdrawal_headroom: amount === undefined ? undefined : { amount },
  });
  // Against a withdrawal of 100, "small" falls short by 100 - 40 = 60 and "none" by the full 100.
  // "exact" is not exceeded, "over" isn't active, "open" and "empty" have no headroom to compare,
  // and "odd" becomes NaN, which no amount is greater than.
  const entries = [
    entry('small', '40'),
    entry('exact', '100'),
    entry('over', '0', 'granted'),
    entry('open'),
    entry('empty', ''),
    entry('odd', 'much'),
    entry('none', '0'),
  ];
  expect(model.calculateDepositMatchDeficits(entries, 100)).toEqual([
    { planName: 'small', deficitAmountUSD: 60 },
    { planName: 'none', deficitAmountUSD: 100 },
  ]);
  // Without a positive amount there is no withdrawal, so even the match with a headroom of 0 is
  // unharmed.
  for (const amount of [undefined, 0, -5, Number.NaN]) {
    expect(model.calculateDepositMatchDeficits(entries, amount)).toEqual([]);
  }
});

// 2029 has no 29 February, and `addMonths` then takes the month's last day instead of running over
// into March.
test('a reward vests a year later, within the month', () => {
  const vestsOn = model.getDepositMatchIncentiveVestDate('2028-02-29T12:00:00Z');
  expect(vestsOn?.toISOString()).toBe('2029-02-28T12:00:00.000Z');
});
