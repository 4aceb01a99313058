/*
 * Finds the highest price in a token's whole history and returns it as ready labels. The answer is
 * parsed and cut down to one point inside the query's `select`, so the hook sees that point,
 * `null` or, before an answer, `undefined`. In the last two cases value and date both fall back to
 * the missing-value label.
 */
import { localeSelector } from '@frontend/app-core';
import { DEFAULT_STALE_TIME_MS, toDexPriceHistoryQuoteCurrency } from '@frontend/dex-trading';
import { useAssetFormatter } from '@frontend/formatting-core';
import {
  selectData,
  type TokenPriceHistory,
  useGetV1ConsumerDexTokensTokenIdPriceHistory,
} from '@frontend/zweb-internal-handlers';
import { useSelector } from 'react-redux';
import { MISSING_VALUE_LABEL } from '../formats';
import { findHighest, parsePriceHistoryPoints } from './priceHistory';
import type { DexAssetQuery } from './useDexAssetPrice';

const PREFIX = 'QUOTE_CURRENCY_';

/**
 * `null` tells an answer without usable points from no answer yet. Being defined outside the hook,
 * the function keeps its identity, so the history isn't searched again on each render.
 */
const selectHighest = (answer: Parameters<typeof selectData<TokenPriceHistory>>[0]) =>
  findHighest(parsePriceHistoryPoints(selectData(answer).points)) ?? null;

export function useDexAssetAllTimeHigh({ tokenId, enabled, quoteAsset }: DexAssetQuery) {
  const locale = useSelector(localeSelector);
  // In a currency that the service's histories lack, they come in dollars.
  const quoteCurrency = toDexPriceHistoryQuoteCurrency(quoteAsset);
  // Formats in the currency that was really asked for, not in `quoteAsset`. Cutting off the prefix
  // leaves the code: 'QUOTE_CURRENCY_USD' becomes 'USD'.
  const format = useAssetFormatter(quoteCurrency.slice(PREFIX.length), {
    smallNumber: 'significantDigits',
  });
  const { data, isLoading, isError } = useGetV1ConsumerDexTokensTokenIdPriceHistory({
    params: {
      path: { tokenId },
      query: {
        interval: 'PRICE_HISTORY_INTERVAL_ALL',
        quoteCurrency,
      },
    },
    options: {
      select: selectHighest,
      staleTime: DEFAULT_STALE_TIME_MS,
      enabled: enabled && tokenId !== '',
    },
  });
  const formatDate = (time: number) =>
    new Date(time).toLocaleDateString(locale, { month: 'long', day: 'numeric', year: 'numeric' });
  return {
    athValueLabel: data ? format(data.value) : MISSING_VALUE_LABEL,
    athDate: data ? formatDate(data.time) : MISSING_VALUE_LABEL,
    isLoadingAllTimeHigh: isLoading,
    isAllTimeHighError: isError,
  };
}
