/*
 * Turns the shared sample series into candles and draws each one as a chart.
 */
import {
  type ChartEntry,
  type PnlCandle,
  PnlCandleChart,
} from '@frontend/design-system-ui-kit-mobile';
import { SeriesExamples } from '../SeriesExamples';

const HOURS_PER_CANDLE = 6;

/**
 * Starts a candle at every sixth entry and drops the others by returning an empty array, which
 * flatMap removes.
 */
const toCandles = (data: ChartEntry[]): PnlCandle[] =>
  data.flatMap(({ x, y: open }, index) => {
    if (index % HOURS_PER_CANDLE !== 0) return [];
    // Takes seven entries, not six, so a candle closes where the next one opens: the first covers
    // entries 0 to 6, the second 6 to 12. Values 10, 12, 9, 11, 13, 12, 14 give open 10, close 14,
    // high 14, low 9. At the end of the data the slice is shorter, and a lone last entry makes a
    // flat candle.
    const span = data.slice(index, index + HOURS_PER_CANDLE + 1).map(({ y }) => y);
    return { x, open, close: span.at(-1) ?? open, high: Math.max(...span), low: Math.min(...span) };
  });

export default function PnlCandleChartSection() {
  return (
    <SeriesExamples
      chart={(data) => <PnlCandleChart dataPoints={toCandles(data)} style={{ height: 110 }} />}
    />
  );
}
