import type { TickHistory } from '@frontend/zweb-internal-handlers';

/** For drawing: nothing is paid at these numbers. */
export interface ChartPoint {
  /** In Unix seconds. */
  time: number;
  value: number;
}

export const toChartPoints = ({ data }: TickHistory): ChartPoint[] =>
  data.map(({ time, close }) => ({ time: Number(time), value: Number(close) }));

/** Each point over the last divisor known at its time: two markets' candles need not line up. */
export function divideSeries(points: readonly ChartPoint[], divisors: readonly ChartPoint[]) {
  let index = 0;
  return points.flatMap(({ time, value }): ChartPoint[] => {
    while ((divisors[index + 1]?.time ?? Number.POSITIVE_INFINITY) <= time) index += 1;
    const divisor = divisors[index]?.value;
    return divisor ? [{ time, value: value / divisor }] : [];
  });
}

/** The last candle is still open, so the live price is its close. */
export function endAtPrice(points: ChartPoint[], price: number | undefined): ChartPoint[] {
  const last = points.at(-1);
  return last && price ? [...points.slice(0, -1), { time: last.time, value: price }] : points;
}
