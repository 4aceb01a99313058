/** @jest-environment node */
import type { EarnStrategy } from '@frontend/zweb-internal-handlers';
import { getProjectedAllocationPercent } from './amounts';
import { formatPayoutFrequency, getPayoutGranularity } from './payoutTimes';
import { getCombinedAPR, getSortedAPREstimates, getStrategiesPromoDetails } from './promotions';
import { formatApr, formatAprRange, formatApy } from './rates';

const range = (low: number, high: number) => ({ low, high });
/**
 * The same as range, but as strings, the form in which strategies carry their rates.
 */
const estimate = (low: number, high: number) => ({ low: String(low), high: String(high) });

test('rates are written with their sign unless it is left out', () => {
  const bare = { withPercentSymbol: false };
  expect([formatApr(0.0525), formatApr(0.0525, 'en', bare), formatApy(Number.NaN)]).toEqual([
    '5.25%',
    '5.25',
    '0%',
  ]);
  // German puts a decimal comma and a no-break space before the sign; an ordinary space here would
  // fail the comparison.
  expect(formatApr(0.0525, 'de')).toBe('5,25\u00a0%');
  // formatApr takes a fraction and formatAprRange takes percentages, so 0.03125 and 3.125 both end
  // up as 3.13, with the half rounded up.
  expect([formatApr(0.03125), formatAprRange(range(1.125, 3.125))]).toEqual([
    '3.13%',
    '1.13-3.13%',
  ]);
  // 4 and 4.001 read the same once rounded, so the range shrinks to a single rate.
  expect([
    formatAprRange(range(3, 5.5)),
    formatAprRange(range(4, 4.001)),
    formatAprRange(range(3, 5.5), 'en', bare),
  ]).toEqual(['3-5.5%', '4%', '3-5.5']);
});

// A week has 604,800 seconds, so the rows stand for 0.5, 1, 2, 7 and 0.25 payouts a week.
test.each([
  [1_209_600, { kind: 'bi-weekly' }],
  [604_800, { kind: 'once-a-week' }],
  [302_400, { kind: 'twice-a-week' }],
  [86_400, { kind: 'multiple-times-a-week', value: 7 }],
  [2_419_200, { kind: 'less-than-once-a-week' }],
])('a payout every %d seconds', (seconds, frequency) => {
  expect(formatPayoutFrequency(seconds)).toEqual(frequency);
});

// Units are cut off, not rounded: 26 hours fill one day and 90 minutes one hour. A time that has
// passed stays in seconds.
test.each([
  [26 * 3600, { kind: 'days', value: 1 }],
  [90 * 60, { kind: 'hours', value: 1 }],
  [-30, { kind: 'seconds', value: -30 }],
])('a payout in %d seconds', (seconds, left) => {
  // Under fake timers Date.now stands still, so period_end and the time passed in below start from
  // the same instant.
  jest.useFakeTimers();
  const period_end = new Date(Date.now() + seconds * 1000).toISOString();
  expect(getPayoutGranularity({ period_end }, Date.now())).toEqual(left);
  jest.useRealTimers();
});

test('combined rates ignore the ones that are missing', () => {
  // In the third case the 0 is dropped, which leaves 5 as both ends; NaN is dropped in the same
  // way in the fourth.
  expect([
    getCombinedAPR([]),
    getCombinedAPR([range(0, 0), range(3, 5)]),
    getCombinedAPR([range(0, 5)]),
    getCombinedAPR([range(Number.NaN, 4)]),
  ]).toEqual([range(0, 0), range(3, 5), range(5, 5), range(4, 4)]);
});

test('a promotion counts while its strategy is open, beside the rates of the others', () => {
  const regular = { can_allocate: true, apr_estimate: estimate(2, 4) } as EarnStrategy;
  const promotion = {
    apr_estimate: estimate(6, 8),
    start_date: '2026-01-01',
    end_date: '2026-02-01',
  };
  // Keeps its regular rate of 2 to 4 beside the promotion, which has to take precedence over it.
  const promoted = { ...regular, promotions: [promotion] };
  expect(getStrategiesPromoDetails([regular, { ...promoted, can_allocate: false }])).toEqual({
    hasPromotion: false,
  });
  // The 2 comes from the regular strategy and the 8 from the promotion.
  expect(getStrategiesPromoDetails([regular, promoted])).toEqual({
    hasPromotion: true,
    promotionAPR: range(2, 8),
    promotionAPRFormatted: '2-8',
    startDate: '2026-01-01',
    endDate: '2026-02-01',
  });
});

test('of several reward assets, the own one comes first and then the best paid', () => {
  const reward = (high: number) => ({ base: { apr_estimate: estimate(0, high) } });
  // OWN has to come first although HIGH pays more, and NONE, which has no estimate, has to
  // disappear.
  const reward_assets = { LOW: reward(1), HIGH: reward(3), OWN: reward(2), NONE: {} };
  const sorted = getSortedAPREstimates({ asset: 'OWN', reward_assets });
  expect(sorted.map(([asset]) => asset)).toEqual(['OWN', 'HIGH', 'LOW']);
  // A single reward asset leaves nothing to compare, so the list is empty.
  expect(getSortedAPREstimates({ asset: 'OWN', reward_assets: { OWN: reward(2) } })).toEqual([]);
});

test('a part of the rest is added to what is allocated', () => {
  // At 100 no rest is left to add a part of, so the result stays at 100.
  expect([40, 100].map((current) => getProjectedAllocationPercent(current, 50))).toEqual([70, 100]);
});
