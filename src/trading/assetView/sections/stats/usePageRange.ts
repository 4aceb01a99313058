/*
 * Fetches an asset's price range for one interval, with a formatter to match. The quote is chosen
 * once and goes to both, so the numbers and their currency agree. The range's closing price then
 * sets the scale of the formatter.
 */
import {
  type RangeIntervalKey,
  useAssetPriceRange,
  useAssetStatsQuoteFormatter,
} from '@frontend/asset-stats';
import { useGetUnderlyingEquitySymbol } from '@frontend/equities-core';
import { usePriceFormatter } from '@frontend/formatting-core';
import type { PageAsset } from '../../params';
import { useLivePrice, usePageQuote } from '../../useLivePrice';

const BIG = 1000;

/** `subclass` and `scale`, a price of about the same size, give a cheap asset the places it needs. */
export function useRangeFormatter(quote: string, scale?: number, subclass?: string) {
  const { bigQuoteFormatter } = useAssetStatsQuoteFormatter(quote);
  const format = usePriceFormatter(quote, { like: scale, subclass });
  // 1000 itself already takes the big format, while 999.99 keeps the decimals that `scale` and
  // `subclass` call for.
  return (value: number) => (value >= BIG ? bigQuoteFormatter : format)(value);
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
  // There is no close until the range has loaded, so until then the formatter works without a
  // scale.
  return { range, format: useRangeFormatter(quote, range.data?.close, asset.subclass) };
}
