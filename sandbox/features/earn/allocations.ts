import { type EarnStrategy, listAllocations } from '@frontend/zweb-internal-handlers';
import { answer } from '../../core/answer';
import { rateOf, requireAsset } from '../market/prices';
import { positionsOf } from '../portfolio/positions';

export const BONDED_STRATEGIES: EarnStrategy[] = [
  {
    id: 'bonded-ETH',
    asset: 'ETH',
    apr_estimate: { low: '3', high: '5' },
    lock_type: { type: 'bonded' },
    yield_source: { type: 'staking' },
    can_allocate: true,
    can_deallocate: true,
  },
];

/** What the ledger holds locked is what is allocated. */
export const allocationsAnswer = answer(listAllocations, ({ world, customer, query }) => ({
  items: positionsOf(world, customer).flatMap(({ asset, locked }) => {
    const strategy = BONDED_STRATEGIES.find((bonded) => bonded.asset === asset.asset);
    if (!strategy || locked.isZero()) return [];
    const converted = requireAsset(query.converted_asset || customer.currency);
    const value = locked.mul(rateOf(world, asset, converted)).toDecimalPlaces(converted.decimals);
    const amount_allocated = { total: { native: locked.toFixed(), converted: value.toFixed() } };
    return [{ strategy_id: strategy.id, native_asset: asset.asset, amount_allocated }];
  }),
}));
