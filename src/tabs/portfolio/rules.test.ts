/*
 * Checks the portfolio's small calculations by calling them directly: relative times, snooze ends,
 * the pie's path, the earning share and a bundle's rate. Times and amounts are fixed, so the
 * results don't hang on the day of the run.
 */
import { getWeightedApr } from '../../trading/bundles/useBundleWeightedApr';
import { getSnoozeEnd } from '../discoverCards/card/useSnoozeDiscoverCard';
import { getAge, getRefreshDelay } from './activity/relativeTime';
import { getWedgePath } from './quickAccess/EarnPieIcon';
import { getEarning } from './quickAccess/earning';

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

// Each row holds the elapsed time, the expected age and the wait until that age changes. At 90
// seconds the age is one minute and turns to two at 120, hence 30 seconds. A time 30 seconds ahead
// still counts as just now, for 90 seconds. From a day on there is no further refresh.
test.each([
  [-30 * SECOND, { unit: 'JUST_NOW' }, 90 * SECOND],
  [59 * SECOND, { unit: 'JUST_NOW' }, SECOND],
  [90 * SECOND, { unit: 'MINUTES_AGO', count: 1 }, 30 * SECOND],
  [HOUR - SECOND, { unit: 'MINUTES_AGO', count: 59 }, SECOND],
  [2 * HOUR + 10 * MINUTE, { unit: 'HOURS_AGO', count: 2 }, 50 * MINUTE],
  [DAY, { unit: 'DAYS_AGO', count: 1 }, undefined],
  [7 * DAY - HOUR, { unit: 'DAYS_AGO', count: 6 }, undefined],
  [7 * DAY, { unit: 'DATE' }, undefined],
])('what happened %d ms ago is %j, for another %p ms', (elapsed, age, delay) => {
  const now = new Date(2026, 0, 20, 12).getTime();
  expect([getAge(now - elapsed, now), getRefreshDelay(elapsed)]).toEqual([age, delay]);
});

test('a card is snoozed for a calendar month, and for six once it has been before', () => {
  const now = new Date(2026, 0, 31, 10).getTime();
  // February 2026 has no 31st, so the end falls on its last day instead of spilling into March.
  expect(new Date(getSnoozeEnd(now, undefined))).toEqual(new Date(2026, 1, 28, 10));
  // An earlier snooze at time 0 is falsy but still counts as one, so the check behind it has to be
  // for undefined.
  expect(new Date(getSnoozeEnd(now, 0))).toEqual(new Date(2026, 6, 31, 10));
});

test('a pie has a wedge only between empty and full, and goes the long way past half', () => {
  expect([-5, 0, 100, 130, Number.NaN].filter(getWedgePath)).toEqual([]);
  // A quarter runs clockwise from the top, (12, 3), to the right, (21, 12), on a radius of 9. At
  // 75 the large-arc flag becomes 1; with 0 the arc would take the short way round.
  expect(getWedgePath(25)).toBe('M 12 12 L 12 3 A 9 9 0 0 1 21 12 Z');
  expect(getWedgePath(75)).toContain('A 9 9 0 1 1 3 ');
});

test('what earns is a part of the holdings, and nothing of an empty portfolio', () => {
  const held = { asset: 'ETH', cash_balance: '1', cash_value: '1.2', parachain_value: '0' };
  // Plain numbers would add 0.1 and 0.2 to 0.30000000000000004, whereas Decimal gives exactly 0.3,
  // which is 25 per cent of 1.2.
  expect(getEarning([{ ...held, earn_flex_value: '0.1', earn_locked_value: '0.2' }])).toEqual({
    value: '0.3',
    percent: 25,
  });
  expect(getEarning([])).toEqual({ value: '0', percent: 0 });
});

test('a bundle earns by the weight of its coins that do', () => {
  const part = (asset: string, weight: string, asset_class = 'currency') => ({
    asset: { asset, asset_class },
    weight,
  });
  const strategies = [{ asset: 'SOL', apr_estimate: { low: '4', high: '9' } }];
  const aprOf = (...allocations: ReturnType<typeof part>[]) =>
    getWeightedApr({ allocations }, strategies);
  // The low estimate counts: 25 per cent of 4 per cent is 0.01. BTC has no strategy and adds
  // nothing, but its weight still dilutes the result.
  expect(aprOf(part('SOL', '25'), part('BTC', '75'))).toBe(0.01);
  // The code alone is no match: SOL as an equity has no rate, and the answer is undefined rather
  // than 0.
  expect(aprOf(part('SOL', '100', 'equity'))).toBeUndefined();
});
