import {
  type RangeIntervalKey,
  useAssetPriceRange,
  useAssetStatsQuoteFormatter,
} from '@frontend/asset-stats';
import { useGetUnderlyingEquitySymbol } from '@frontend/equities-core';
import { useAssetFormatter } from '@frontend/formatting-core';
import { getPriceDecimals } from '../../../../markets/markets';
import type { PageAsset } from '../../params';
import { useLivePrice, usePageQuote } from '../../useLivePrice';

const BIG = 1000;

/** `subclass` and `scale`, a price of about the same size, give a cheap asset the places it needs. */
export function useRangeFormatter(quote: string, scale?: number, subclass?: string) {
  const { quoteFormatter, bigQuoteFormatter } = useAssetStatsQuoteFormatter(quote);
  const decimals = getPriceDecimals(scale, subclass);
  const fine = useAssetFormatter(quote, { decimals });
  const usual = decimals ? fine : quoteFormatter;
  return (value: number) => (value >= BIG ? bigQuoteFormatter : usual)(value);
}

export function usePageRange(asset: PageAsset, intervalKey: RangeIntervalKey) {
  const quote = usePageQuote(asset.asset_class);
  const range = useAssetPriceRange({
    asset,
    quoteAssetName: quote,
    intervalKey,
    currentPrice: useLivePrice(asset).price,
    getUnderlyingEquitySymbol: useGetUnderlyingEquitySymbol(),
  });
  return { range, format: useRangeFormatter(quote, range.data?.close, asset.subclass) };
}
