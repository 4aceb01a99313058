/*
 * Joins a bundle's targets with what a customer holds, matching by asset key: listed assets come
 * first in the bundle's order, then holdings it doesn't list, each with its share of the total
 * value.
 */
import { getAssetKey } from '@frontend/trading-utils';
import type { ReferenceBundle, UserBundle } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';

/** The bundle's own assets, and what is still held of one that has left it. */
export function toAllocationRows({ allocations }: ReferenceBundle, held: UserBundle | undefined) {
  const total = new Decimal(held?.total_value ?? 0);
  const holdings = held?.holdings ?? [];
  const listed = allocations.map(({ asset: { asset, asset_class }, weight }) => ({
    asset: { asset, asset_class },
    weight: Number(weight),
    holding: holdings.find((one) => getAssetKey(one) === getAssetKey({ asset, asset_class })),
  }));
  const others = holdings
    .filter((one) => !listed.some((row) => getAssetKey(row.asset) === getAssetKey(one)))
    .map((holding) => ({
      asset: { asset: holding.asset, asset_class: holding.asset_class },
      weight: 0,
      holding,
    }));
  // The share is a fraction: 50 of 200 gives 0.25. A zero total, as when nothing is held, gives 0,
  // since dividing by it would yield NaN or Infinity.
  return [...listed, ...others].map((row) => ({
    ...row,
    actualWeight: total.isZero() ? 0 : Decimal.div(row.holding?.value ?? 0, total).toNumber(),
  }));
}
