/*
 * Fetches an asset's statistics through useAssetStats, supplying the quote asset for its class and
 * the lookup of an underlying equity symbol.
 */
import { useAssetStats } from '@frontend/asset-stats';
import { useGetUnderlyingEquitySymbol } from '@frontend/equities-core';
import type { PageAsset } from '../../../trading/assetView/params';
import { usePageQuote } from '../../../trading/assetView/useLivePrice';

export const usePageStats = (asset: PageAsset) =>
  useAssetStats({
    asset,
    quoteAsset: usePageQuote(asset.asset_class),
    getUnderlyingEquitySymbol: useGetUnderlyingEquitySymbol(),
  });
