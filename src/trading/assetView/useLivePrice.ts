import { isUnifiedAssetClass } from '@frontend/trade-foundation';
import {
  EQUITY_QUOTE_ASSET,
  getEquityFallbackValues,
  getEquitySymbol,
  useAssetPriceInfo,
  useAssetWithData,
  useDisplayCurrency,
  useEquityTicker,
} from '../../markets/markets';
import type { PageAsset } from './params';

/** Shares are quoted in dollars, whatever the customer counts in. */
export function usePageQuote(assetClass: string): string {
  const displayCurrency = useDisplayCurrency();
  return isUnifiedAssetClass(assetClass) ? EQUITY_QUOTE_ASSET : displayCurrency;
}

/** In the page's quote; `change` is the day's, as a fraction. Visitors get a share's delayed price. */
export function useLivePrice(asset: PageAsset): { price?: number; change?: number } {
  const isShare = isUnifiedAssetClass(asset.asset_class);
  const isStock = asset.asset_class === 'equity';
  const info = useAssetPriceInfo(
    isStock ? undefined : asset,
    isShare ? EQUITY_QUOTE_ASSET : undefined,
  );
  const { data: ticker } = useEquityTicker({
    ticker: isStock ? getEquitySymbol(asset.asset) : undefined,
  });
  const listed = getEquityFallbackValues(useAssetWithData(asset, { enabled: isShare }).asset);
  if (info) return info;
  const percent = ticker?.change_pct ?? listed.fallbackChangePercent;
  return { price: ticker?.last ?? listed.fallbackPrice, change: percent && percent / 100 };
}
