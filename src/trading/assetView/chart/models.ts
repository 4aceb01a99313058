/*
 * Builds what the chart panel shows out of an asset's price history and its live price. The shared
 * hook reads the live price first, passes it into the history request, flattens the line of a
 * pegged coin, and derives price and change from the result. The crypto and equity variants differ
 * in the close parameters, which only the equity one supplies.
 */
import {
  type AssetChartIntervalKey,
  type AtCloseQueryParams,
  type ChartPoint,
  useAssetPriceHistory,
} from '@frontend/asset-stats';
import { useGetUnderlyingEquitySymbol } from '@frontend/equities-core';
import { useUSDGRepresentationDetails } from '../../../markets/markets';
import type { PageAsset } from '../params';
import { useLivePrice, usePageQuote } from '../useLivePrice';
import { type ChartValues, getChartValues } from './chartValues';
import { useEquityMarketPriceChartQueryParams } from './useEquityMarketPriceChartQueryParams';

export { ASSET_CHART_PRELOAD_INTERVALS, ASSET_PRICE_HISTORY_INTERVALS } from './intervals';

export interface MarketPriceChartModel {
  chartData: ChartPoint[] | undefined;
  chartStatus: { dataLoading: boolean; hasError: boolean };
  chartValues: ChartValues;
  refetch: () => unknown;
}

export interface ChartRequest {
  asset: PageAsset;
  intervalKey: AssetChartIntervalKey;
}

/**
 * Preloads and the visible chart both come through here, so they ask with the same quote currency
 * and symbol lookup.
 */
export const usePageHistory = (
  request: ChartRequest & { currentAssetPrice?: number; atCloseParams?: AtCloseQueryParams },
) =>
  useAssetPriceHistory({
    ...request,
    quoteAsset: usePageQuote(request.asset.asset_class),
    getUnderlyingEquitySymbol: useGetUnderlyingEquitySymbol(),
  });

function useModel(
  request: ChartRequest,
  atCloseParams?: AtCloseQueryParams,
): MarketPriceChartModel {
  const live = useLivePrice(request.asset);
  const history = usePageHistory({ ...request, atCloseParams, currentAssetPrice: live.price });
  // The market's own wobble, far below a cent, would fill the chart of a coin that counts as a dollar.
  const { isPeggedToUSD } = useUSDGRepresentationDetails(request.asset);
  // Only the values are replaced. The times stay, so the line spans the same period, and a history
  // that hasn't arrived stays undefined.
  const chartData = isPeggedToUSD
    ? history.data?.map(({ time }) => ({ time, value: 1 }))
    : history.data;
  // For 24H the start comes from the ticker: a price of 110 with a change of 0.1 gives 110 / 1.1 =
  // 100. For other intervals it is the first point of `chartData`, which is 1 for a pegged coin.
  return {
    chartData,
    chartStatus: { dataLoading: history.isLoading, hasError: history.isError },
    chartValues: getChartValues(chartData, live, request.intervalKey === '24H'),
    refetch: history.refetch,
  };
}

export const useCryptoMarketPriceChartModel = (request: ChartRequest) => useModel(request);

/** A tokenized stock trades through the night, so only a stock's chart stops at the close. */
export const useEquityMarketPriceChartModel = (request: ChartRequest) =>
  useModel(
    request,
    useEquityMarketPriceChartQueryParams({
      intervalKey: request.intervalKey,
      enabled: request.asset.asset_class === 'equity',
    }),
  );
