/*
 * Checks the rules of earning without drawing a screen: how amounts are written, how strategies
 * and holdings are combined, where an allocation leads, how introductions keep their action, and
 * how payouts, colours and search lists are put together. Most inputs are small objects with just
 * the fields that matter. The introduction test also goes through the real account reset and
 * persistent storage.
 */
import type { EarnStrategyWithAllocation } from '@frontend/earn-sdk';
import { resetAccountState } from '@frontend/monorepo-auth-native-legacy';
import { persistentStorage } from '@frontend/storage';
import { getNextPayoutTime } from './asset/PayoutsSection';
import { getAllocateTarget } from './gates/allocateTarget';
import { createIntroGate } from './gates/createIntroGate';
import { getAllocatableAssets } from './home/allocatableAssets';
import {
  formatNumberToSetDecimalLengthWithLessThanSignIfNecessary as cut,
  roundEarnAmount,
} from './home/amounts';
import { constructEarnOpportunities } from './home/earnOpportunities';
import { getPaidPayouts, getRunningPayout } from './home/earnPayouts';
import { toShownPercent } from './home/useAllocationPercentageLabel';
import { sumByAsset } from './home/useAssetsRewardAllocationInfo';
import { blendRGBA } from './panels/blendRGBA';
import { mixGroups } from './panels/mixGroups';
import { buildEarnSearchList } from './search/useEarnSearch';

/**
 * The cast lets an incomplete object stand for a strategy. The changes are spread last, so they
 * replace the defaults.
 */
const strategyOf = (changes: object = {}) =>
  ({
    id: 'one',
    asset: 'ETH',
    lock_type: { type: 'bonded' },
    apr_estimate: { low: '3', high: '5' },
    can_allocate: true,
    ...changes,
  }) as EarnStrategyWithAllocation;

/**
 * The rewards are the same whatever is allocated, so sums over several allocations are easy to
 * foresee.
 */
const allocationOf = (native: string, converted: string) => ({
  amount_allocated: { total: { native, converted } },
  total_rewarded: { native: '0.1', converted: '2' },
});

// Zero is written plainly, but a positive amount below the last place gets a less-than sign and
// never reads as nothing. Further digits are cut, 1.2399 to 1.23, although 1.23996 is close enough
// to 1.24 to read so.
test.each([
  [0, 2, '0.00'],
  [0.0001, 2, '<0.01'],
  [0.0099, 2, '<0.01'],
  [1.2399, 2, '1.23'],
  [1.23996, 2, '1.24'],
  [0.00001, 4, '<0.0001'],
])('%d with %d places reads %s', (amount, places, text) => {
  expect(cut(amount, places)).toBe(text);
});

// Amounts are rounded, 0.123456789 up to 0.12345679, while shares are cut, 0.379 to 37. A share
// below one per cent keeps its fraction: 0.004 is 0.4, not 0.
test('amounts keep eight places, and shares are told in whole per cents', () => {
  expect([roundEarnAmount(0.123456789), roundEarnAmount(1.000000005)]).toEqual([
    0.12345679, 1.00000001,
  ]);
  // 0.29 × 100 is less than 29 in binary numbers.
  expect([0.29, 0.379, 0.999, 1, 0.004].map(toShownPercent)).toEqual([29, 37, 99, 100, 0.4]);
});

test('two strategies of one asset add up', () => {
  const strategies = [
    strategyOf({ allocation: allocationOf('1', '20') }),
    strategyOf({ id: 'two', allocation: allocationOf('0.2', '4') }),
    strategyOf({ id: 'three' }),
  ];
  // The third strategy has no allocation and adds nothing. The others give 1 + 0.2 = 1.2 and 20 +
  // 4 = 24, and their string amounts come out as numbers.
  expect(sumByAsset(strategies).get('ETH')).toEqual({
    asset: 'ETH',
    amountAllocated: { native: 1.2, converted: 24 },
    amountRewarded: { native: 0.2, converted: 4 },
  });
});

test('what is idle is offered by its worth, and what would earn the most comes first', () => {
  const strategies = [
    strategyOf(),
    strategyOf({ asset: 'SOL', apr_estimate: { low: '8', high: '20' } }),
    strategyOf({ asset: 'ADA', can_allocate: false }),
  ];
  // Three of these must not count: ADA can't be allocated, the second ETH is a share with the code
  // of a coin, and the last SOL is empty.
  const holdings = [
    { asset: 'SOL', avail_trade: '5', avail_trade_value: '500' },
    { asset: 'ETH', avail_trade: '1', avail_trade_value: '1000' },
    { asset: 'ADA', avail_trade: '9', avail_trade_value: '9' },
    { asset: 'ETH', class: 'equity', avail_trade: '9', avail_trade_value: '9000' },
    { asset: 'SOL', avail_trade: '0', avail_trade_value: '0' },
  ];
  const assets = getAllocatableAssets(strategies, holdings);
  // Ordered by worth here: 1000 of ETH before 500 of SOL.
  expect(assets.map(({ asset }) => asset)).toEqual(['ETH', 'SOL']);
  const opportunities = constructEarnOpportunities(assets, false, 0);
  // The order turns round by yearly reward, taken at the high estimate: 20% of 500 is 100, and 5%
  // of 1000 is 50.
  expect(opportunities.map(({ asset, yearlyReward }) => [asset, yearlyReward])).toEqual([
    ['SOL', 100],
    ['ETH', 50],
  ]);
  // Nobody is promised more than a strategy takes, or the rate of staking again.
  const allocation = allocationOf('3', '3');
  const capped = strategyOf({ asset: 'SOL', user_cap: '4', allocation });
  const again = strategyOf({
    asset: 'SOL',
    apr_estimate: { low: '8', high: '20' },
    tags: ['restaking'],
  });
  const [sol] = constructEarnOpportunities(
    getAllocatableAssets([capped, again], holdings),
    false,
    0,
  );
  // A cap of 4 with 3 allocated leaves room for 1 of the 5 SOL. At 500 / 5 = 100 each and 5%, that
  // earns 5; the 20% of the restaking strategy isn't used.
  expect(sol).toMatchObject({ availableBalance: 1, highestRate: 5, yearlyReward: 5 });
});

test('an allocation leads to the amount, the choice, or the way out of a closed vault', () => {
  const [one, two] = [{ id: 'one' }, { id: 'two' }];
  const closedAllocation = {
    strategy_id: 'vault',
    amount_allocated: allocationOf('3', '3').amount_allocated,
  };
  const targetOf = (facts: object) => getAllocateTarget({ asset: 'ETH', strategies: [], ...facts });
  // With no strategy and no closed allocation there is nowhere to lead.
  expect(targetOf({})).toBeUndefined();
  expect(targetOf({ strategies: [one] })).toEqual({
    name: 'EarnAmountInputFlow',
    params: { asset: 'ETH', mode: 'allocate', entryPoint: 'Asset', strategyId: 'one' },
  });
  expect(targetOf({ strategies: [one, two] })?.name).toBe('EarnStrategySelectionScreen');
  // The closed vault goes before the open strategy, and its whole total of 3 is what is to be
  // taken out.
  expect(targetOf({ strategies: [one], closedAllocation })).toEqual({
    name: 'EarnDefiNotAvailableSheet',
    params: {
      asset: 'ETH',
      mode: 'deallocate',
      strategyId: 'vault',
      skipToReview: true,
      nativeAmount: '3',
    },
  });
});

test('an introduction keeps its action until the next one or customer, or until it has run', () => {
  const steps: string[] = [];
  const keeping = createIntroGate<string>({ keyFor: (asset) => `keeping_${asset}` });
  const clearing = createIntroGate({ keyFor: () => 'clearing', clearAfterRun: true });
  keeping.hold(() => steps.push('former'));
  // Replaces the action held before it, which therefore never runs.
  keeping.hold(() => steps.push('kept'));
  clearing.hold(() => steps.push('cleared'));
  // Confirms each gate twice: the keeping one runs both times, the clearing one only the first.
  for (const gate of [keeping, clearing, keeping, clearing]) gate.confirm();
  // Drops what is held for the former customer, so the confirmation that follows adds no step.
  resetAccountState();
  keeping.confirm();
  expect(steps).toEqual(['kept', 'cleared', 'kept']);

  // Dismissals are stored by key, so one for sol says nothing about btc.
  keeping.dismiss('sol');
  expect([keeping.isDismissed('sol'), keeping.isDismissed('btc')]).toEqual([true, false]);
  expect(persistentStorage.getBoolean('keeping_sol')).toBe(true);
});

test('the running payout tells how far it is, and those that paid nothing are left out', () => {
  const period = { period_start: '2026-01-01T00:00:00Z', period_end: '2026-01-05T00:00:00Z' };
  const at = (time: string) => getRunningPayout(period, Date.parse(time))?.progress;
  // The period lasts four days, so one day in is 0.25; long after its end the progress stays at 1.
  expect([at('2026-01-02T00:00:00Z'), at('2026-02-01T00:00:00Z')]).toEqual([0.25, 1]);
  // Without an end there is no progress to tell.
  expect(getRunningPayout({ period_start: period.period_start }, 0)).toBeUndefined();
  const paid = [
    { period_start: 'a', rewards: { total_amount_usd: { converted: '1.5' } } },
    { period_start: 'b' },
  ];
  expect(getPaidPayouts(paid).map(({ amount }) => amount)).toEqual([1.5]);

  const payout = { payout: period };
  const due = strategyOf({ allocation: { ...allocationOf('1', '1'), ...payout } });
  // The time is in seconds, while Date.parse gives milliseconds. A strategy without an allocation
  // is passed over.
  expect(getNextPayoutTime([strategyOf(), due])).toBe(Date.parse(period.period_end) / 1000);
  expect(getNextPayoutTime([strategyOf()])).toBeUndefined();
});

test.each([
  ['aaaaa', 'bbbbb', 'aabb'],
  ['aaaaa', 'b', 'aaab'],
  ['a', 'bbbbb', 'abbb'],
  ['aaaaa', '', 'aaaa'],
  ['aaa', 'b', 'aaab'],
  ['aa', 'bbb', 'aabb'],
  ['a', 'b', 'ab'],
])('%s and %s share four places as %s', (first, second, mixed) => {
  // Each group gets two of the four places, and what a short group can't fill goes to the other:
  // five and one give aaab. With fewer than four in all, everything is shown.
  expect(mixGroups([...first], [...second]).join('')).toBe(mixed);
});

test.each([
  ['rgb(255,255,255)', 'rgba(0,0,0,0.5)', 'rgba(128, 128, 128, 1)'],
  ['RGB( 1, 2, 3 )', 'rgba(9,9,9,0)', 'rgba(1, 2, 3, 1)'],
  ['rgb(1,2,3)', 'rgba(9,8,7,1)', 'rgba(9, 8, 7, 1)'],
  ['#ffffff', 'rgb(1,2,3)', undefined],
])('%s below %s looks like %s', (base, overlay, blended) => {
  // Half-transparent black over white gives 255 × 0.5 = 127.5, rounded to 128. An alpha of 0
  // leaves the base, one of 1 hides it, and a hex colour gives undefined.
  expect(blendRGBA(base, overlay)).toBe(blended);
});

test('the search names its sections, and only those that have something', () => {
  // Buying takes the second list alone, and a single section needs no heading.
  expect(buildEarnSearchList('buy-and-earn', ['a'], ['b'])).toEqual(['b']);
  expect(buildEarnSearchList('allocate', ['a'], ['b'])).toEqual([
    'available-to-allocate',
    'a',
    'buy-to-earn',
    'b',
  ]);
  // An empty section loses its heading too.
  expect(buildEarnSearchList('allocate', [], ['b'])).toEqual(['buy-to-earn', 'b']);
});
