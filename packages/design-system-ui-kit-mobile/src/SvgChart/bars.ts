import type { ChartFrame } from './chartFrame';

/** The room of one bar and the gap beside it, at most. */
export const MAX_BAR_WIDTH = 20;

/** The width that bars leave empty when all of them are as wide as they may be. */
export const emptyBarWidth = (count: number, chartWidth: number, maxBarWidth = MAX_BAR_WIDTH) =>
  Math.max(0, chartWidth - count * maxBarWidth);

/** Bars stand side by side in the middle of the frame. */
export function layOutBars(count: number, { left, width }: ChartFrame) {
  const empty = emptyBarWidth(count, width);
  const room = count > 0 ? (width - empty) / count : 0;
  return {
    room,
    barWidth: Math.max(1, room - Math.min(4, room / 4)),
    centerOf: (index: number) => left + empty / 2 + (index + 0.5) * room,
  };
}
