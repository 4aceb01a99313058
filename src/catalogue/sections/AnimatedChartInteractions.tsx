/*
 * Shows the animated charts with dots, lines and bars, then the awkward cases: very many points,
 * negative values, a flat line, a single point, no points and loading. All the examples draw on
 * one generated series, cut or shifted as each needs. Its values come from a fixed formula, so the
 * shapes are the same on every load, but its times are counted back from the moment the module
 * loads.
 */
import { AnimatedChartInteractions, type ChartEntry } from '@frontend/design-system-ui-kit-mobile';
import { Example } from '../Example';

const HOUR = 3600;
/**
 * In seconds, as is `HOUR`, while `Date.now()` gives milliseconds.
 */
const NOW = Math.floor(Date.now() / 1000);

/** A price that wanders in the same way each time. */
function prices(count: number, start = 91_000): ChartEntry[] {
  // Carried from entry to entry, so each price builds on the one before.
  let value = start;
  return Array.from({ length: count }, (_, index) => {
    // A slow wave, a jagged one and a slight upward drift. At index 0 both sines are 0, so the
    // first price is 91,000 × 1.0004 = 91,036.4.
    value *= 1 + Math.sin(index / 9) / 900 + Math.sin(index * index) / 500 + 0.0004;
    // Hourly and in ascending order, with the last entry at `NOW`: of 168 entries, the first lies
    // 167 hours back.
    return { x: NOW - (count - 1 - index) * HOUR, y: value };
  });
}

/**
 * Seven days of 24 hourly entries.
 */
const week = prices(168);
const dollars = ({ y }: ChartEntry) => `$${Math.round(y).toLocaleString('en-US')}`;
/**
 * The parts hang on the chart component itself; taking them out here allows short tag names below.
 */
const { ScrubberChartV2, ScrubberChart, BarChart, Label, HighLow, HorizontalLine } =
  AnimatedChartInteractions;

/**
 * The titles double as React keys, so they must differ. Taking 94,000 off moves the start of the
 * series below zero: 91,036.4 becomes −2,963.6. The flat line has no range between its lowest and
 * highest value, a case that scaling has to cope with.
 */
const special: [string, ChartEntry[]][] = [
  ['5,000 points', prices(5000)],
  ['Below zero', week.map(({ x, y }) => ({ x, y: y - 94_000 }))],
  ['Flat', week.map(({ x }) => ({ x, y: 100 }))],
  ['One point', week.slice(0, 1)],
  ['Nothing', []],
];

export default function AnimatedChartInteractionsSection() {
  // The line at the opening price uses `week.at(-24)`, which is the first entry of the
  // `week.slice(-24)` drawn there; the two numbers have to change together. The bar charts are
  // keyed by their length, so their slices must differ in size.
  return (
    <>
      <Example title="Dots that follow the finger">
        <AnimatedChartInteractions data={week}>
          <ScrubberChartV2 hasDottedGrid animateChange liveIndicatorHasShadow={false} />
          <HighLow formatter={dollars} />
          <Label yesterdayText="Yesterday" timeStyle="long" />
        </AnimatedChartInteractions>
      </Example>
      <Example title="From entry to entry, with the opening price">
        <AnimatedChartInteractions data={week.slice(-24)} snapToPoints color="#C42A8C">
          <ScrubberChart height={160} />
          <HorizontalLine y={week.at(-24)?.y ?? 0} />
          <Label formatter={dollars} />
        </AnimatedChartInteractions>
      </Example>
      {[week.slice(-12), week.slice(-60)].map((bars) => (
        <Example key={bars.length} title={`${bars.length} bars`}>
          <AnimatedChartInteractions
            data={bars.map(({ x, y }) => ({ x, y: y - 97_500 }))}
            enableBarChartCorrection
            snapToPoints
          >
            <BarChart height={140} />
            <Label formatter={dollars} />
          </AnimatedChartInteractions>
        </Example>
      ))}
      {special.map(([title, data]) => (
        <Example key={title} title={title}>
          <AnimatedChartInteractions data={data}>
            <ScrubberChartV2 height={140} />
            <Label timeStyle="long" />
          </AnimatedChartInteractions>
        </Example>
      ))}
      <Example title="Loading, at first and again">
        <AnimatedChartInteractions data={[]} isLoading>
          <ScrubberChartV2 height={100} />
        </AnimatedChartInteractions>
        <AnimatedChartInteractions data={week} isLoading>
          <ScrubberChartV2 height={140} />
        </AnimatedChartInteractions>
      </Example>
    </>
  );
}
