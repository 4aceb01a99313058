/*
 * Loads the price histories of several assets side by side and joins the answers into one result.
 * Stocks have queries of their own; other assets are looked up as a pair with the display
 * currency.
 */
import {
  type AssetChartIntervalKey,
  CHART_INTERVALS,
  type ChartPoint,
  type ChartQuery,
  getEquityQueries,
  getPairTickHistoryQueryOptions,
  toChartPoints,
  useAssetPairsData,
} from '@frontend/asset-stats';
import type { AssetReference } from '@frontend/trading-utils';
import { useQueries } from '@tanstack/react-query';
import { useDisplayCurrency } from '../../../markets/markets';

export interface RatesHistoryRequest {
  baseAssets: readonly (AssetReference & { subclass?: string })[];
  /** In Unix seconds; from the beginning without it. */
  since?: number;
  selectedIntervalKey: AssetChartIntervalKey;
  /** In minutes. */
  interval: number;
}

/** The prices of several assets over one interval, in their order. It has no data before all are there. */
export function useGetMultipleAssetRatesHistory({
  baseAssets,
  since,
  selectedIntervalKey,
  interval,
}: RatesHistoryRequest) {
  const pairs = useAssetPairsData().data;
  const quoteAsset = useDisplayCurrency();
  // A stock's query is found by the place of the interval in `CHART_INTERVALS`, so `since` and
  // `interval` have a say only for the pairs.
  const toQuery = ({ asset, asset_class }: AssetReference) =>
    (asset_class === 'equity'
      ? getEquityQueries({ assetName: asset })[CHART_INTERVALS.indexOf(selectedIntervalKey)]
      : getPairTickHistoryQueryOptions({
          assetName: asset,
          quoteAsset,
          interval,
          since,
          pairs,
          select: toChartPoints,
        })) as ChartQuery;
  return useQueries({
    queries: baseAssets.map(toQuery),
    combine: (results) => {
      // Missing answers are left out, so equal lengths mean that all have come. With two answers
      // for three assets, `data` stays undefined; with no assets at all it is an empty list.
      const histories = results.flatMap(({ data }): ChartPoint[][] => (data ? [data] : []));
      // A query that fails but still holds older data doesn't count as an error.
      return {
        data: histories.length === results.length ? histories : undefined,
        isLoading: results.some(({ isPending, isError }) => isPending && !isError),
        isError: results.some(({ isError, data }) => isError && !data),
        refetch: () => void Promise.all(results.map(({ refetch }) => refetch())),
      };
    },
  });
}
