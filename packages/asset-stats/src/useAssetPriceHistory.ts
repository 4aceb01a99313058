import { type QueryKey, useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';
import { type AtCloseQueryParams, useEquityShouldUseAtCloseQueryParams } from './atClose';
import {
  type ChartQuery,
  getCryptoQueries,
  getCurrencyQueries,
  getEquityQueries,
} from './chartQueries';
import { type AssetChartIntervalKey, CHART_INTERVALS } from './intervals';
import { useAssetPairsData } from './pairTickHistory';
import { divideSeries, endAtPrice } from './series';

export interface ChartedAsset {
  asset: string;
  asset_class: string;
  subclass?: string;
}

interface AssetPriceHistoryOptions {
  asset: ChartedAsset;
  quoteAsset: string;
  intervalKey: AssetChartIntervalKey;
  /** In the quote asset. The history ends at it. */
  currentAssetPrice?: number;
  /** From a caller that reads the market's hours itself. */
  atCloseParams?: AtCloseQueryParams;
  getUnderlyingEquitySymbol: (tokenizedAsset: string) => string | undefined;
  /** While false, only what is known already is shown. */
  enabled?: boolean;
}

/** With each new candle the same history is asked for from another start, or for one candle more. */
const withoutTimes = (key: QueryKey | undefined) =>
  JSON.stringify(key, (name, value) => (name === 'since' || name === 'count' ? undefined : value));

export function useAssetPriceHistory({
  asset: { asset: assetName, asset_class, subclass },
  quoteAsset,
  intervalKey,
  currentAssetPrice,
  atCloseParams,
  getUnderlyingEquitySymbol,
  enabled = true,
}: AssetPriceHistoryOptions) {
  const isTokenized = asset_class === 'tokenized_asset';
  const isShare = isTokenized || asset_class === 'equity';
  const isDayOfStock = asset_class === 'equity' && intervalKey === '24H';
  const atClose = useEquityShouldUseAtCloseQueryParams({ enabled: isDayOfStock });
  const markets = useAssetPairsData();
  const pairs = markets.data;
  const ofInterval = (queries: ChartQuery[]) =>
    queries[CHART_INTERVALS.indexOf(intervalKey)] as ChartQuery;

  const getPairQueries = subclass === 'fiat' ? getCurrencyQueries : getCryptoQueries;
  const query = ofInterval(
    isShare
      ? getEquityQueries({
          assetName: (isTokenized && getUnderlyingEquitySymbol(assetName)) || assetName,
          queryParamsOverride: isDayOfStock ? (atCloseParams ?? atClose) : undefined,
        })
      : getPairQueries({ assetName, quoteAsset, pairs }),
  );
  const history = useQuery({
    ...query,
    ...(!enabled && { enabled: false }),
    placeholderData: (previous: unknown, last) =>
      withoutTimes(last?.queryKey) === withoutTimes(query.queryKey) ? previous : undefined,
  });
  // Shares have a history in dollars only.
  const isConverted = isShare && quoteAsset !== 'USD';
  const rates = useQuery({
    ...ofInterval(getCryptoQueries({ assetName: quoteAsset, quoteAsset: 'USD', pairs })),
    enabled: enabled && isConverted && pairs !== undefined,
  });

  const data = useMemo(() => {
    const points = isConverted
      ? history.data && rates.data && divideSeries(history.data, rates.data)
      : history.data;
    return points && endAtPrice(points, currentAssetPrice);
  }, [history.data, rates.data, isConverted, currentAssetPrice]);

  const needed = [history, ...(isConverted ? [rates, markets] : isShare ? [] : [markets])];
  const failed = needed.filter(({ isError, isFetching }) => isError && !isFetching);
  const isError = !data && failed.length > 0;
  const isPending = !data && !isError;
  return {
    data,
    isError,
    isPending,
    isLoading: isPending,
    refetch: () => Promise.all((isError ? failed : [history]).map(({ refetch }) => refetch())),
  };
}
