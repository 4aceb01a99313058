export const CHART_INTERVALS = ['24H', '1W', '1M', '6M', '1Y', '5Y', 'ALL'] as const;

export type AssetChartIntervalKey = (typeof CHART_INTERVALS)[number];
/** As it may be stored or selected. */
export type SelectedChartIntervalKey = AssetChartIntervalKey | '24H.ROLLING';

const HOUR = 60;
const DAY = 24 * HOUR;

/** `count` candles of `interval` minutes each. */
export const CHART_INTERVALS_CONFIG: Record<
  AssetChartIntervalKey,
  { options: { interval: number; count: number } }
> = {
  '24H': { options: { interval: 15, count: 96 } },
  '1W': { options: { interval: HOUR, count: 168 } },
  '1M': { options: { interval: 4 * HOUR, count: 180 } },
  '6M': { options: { interval: DAY, count: 182 } },
  '1Y': { options: { interval: DAY, count: 365 } },
  '5Y': { options: { interval: 7 * DAY, count: 260 } },
  ALL: { options: { interval: 15 * DAY, count: 244 } },
};

export const toAssetChartIntervalKey = (key: SelectedChartIntervalKey): AssetChartIntervalKey =>
  key === '24H.ROLLING' ? '24H' : key;

export const toAssetChartIntervalKeys = (keys: readonly SelectedChartIntervalKey[]) => [
  ...new Set(keys.map(toAssetChartIntervalKey)),
];

/** In Unix seconds, at the start of a candle: it stands in cache keys, and must seldom change. */
export function getChartSince(key: AssetChartIntervalKey, nowMs: number): number {
  const { interval, count } = CHART_INTERVALS_CONFIG[key].options;
  const candle = interval * 60;
  return (Math.ceil(nowMs / 1000 / candle) - count) * candle;
}
