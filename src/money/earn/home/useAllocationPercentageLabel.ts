import { usePercentFormatter } from '@frontend/formatting-core';
import { Decimal } from 'decimal.js';
import { usePortfolioAssetDetail } from '../../../markets/markets';
import { useEarnAsset } from '../useEarnAsset';

/** Whole per cents, so that only a full allocation reads as 100 %; less than one stays as it is. */
export function toShownPercent(ratio: Decimal.Value): number {
  const percent = Decimal.mul(ratio, 100);
  return (percent.gt(0) && percent.lt(1) ? percent : percent.floor()).toNumber();
}

/** What earns nothing yet, in units of the asset; missing until the portfolio is known. */
export function useUnallocated(asset: string): number | undefined {
  const { asset_class: assetClass } = useEarnAsset(asset);
  const { data, isSuccess } = usePortfolioAssetDetail({ asset, assetClass });
  return data || isSuccess ? Number(data?.avail_trade ?? 0) : undefined;
}

/** How much of an asset is allocated, in units of the asset; nothing until what is held is known. */
export function useAllocationPercentageLabel({
  asset,
  allocated,
  allAllocated = allocated,
}: {
  asset: string;
  allocated: number;
  /** Where `allocated` is a part of it. */
  allAllocated?: number;
}) {
  const format = usePercentFormatter({ decimals: 'none', smallNumber: 'lt' });
  const available = useUnallocated(asset);
  if (available === undefined) return undefined;
  const total = Decimal.add(allAllocated, available);
  if (total.lte(0)) return { label: format(0), ratio: 0, totalBalance: 0 };
  const ratio = new Decimal(allocated).div(total);
  return {
    label: format(toShownPercent(ratio) / 100),
    ratio: ratio.toNumber(),
    totalBalance: total.toNumber(),
  };
}
