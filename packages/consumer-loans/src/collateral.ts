import { Decimal } from 'decimal.js';

export const getLoanCollateralStatus = ({
  collateralValue,
}: {
  collateralValue?: number | null;
}) => ((collateralValue ?? 0) > 0 ? 'collateral' : 'non_collateral');

interface Listed {
  asset: string;
  collateral_value?: number;
}

/** Only coins and money secure loans. Their list tells no classes, and a share may have a coin's code. */
export const findCollateralValue = (
  listed: readonly Listed[] | undefined,
  { asset, asset_class }: { asset: string; asset_class: string },
): number | undefined =>
  asset_class === 'currency' ? listed?.find((each) => each.asset === asset)?.collateral_value : 0;

interface BundleCollateral<Asset extends { asset: string }> {
  /** The weights are in percent. */
  allocations?: readonly { weight: string | number; asset: Asset }[] | null;
  getCollateralValue: (code: string, asset: Asset) => number | null | undefined;
  threshold?: number;
}

/** A bundle secures loans when more than half of it does. */
export function getBundleLoanCollateralStatus<Asset extends { asset: string }>({
  allocations,
  getCollateralValue,
  threshold = 0.5,
}: BundleCollateral<Asset>): 'collateral' | 'non_collateral' | 'unknown' {
  if (!allocations?.length) return 'unknown';
  let sum = new Decimal(0);
  for (const { weight, asset } of allocations) {
    const value = getCollateralValue(asset.asset, asset);
    if (value === undefined || value === null) return 'unknown';
    const share = Number(weight);
    if (Number.isFinite(share)) sum = sum.plus(Decimal.mul(share, value).div(100));
  }
  return sum.gt(threshold) ? 'collateral' : 'non_collateral';
}
