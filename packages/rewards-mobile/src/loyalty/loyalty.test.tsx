/*
 * Tests the loyalty helpers, one card and one hook without the screens around them. The pure
 * functions for standings, levels and gradients are checked with plain values, and the level tests
 * share one ladder of four levels. The card is drawn against real stored-value code to see a
 * dismissal last, and the countdown hook runs on fake timers so that weeks pass at once.
 */
import type { LoyaltyLevel, LoyaltyReleasePlan } from '@frontend/rewards-core';
import { defineStoredValue } from '@frontend/storage';
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react';
import { LoyaltyInfoCard } from './components/LoyaltyInfoCard';
import { readLinearGradient } from './components/linearGradient';
import { useLoyaltyFtueState } from './landing/useLoyaltyFtueState';
import { toDisplayStatus } from './leaderboard/useLoyaltyLeaderboard';
import { findVipLevel, getLevelProgress, getLevelStatus } from './level/levelStatus';

const DAY_MS = 86_400_000;

// A percentile is the share of customers left behind and is shown as the distance from the top:
// '0.9' gives 100 − 90 = 10, and 0.875 gives 12.5, rounded to 13. Shares outside 0 to 1 are
// clamped, so 1.5 gives 0 and -0.2 gives 100. The weekly change keeps its sign and a decimal, and
// 'much' counts as 0.
test.each([
  ['0.9', '0.123', 10, 12.3],
  [0.875, -0.02, 13, -2],
  [1.5, undefined, 0, 0],
  [-0.2, 'much', 100, 0],
  ['', null, 100, 0],
  [undefined, 0, 0, 0],
])(
  'ahead of %j, and of %j more than last week, is shown as %d and %d',
  (percentile, change, percent, weekly) => {
    const status = { rank: 4, percentile, weeklyPercentileChange: change, league: 'A' };
    expect(toDisplayStatus(status)).toEqual({
      rank: 4,
      percentile: percent,
      weeklyPercentileChange: weekly,
      league: 'A',
    });
  },
);

test('whoever has no place is shown without one', () => {
  expect(toDisplayStatus(undefined)).toEqual({ rank: 0, percentile: 0, weeklyPercentileChange: 0 });
});

/**
 * `index % 3` is 0 for the first and last level, so only those two have benefits. That lets the
 * VIP lookup below show that it takes the last match and not the first.
 */
const levels = [0, 100, 1000, 5000].map(
  (points, index): LoyaltyLevel => ({
    id: `level${index}`,
    index,
    name: '',
    requirements: { points },
    benefits: index % 3 ? [] : [{ id: 'desk', label: '', enabled: true, meta: { multiplier: '' } }],
  }),
);
const stages = (['initial', 'levels'] as const).map((type, index) => ({ type, key: type, index }));
const before: LoyaltyReleasePlan = { stages, currentStage: stages[0] };
const released: LoyaltyReleasePlan = { stages, currentStage: stages[1] };
const [completed, active, inactive] = ['completed', 'active', 'inactive'];

// Expected statuses run from the lowest level to the highest. Index 2 is the third level, so two
// are completed and one lies ahead.
test.each([
  ['once the levels are released', released, false, 2, [completed, completed, active, inactive]],
  ['before that', before, false, 2, [inactive, inactive, inactive, inactive]],
  ['before that, for a VIP', before, true, 2, [completed, completed, active, inactive]],
  ['without a level', released, true, 9, [inactive, inactive, inactive, inactive]],
])('the ladder %s', (_when, releasePlan, isVip, index, expected) => {
  // Index 9 is past the end of the ladder, which leaves `currentLevel` undefined.
  const standing = { currentLevel: levels[index], releasePlan, isVip };
  expect(levels.map((level) => getLevelStatus(level, standing))).toEqual(expected);
});

test('the way to the next level counts from the last one', () => {
  // From 100 to 1000 points is a distance of 900, of which 325 − 100 = 225 are done: 225 / 900 =
  // 0.25, with 1000 − 325 = 675 missing.
  expect(getLevelProgress(levels, levels[1], 325)).toEqual({
    next: levels[2],
    missing: 675,
    share: 0.25,
  });
  expect(getLevelProgress(levels, levels[3], 9000)).toBeUndefined();
  expect(findVipLevel(levels)).toBe(levels[3]);
  expect(findVipLevel(levels.slice(1, 3))).toBeUndefined();
});

test('a gradient is read from its usual notation', () => {
  // The commas inside `rgba()` must not be taken for the ones between stops.
  const { start, end, ...stops } = readLinearGradient(
    'linear-gradient(90deg, rgba(1, 2, 3, 0.5) 0%, #fff 50%)',
  );
  expect(stops).toEqual({ colors: ['rgba(1, 2, 3, 0.5)', '#fff'], locations: [0, 0.5] });
  expect([start?.x, end?.x]).toEqual([0, 1]);
  expect(start?.y).toBeCloseTo(0.5);
  expect(readLinearGradient('')).toEqual({ colors: [] });
});

test('a card that was closed stays so until it can’t be closed', () => {
  const storageKey = defineStoredValue('LOYALTY_TEST_CARD', { default: false, owner: 'device' });
  // The lone `{{` at the end checks that an unfinished placeholder doesn't keep the card from
  // being drawn.
  const draw = (dismissible: boolean) => (
    <LoyaltyInfoCard
      infoCard={{ title: 'Soon', description: 'From {{date}} {{', dismissible }}
      storageKey={storageKey}
      values={{ date: 'May 3' }}
    />
  );
  const view = render(draw(true));
  fireEvent.click(screen.getByRole('button', { name: 'Close' }));
  expect(screen.queryByText('Soon')).toBeNull();
  view.rerender(draw(false));
  // This is a check too, since `getByText` throws when nothing matches.
  screen.getByText('Soon');
  expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();
});

describe('the countdown to the start', () => {
  // Jest's fake timers move `Date.now()` as well, so dates and timeouts stay in step.
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  const count = (
    startsIn: number | undefined,
    variant: 'preLaunch' | 'postLaunch' = 'preLaunch',
  ) => {
    const onCountdownExpired = jest.fn();
    const startDate = startsIn === undefined ? undefined : new Date(Date.now() + startsIn);
    const { result, rerender } = renderHook(
      (expectedStage: { startDate?: Date }) =>
        // A new callback each time, as the landing gives.
        useLoyaltyFtueState({
          expectedStage,
          variant,
          onCountdownExpired: () => onCountdownExpired(),
        }),
      { initialProps: { startDate } },
    );
    return { result, rerender, onCountdownExpired, startDate };
  };

  test('reports a start in forty days then, and once', () => {
    // Forty days are 3,456,000,000 ms, more than the 2,147,483,647 a single `setTimeout` can hold.
    // A longer delay would fire almost at once, which the check after 39 days would catch.
    const { result, rerender, onCountdownExpired, startDate } = count(40 * DAY_MS);
    act(() => jest.advanceTimersByTime(39 * DAY_MS));
    expect(result.current.countdownDate).toBe(startDate);
    expect(onCountdownExpired).not.toHaveBeenCalled();
    act(() => jest.advanceTimersByTime(2 * DAY_MS));
    rerender({ startDate });
    expect(result.current.countdownDate).toBeUndefined();
    expect(onCountdownExpired).toHaveBeenCalledTimes(1);
    // Another date starts another countdown, so a second report is right here, while the rerender
    // with the same date above must not add one.
    rerender({ startDate: new Date(Date.now() + 1000) });
    act(() => jest.advanceTimersByTime(2000));
    expect(onCountdownExpired).toHaveBeenCalledTimes(2);
  });

  // A start in the past is reported straight away, without any timer running.
  test.each([
    ['a start that has been', -DAY_MS, 'preLaunch', 1],
    ['no start', undefined, 'preLaunch', 0],
    ['a programme that runs', -DAY_MS, 'postLaunch', 0],
  ] as const)('with %s there is none', (_what, startsIn, variant, times) => {
    const { result, onCountdownExpired } = count(startsIn, variant);
    expect(result.current.countdownDate).toBeUndefined();
    expect(onCountdownExpired).toHaveBeenCalledTimes(times);
  });
});
