/*
 * Pins down the referee's side of referrals: the countdown to the end of an invitation, the step
 * reported to analytics, and which drawn payouts are still to be spun. Time is frozen at NOW
 * before each test, so every end date is an offset from one instant. The small builders make
 * conditions and rewards with just the fields these cases need. The pure helpers are called
 * directly, and the hooks run through renderHook.
 */
import type { ReferralCondition, ReferrerPlan } from '@frontend/rewards-core';
import { act, renderHook } from '@testing-library/react';
import { identifyCharacters, useReferralsPayoutsToSpin } from '../dynamicPlanEarned';
import { getSpunState } from '../dynamicPlanEarned/useReferralsDynamicPlanEarnedPanel';
import {
  getReferralPlanDurationInDays,
  getSecondsLeft,
  getTimeLeftFromSeconds,
  useRefereeCountdown,
} from '.';
import { getRefereeStep } from './useTrackRefereeScreenViewed';

const DAY_S = 86_400;
const NOW = new Date('2026-05-01T12:00:00Z');
/**
 * Counts from the fixed NOW, not from the fake clock, so its result doesn't shift after a test has
 * advanced the timers.
 */
const inMs = (ms: number) => new Date(NOW.getTime() + ms);

beforeEach(() => jest.useFakeTimers({ now: NOW }));
afterEach(() => jest.useRealTimers());

// Seconds beyond the last whole minute are dropped: 86,399 gives 23 hours and 59 minutes. Days are
// padded to two digits but not cut, hence '100'.
test.each([
  [0, ['00', '00', '00']],
  [DAY_S - 1, ['00', '23', '59']],
  [DAY_S + 3661, ['01', '01', '01']],
  [100 * DAY_S, ['100', '00', '00']],
])('%i seconds are %j', (seconds, expected) => {
  // Object.values relies on the order of the properties: days, hours, minutes.
  expect(Object.values(getTimeLeftFromSeconds(seconds))).toEqual(expected);
});

test('a second counts once it is whole, and a day once it has begun', () => {
  // 90,900 ms is 90 whole seconds and 999 ms is none. An end in the past gives 0, not a negative
  // number.
  expect([90_900, 999, -5000].map((ms) => getSecondsLeft(inMs(ms)))).toEqual([90, 0, 0]);
  expect(getSecondsLeft('soon')).toBe(0);
  const days = (ms: number) => getReferralPlanDurationInDays(NOW, inMs(ms));
  // One millisecond beyond 30 days is already a 31st day.
  expect([days(30 * DAY_S * 1000), days(30 * DAY_S * 1000 + 1)]).toEqual([30, 31]);
});

test('the end of the time is reported once, whatever follows', () => {
  const onExpired = jest.fn();
  const { result, rerender } = renderHook((end: Date) => useRefereeCountdown(end, onExpired), {
    initialProps: inMs(2500),
  });
  // 2,500 ms are left, which is 2 whole seconds; after one more second 1,500 ms remain, which is
  // 1.
  expect(result.current).toBe(2);
  act(() => jest.advanceTimersByTime(1000));
  expect(result.current).toBe(1);
  expect(onExpired).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(5000));
  expect(result.current).toBe(0);
  // A new end that has also passed must not report again, and no timer may be left running at
  // zero.
  rerender(inMs(-1000));
  expect(onExpired).toHaveBeenCalledTimes(1);
  expect(jest.getTimerCount()).toBe(0);
});

/**
 * The cast lets a case use a bare string as type and a reward without details.
 */
const condition = (
  type: string,
  isCompleted = false,
  milestones?: ReferralCondition[],
): ReferralCondition =>
  ({ type, isCompleted, reward: { type: 'nothing' }, milestones }) as ReferralCondition;

// The first open condition decides, and open milestones are searched in turn. A type without a
// step of its own, or a list with nothing open, falls back to 'verify'.
test.each([
  [[condition('verifyAccount', true), condition('deposit')], 'fund'],
  [[condition('bixoTransfer')], 'trade'],
  [
    [condition('milestones', false, [condition('trade', true), condition('futuresTrade')])],
    'futuresTrade',
  ],
  [[condition('instantTrade')], 'verify'],
  [[condition('deposit', true)], 'verify'],
])('%j is reported as %s', (conditions, step) => {
  expect(getRefereeStep(conditions)).toBe(step);
});

const dollars = (amount: number) =>
  ({ type: 'assetTransfer', asset: 'USD', amount, class: 'currency' }) as const;

const drawn = (amount: number, createdAt?: string) =>
  ({
    type: 'dynamicPayout',
    asset: 'USD',
    payoutAsset: 'BTC',
    denominatedAsset: 'BTC',
    class: 'currency',
    distributions: [],
    amount,
    createdAt,
  }) as const;

test('only what was drawn since the last spin is spun, the oldest first', () => {
  const referrerPlan = {
    name: 'lucky',
    paidRewards: [
      drawn(25, '2026-04-03'),
      drawn(10, '2026-04-02'),
      drawn(10, '2026-04-01'),
      drawn(10),
    ],
    rewardPerUser: drawn(200),
    currentReward: dollars(45),
    isMaxedOut: false,
  } as unknown as ReferrerPlan;
  // The payout of 1 April counts as seen, since it bears the very date noted here, and the one
  // without a date is left out. That leaves 10 and 25, turned round from the newest-first order of
  // paidRewards.
  const seen = { plans: { lucky: { referrer: { lastPayoutDateSeen: '2026-04-01' } } } };
  const payoutsOf = (type: 'referrer' | 'referee') =>
    renderHook(() => useReferralsPayoutsToSpin({ type, referrerPlan }, seen)).result.current;
  expect(payoutsOf('referrer').map(({ current, max }) => [current.amount, max.amount])).toEqual([
    [10, 200],
    [25, 200],
  ]);
  // No referee plan is passed, so there is nothing to spin on that side.
  expect(payoutsOf('referee')).toEqual([]);

  // The date noted afterwards is that of the newest payout, in milliseconds.
  const lastPayoutDateSeen = Date.parse('2026-04-03');
  // The total seen is the 45 of currentReward, not the 55 that the four payouts add up to. Once
  // the plan is maxed out, the total is left out.
  const told = (isMaxedOut: boolean) =>
    getSpunState({ type: 'referrer', referrerPlan: { ...referrerPlan, isMaxedOut } });
  expect(told(false)).toEqual([
    'lucky',
    { referrer: { lastPayoutDateSeen, totalPaidAmountSeen: 45 } },
  ]);
  expect(told(true)).toEqual(['lucky', { referrer: { lastPayoutDateSeen } }]);
});

test('a separator stays itself wherever it stands', () => {
  // A digit is identified by its index in the text, a separator by its sign and how many of that
  // sign came before: the second comma is ',1' though it stands at index 5.
  expect(identifyCharacters('1,234,5.0').map(({ id }) => id)).toEqual([
    '0',
    ',0',
    '2',
    '3',
    '4',
    ',1',
    '6',
    '.0',
    '8',
  ]);
});
