/*
 * Joins the balance state, the profit and loss and the portfolio entry of one asset into a single
 * object.
 */
import { useTap } from '@frontend/app-core';
import { QUOTE_ASSET, usePriceFormatter } from '@frontend/formatting-core';
import { getKey } from '@frontend/trade-foundation';
import { useAssetBalanceState, useGetAssetPnL } from '../../../../markets/balances';
import { portfolioDetailByAsset$ } from '../../../../markets/markets';
import type { PageAsset } from '../../params';

/**
 * Follows the hook's return value, so a new field reaches the section's props by itself.
 */
export type BalanceSectionData = ReturnType<typeof useBalanceSectionData>;

export function useBalanceSectionData({ asset }: { asset: PageAsset }) {
  const balance = useAssetBalanceState({ asset, showZeroBalance: true });
  const assetPnL = useGetAssetPnL({ asset: asset.asset, assetClass: asset.asset_class });
  const entry = useTap(portfolioDetailByAsset$(getKey(asset)));
  const format = usePriceFormatter(QUOTE_ASSET);
  // The added fields come after the spread and win over equal names. Without an average price the
  // text is empty, which `StatListItem` shows as '-'.
  return {
    ...balance,
    assetPnL,
    averageBuyPrice: entry?.avg_entry_price ? format(entry.avg_entry_price) : '',
    availableToTrade: entry?.avail_trade,
  };
}
