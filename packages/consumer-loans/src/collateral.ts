import { Decimal } from 'decimal.js';

export const getLoanCollateralStatus = ({
  collateralValue,
}: {
  collateralValue?: number | null;
}) => ((collateralValue ?? 0) > 0 ? 'collateral' : 'non_collateral');

interface BundleCollateral {
  /** The weights are in percent. */
  allocations?: readonly { weight: string; asset: { asset: string } }[] | null;
  getCollateralValue: (asset: string) => number | null | undefined;
  threshold?: number;
}

/** A bundle secures loans when more than half of it does. */
export function getBundleLoanCollateralStatus({
  allocations,
  getCollateralValue,
  threshold = 0.5,
}: BundleCollateral): 'collateral' | 'non_collateral' | 'unknown' {
  if (!allocations?.length) return 'unknown';
  let sum = new Decimal(0);
  for (const { weight, asset } of allocations) {
    const value = getCollateralValue(asset.asset);
    if (value === undefined || value === null) return 'unknown';
    const share = Number(weight);
    if (Number.isFinite(share)) sum = sum.plus(Decimal.mul(share, value).div(100));
  }
  return sum.gt(threshold) ? 'collateral' : 'non_collateral';
}
