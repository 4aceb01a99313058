/*
 * Pins down the rules for rates, lock periods and promotions, along with two small helpers from
 * the earn screens. Strategies are built from one staking example, with only the fields that
 * matter to a case replaced.
 */
import type { EarnStrategyWithAllocation } from '@frontend/earn-sdk';
import { isAcknowledgedRecently } from '../../../money/earn/banners/useMicaRegulatoryBanner';
import { toDefaultPercentage } from '../../../money/earn/gates/features';
import { getStrategyLockPeriod, getStrategyUnbondingPeriod } from './periods';
import { getRatesByAsset, groupStrategies } from './strategyGroups';
import { getStrategyMaxApyRange } from './strategyRange';
import { getStrategyRates, getYearlyRate } from './strategyRates';

/**
 * The merge is shallow: a case that gives `apr_estimate` replaces the whole object, so one with
 * only a high has no low left.
 */
const strategyOf = (changes: object) =>
  ({
    id: 'one',
    asset: 'ETH',
    lock_type: { type: 'bonded' },
    yield_source: { type: 'staking' },
    apr_estimate: { low: '3', high: '5' },
    can_allocate: true,
    ...changes,
  }) as EarnStrategyWithAllocation;

/**
 * A vault's APY sits inside its lock type, and not at the top level as for the others.
 */
const hybrid = { lock_type: { type: 'hybrid', apy: '6' } };
/**
 * The promotion's 8 is measured against the usual APY of 4.
 */
const promoted = { apy: '4', promotions: [{ apy: '8' }] };

// Each row holds the changes, then the range when an APR is preferred, then the range when an APY
// is.
test.each([
  ['an APR alone', {}, [3, 5, 'APR'], [3, 5, 'APY']],
  ['an APY too', { apy: '4.2' }, [3, 5, 'APR'], [4.2, 4.2, 'APY']],
  ['a vault of a higher APY', hybrid, [6, 6, 'APY'], [6, 6, 'APY']],
  ['a promotion', promoted, [8, 8, 'APR'], [8, 8, 'APY']],
  [
    'a promotion below the usual rate',
    { promotions: [{ apy: '2' }] },
    [3, 5, 'APR'],
    [3, 5, 'APY'],
  ],
  ['no low', { apr_estimate: { high: '5' } }, [0, 0, 'APR'], [0, 0, 'APY']],
  ['unreadable rates', { apy: 'n/a', apr_estimate: {} }, [0, 0, 'APR'], [0, 0, 'APY']],
])('the rate of a strategy with %s', (_name, changes, asApr, asApy) => {
  // Drops `isPromotion`, which these cases do not check.
  const read = (preferApy: boolean) => {
    const { low, high, type } = getStrategyMaxApyRange(strategyOf(changes), preferApy);
    return [low, high, type];
  };
  expect([read(false), read(true)]).toEqual([asApr, asApy]);
});

test('an asset tells what it earns, and otherwise the best that is open to it', () => {
  // An allocated amount above zero is what makes the first strategy count as earning.
  const allocation = { amount_allocated: { total: { native: '1' } } };
  const better = { id: 'two', apr_estimate: { low: '6', high: '9' } };
  const ratesOf = (...strategies: object[]) =>
    getRatesByAsset(groupStrategies(strategies.map(strategyOf)), false).get('ETH')?.high;
  // In turn: the higher open rate wins; restaking is left out; a promotion of 7 gets no precedence
  // over a plain 9; what is earned at 5 hides an open 9; a closed strategy is passed over; and
  // with nothing open there is no rate at all.
  expect(ratesOf({}, better)).toBe(9);
  expect(ratesOf({}, { ...better, tags: ['restaking'] })).toBe(5);
  expect(ratesOf({ promotions: [{ apy: '7' }] }, better)).toBe(9);
  expect(ratesOf({ allocation }, better)).toBe(5);
  expect(ratesOf({}, { ...better, can_allocate: false })).toBe(5);
  expect(ratesOf({ can_allocate: false })).toBeUndefined();
});

// The last two numbers are the unbonding and the lock period. They differ only for the fixed term,
// whose 7 seconds count as locked but not as unbonding.
test.each([
  [{ type: 'bonded', unbonding_period: 7, exit_queue_period: 2 }, 'ETH', 9, 9],
  [{ type: 'hybrid' }, 'BTC', 86_400, 86_400],
  [{ type: 'hybrid' }, 'ETH', 0, 0],
  [{ type: 'timed', unbonding_period: 7 }, 'ETH', 0, 7],
  [{ type: 'instant' }, 'ETH', 0, 0],
])('what is locked as %j is back after a while', (lock_type, asset, unbonding, locked) => {
  const strategy = strategyOf({ lock_type, asset });
  expect(getStrategyUnbondingPeriod(strategy)).toBe(unbonding);
  expect(getStrategyLockPeriod(strategy)).toBe(locked);
});

test('a promotion is told apart from the usual rate, and counts for its own days', () => {
  const now = Date.parse('2026-01-01');
  const promoted = (end_date?: string) =>
    strategyOf({ promotions: [{ apr_estimate: { low: '8', high: '9' }, apy: '9.3', end_date }] });
  // The usual range must survive next to the promoted one, since screens show both.
  const rates = getStrategyRates(promoted('2026-03-15'), false);
  expect(rates).toMatchObject({
    usual: { low: 3, high: 5, type: 'APR' },
    promoted: { low: 8, high: 9, endsAt: new Date('2026-03-15') },
  });
  // From 1 January to 15 March are 73 days, a fifth of 365, so the rate is 5 + (9 - 5) * 0.2 =
  // 5.8. Without an end, or with an unreadable one, the promotion counts for the whole year and
  // gives 9; once it is over, the usual 5 remains.
  const yearlyOf = (end?: string) => getYearlyRate(promoted(end), false, now);
  expect([yearlyOf('2026-03-15'), yearlyOf(), yearlyOf('2025-12-01'), yearlyOf('soon')]).toEqual([
    5.8, 9, 5, 9,
  ]);
  // A promotion of 2 does not beat the usual high of 5 and is not reported.
  expect(
    getStrategyRates(strategyOf({ promotions: [{ apy: '2' }] }), true).promoted,
  ).toBeUndefined();
});

// Seen from noon on 1 April, 88.5 days ago still rests and 90.5 days ago no longer does. A day in
// the future or an unreadable one never silences the notice.
test.each([
  [undefined, false],
  ['2026-01-01', false],
  ['2026-01-03', true],
  ['2026-04-01', true],
  ['2026-04-02', false],
  ['soon', false],
])('a notice that was acknowledged on %s rests: %s', (day, rests) => {
  expect(isAcknowledgedRecently(day, Date.parse('2026-04-01T12:00:00Z'))).toBe(rests);
});

// Values outside 0 to 100 are not clamped but become 100, so "-5" gives 100 and not 0. A plain "0"
// is valid and must not be mistaken for a missing variant.
test.each([
  ['abc', 100],
  ['-5', 100],
  ['150', 100],
  ['0', 0],
  ['37.5', 37.5],
  [undefined, 100],
])('the variant %s suggests %d %%', (variant, percentage) => {
  expect(toDefaultPercentage(variant)).toBe(percentage);
});
