/*
 * Checks the pure helpers behind the breakdown: the note on the reward asset, the type of a
 * holding and the sum by lock type. Each case starts from a bonded BTC staking strategy and
 * changes what matters to it.
 */
import type { EarnAllocation, EarnStrategy } from '@frontend/earn-sdk';
import { getBreakdownType, getRewardAssetInfo, sumAllocated } from './breakdown';

/**
 * Changes are spread last, so they replace the defaults. The cast allows a strategy with just a
 * few fields.
 */
const strategyOf = (changes: object) =>
  ({
    id: 'one',
    asset: 'BTC',
    lock_type: { type: 'bonded' },
    yield_source: { type: 'staking' },
    ...changes,
  }) as EarnStrategy;
/**
 * Echoes key and values, so a case can check both without real wording.
 */
const t = (key: string, values?: object) => `${key} ${JSON.stringify(values)}`;

test.each([
  [{ reward_assets: { BTC: {}, ETH: {} } }, 'ADP.EARN.PAID_IN_ASSET {"asset":"ETH"}'],
  [{ reward_assets: { ATOM: {}, ETH: {} } }, undefined],
  [{ reward_assets: { ETH: {} }, yield_source: { type: 'defi' } }, undefined],
  [{ reward_assets: { BTC: {} }, asset: 'SOL' }, undefined],
  [{}, undefined],
])('the rewards of %j read %s', (changes, text) => {
  expect(getRewardAssetInfo({ strategy: strategyOf(changes), isPartial: false, t })).toBe(text);
});

// The restaking tag wins over the bonded lock type that its case keeps.
test.each([
  [{ lock_type: { type: 'hybrid' } }, 'hybrid'],
  [{ tags: ['restaking'] }, 'restaking'],
  [{ lock_type: { type: 'flex' } }, 'flexible'],
  [{}, 'bonded'],
])('what is held as %j is %s', (changes, type) => {
  expect(getBreakdownType(strategyOf(changes))).toBe(type);
});

test('only the allocations of the wanted lock types are summed', () => {
  const allocationOf = (strategy_id: string, native: string) =>
    ({ strategy_id, amount_allocated: { total: { native, converted: '0.1' } } }) as EarnAllocation;
  const strategies = [
    strategyOf({}),
    strategyOf({ id: 'two', lock_type: { type: 'flex' } }),
    strategyOf({ id: 'three' }),
  ];
  // Here "two" is flexible and "gone" has no strategy, which leaves 0.1 + 0.1 = 0.2.
  const allocations = ['one', 'two', 'three', 'gone'].map((id) => allocationOf(id, '0.1'));
  const balances = { allocations, strategies, lockTypes: ['bonded'] as const };
  expect(sumAllocated(balances)).toEqual({ native: 0.2, converted: 0.2 });
  // Allocations that aren't there give undefined, not a sum of zero.
  expect(sumAllocated({ ...balances, allocations: undefined })).toBeUndefined();
});
