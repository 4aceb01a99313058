/*
 * Loads the price history of a pair of assets and prepares it for a chart. The extremes are taken
 * from all points and not from the sampled ones, so a peak that sampling leaves out still counts.
 */
import {
  type ChartedAsset,
  type ChartPoint,
  type SelectedChartIntervalKey,
  toAssetChartIntervalKey,
  useAssetPriceHistory,
} from '@frontend/asset-stats';
import { clamp } from '@frontend/design-system-ui-kit-mobile';
import { useGetUnderlyingEquitySymbol } from '@frontend/equities-core';

export interface Extreme {
  value: number;
  /** In the whole history. */
  index: number;
  text: string;
}

const POINTS_TO_A_STEP = 100;
const LONGEST_STEP = 3;

/**
 * Thins out long histories by an even step. Up to 199 points all stay; 250 points give a step of 2
 * and leave 125; 900 would give 9, which is held to 3 and leaves 300.
 */
export function samplePoints(points: readonly ChartPoint[]): ChartPoint[] {
  const step = clamp(Math.floor(points.length / POINTS_TO_A_STEP), 1, LONGEST_STEP);
  return points.filter((_point, index) => index % step === 0);
}

/**
 * For an empty list Math.min and Math.max return Infinity and -Infinity, so the length is checked
 * before either is used. A value of 0 gives no extreme. If a price occurs more than once, the
 * index is that of its first occurrence.
 */
export function findExtremes(points: readonly ChartPoint[], format: (price: number) => string) {
  const values = points.map(({ value }) => value);
  const describe = (value: number): Extreme | undefined =>
    values.length > 0 && value
      ? { value, index: values.indexOf(value), text: format(value) }
      : undefined;
  return { low: describe(Math.min(...values)), high: describe(Math.max(...values)) };
}

export type PriceChartData = ReturnType<typeof usePriceChartData>;

export function usePriceChartData(options: {
  baseAsset: ChartedAsset;
  quoteAsset: ChartedAsset;
  intervalKey: SelectedChartIntervalKey;
  assetPrice: number | undefined;
  quoteFormatter: (price: number) => string;
  enableDataSampling: boolean;
}) {
  const history = useAssetPriceHistory({
    asset: options.baseAsset,
    quoteAsset: options.quoteAsset.asset,
    intervalKey: toAssetChartIntervalKey(options.intervalKey),
    currentAssetPrice: options.assetPrice,
    getUnderlyingEquitySymbol: useGetUnderlyingEquitySymbol(),
  });
  const points = history.data ?? [];
  return {
    data: options.enableDataSampling ? samplePoints(points) : points,
    ...findExtremes(points, options.quoteFormatter),
    isLoading: history.isLoading,
    isError: history.isError,
    isUpdating: history.isPending,
    loadData: history.refetch,
  };
}
