import { usePercentFormatter } from '@frontend/formatting-core';
import { Decimal } from 'decimal.js';
import { usePortfolioAssetDetail } from '../../../markets/markets';
import { useEarnAsset } from '../useEarnAsset';

/** Whole per cents, so that only a full allocation reads as 100 %; less than one stays as it is. */
export function toShownPercent(ratio: Decimal.Value): number {
  const percent = Decimal.mul(ratio, 100);
  return (percent.gt(0) && percent.lt(1) ? percent : percent.floor()).toNumber();
}

/** How much of an asset is allocated, in units of the asset. */
export function useAllocationPercentageLabel({
  asset,
  allocated,
}: {
  asset: string;
  allocated: number;
}) {
  const format = usePercentFormatter({ decimals: 'none', smallNumber: 'lt' });
  const { asset_class: assetClass } = useEarnAsset(asset);
  const available = usePortfolioAssetDetail({ asset, assetClass }).data?.avail_trade ?? 0;
  const total = Decimal.add(allocated, available);
  if (total.lte(0)) return { label: format(0), ratio: 0, totalBalance: 0 };
  const ratio = new Decimal(allocated).div(total);
  return {
    label: format(toShownPercent(ratio) / 100),
    ratio: ratio.toNumber(),
    totalBalance: total.toNumber(),
  };
}
