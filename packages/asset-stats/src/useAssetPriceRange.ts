import type { ChartPoint } from './series';
import { type ChartedAsset, useAssetPriceHistory } from './useAssetPriceHistory';

export type RangeIntervalKey = '24H' | '52W';

export interface PriceRange {
  low: number;
  high: number;
  open: number;
  close: number;
}

/** A year is told by the close of each day, so the ends of the last one are those of its own line. */
export function getPriceRange(
  points: readonly ChartPoint[],
  lastDay: readonly ChartPoint[] = [],
): PriceRange | undefined {
  const [open, close] = [points[0]?.value, points.at(-1)?.value];
  if (open === undefined || close === undefined) return undefined;
  const values = [...points, ...lastDay].map(({ value }) => value);
  return { low: Math.min(...values), high: Math.max(...values), open, close };
}

/** Read from the chart's own history, so that the two never disagree. Null without one. */
export function useAssetPriceRange(options: {
  asset: ChartedAsset;
  quoteAssetName: string;
  intervalKey: RangeIntervalKey;
  currentPrice?: number;
  getUnderlyingEquitySymbol: (tokenizedAsset: string) => string | undefined;
}) {
  const request = {
    asset: options.asset,
    quoteAsset: options.quoteAssetName,
    currentAssetPrice: options.currentPrice,
    getUnderlyingEquitySymbol: options.getUnderlyingEquitySymbol,
  };
  const lastDay = useAssetPriceHistory({ ...request, intervalKey: '24H' }).data;
  const { data, ...state } = useAssetPriceHistory({
    ...request,
    intervalKey: options.intervalKey === '52W' ? '1Y' : '24H',
  });
  return { ...state, data: data && (getPriceRange(data, lastDay) ?? null) };
}
