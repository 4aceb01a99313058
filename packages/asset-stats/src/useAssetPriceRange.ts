import type { ChartPoint } from './series';
import { type ChartedAsset, useAssetPriceHistory } from './useAssetPriceHistory';

export type RangeIntervalKey = '24H' | '52W';

export interface PriceRange {
  low: number;
  high: number;
  open: number;
  close: number;
}

function getPriceRange(points: readonly ChartPoint[]): PriceRange | undefined {
  const values = points.map(({ value }) => value);
  const [open, close] = [values[0], values.at(-1)];
  if (open === undefined || close === undefined) return undefined;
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
  const { data, ...state } = useAssetPriceHistory({
    asset: options.asset,
    quoteAsset: options.quoteAssetName,
    intervalKey: options.intervalKey === '52W' ? '1Y' : '24H',
    currentAssetPrice: options.currentPrice,
    getUnderlyingEquitySymbol: options.getUnderlyingEquitySymbol,
  });
  return { ...state, data: data && (getPriceRange(data) ?? null) };
}
