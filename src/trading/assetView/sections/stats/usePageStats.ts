/*
 * Loads an asset's stats in the page's quote: dollars for shares, the display currency for the
 * rest, as `usePageQuote` decides.
 */
import { useAssetStats } from '@frontend/asset-stats';
import { useGetUnderlyingEquitySymbol } from '@frontend/equities-core';
import type { PageAsset } from '../../params';
import { usePageQuote } from '../../useLivePrice';

export const usePageStats = (asset: PageAsset) =>
  useAssetStats({
    asset,
    quoteAsset: usePageQuote(asset.asset_class),
    getUnderlyingEquitySymbol: useGetUnderlyingEquitySymbol(),
  });
