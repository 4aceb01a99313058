/*
 * Lists the intervals offered with the chart, and derives from that same list the keys to load
 * ahead, so that the two can't drift apart.
 */
import { toAssetChartIntervalKeys } from '@frontend/asset-stats';

export const MARKET_PRICE_HISTORY_INTERVALS = ['24H', '1W', '1M', '6M', '1Y', '5Y', 'ALL'] as const;
export const ASSET_PRICE_HISTORY_INTERVALS = MARKET_PRICE_HISTORY_INTERVALS;

export const MARKET_PRICE_CHART_PRELOAD_INTERVALS = toAssetChartIntervalKeys(
  MARKET_PRICE_HISTORY_INTERVALS,
);
export const ASSET_CHART_PRELOAD_INTERVALS = MARKET_PRICE_CHART_PRELOAD_INTERVALS;
