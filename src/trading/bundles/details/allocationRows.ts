import type { ReferenceBundle, UserBundle } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';

/** The bundle's own assets, and what is still held of one that has left it. */
export function toAllocationRows({ allocations }: ReferenceBundle, held: UserBundle | undefined) {
  const total = new Decimal(held?.total_value ?? 0);
  const holdings = held?.holdings ?? [];
  const listed = allocations.map(({ asset: { asset, asset_class }, weight }) => ({
    asset: { asset, asset_class },
    weight: Number(weight),
    holding: holdings.find((one) => one.asset === asset),
  }));
  const others = holdings
    .filter(({ asset }) => !listed.some((row) => row.asset.asset === asset))
    .map((holding) => ({
      asset: { asset: holding.asset, asset_class: holding.asset_class },
      weight: 0,
      holding,
    }));
  return [...listed, ...others].map((row) => ({
    ...row,
    actualWeight: total.isZero() ? 0 : Decimal.div(row.holding?.value ?? 0, total).toNumber(),
  }));
}
