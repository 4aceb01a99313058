import type { DepthSpan } from './useDepthChartCorrection';

/** At each edge, in points: there the position already is the first or the last entry's. */
const EDGE_ZONE = 20;

/** From a touch on the chart to a position from 0 to the chart's width. */
export function interpolateX(touchX: number, chartWidth: number): number {
  'worklet';
  const zone = chartWidth > 2 * EDGE_ZONE ? EDGE_ZONE : 0;
  const share = (touchX - zone) / (chartWidth - 2 * zone || 1);
  return Math.min(Math.max(share, 0), 1) * chartWidth;
}

/** The position of the entry whose equal share of the width holds the position. */
export function findClosestXValue(position: number, count: number, chartWidth: number): number {
  'worklet';
  if (count < 2 || chartWidth <= 0) return position;
  const bucket = Math.min(Math.floor((position * count) / chartWidth), count - 1);
  return bucket < 0 ? position : (bucket / (count - 1)) * chartWidth;
}

export interface ScrubbedSeries {
  count: number;
  chartWidth: number;
  /** On charts that place their entries by `x`: from each entry to its successor. */
  spans?: readonly DepthSpan[];
}

/** Which entry, counted from the left, a position selects. */
export function indexAtPosition(position: number, series: ScrubbedSeries): number | undefined {
  'worklet';
  const { count, chartWidth, spans } = series;
  if (count === 0) return undefined;
  if (!spans) return chartWidth > 0 ? Math.round((position / chartWidth) * (count - 1)) : 0;
  const index = spans.findIndex(({ from, to }) => position < (from + to) / 2);
  return index === -1 ? count - 1 : index;
}

/** Where an entry stands, counted from the left. */
export function positionAtIndex(index: number, series: ScrubbedSeries): number {
  'worklet';
  const { count, chartWidth, spans } = series;
  if (spans) return spans[index]?.from ?? spans.at(-1)?.to ?? 0;
  return count > 1 ? (index / (count - 1)) * chartWidth : chartWidth / 2;
}
