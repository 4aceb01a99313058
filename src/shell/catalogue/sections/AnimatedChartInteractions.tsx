/*
 * Shows interactive charts fed from the shared sample series: a line with a headline that follows
 * the selection, a snapping line with a reference price, bars, the odd series and the loading
 * states. In each example the wrapper takes the data, and the chart and labels are its children.
 */
import {
  AnimatedChartInteractions,
  type ChartEntry,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { useState } from 'react';
import { Example } from '../Example';
import { dollars, oddSeries, week } from '../sampleSeries';

/**
 * The parts hang off the wrapper component, so they are unpacked once here to keep the JSX short.
 */
const { ScrubberChartV2, ScrubberChart, BarChart, Label, HighLow, HorizontalLine } =
  AnimatedChartInteractions;

/** What a screen does with the selection: it shows the value under the finger. */
function WithHeadline() {
  // Undefined means that nothing is selected, and the headline falls back to the last price of the
  // week. Clearing it when isActive turns false is what brings that price back.
  const [selected, setSelected] = useState<ChartEntry>();
  return (
    <>
      <Text type="heading3" testID="headline">
        {dollars(selected ?? { y: week.at(-1)?.y ?? 0 })}
      </Text>
      <AnimatedChartInteractions
        data={week}
        onActive={({ isActive, entryAtIndex }) => setSelected(isActive ? entryAtIndex : undefined)}
      >
        <ScrubberChartV2 hasDottedGrid animateChange liveIndicatorHasShadow={false} />
        <HighLow formatter={dollars} />
        <Label yesterdayText="Yesterday" timeStyle="long" />
      </AnimatedChartInteractions>
    </>
  );
}

/**
 * The reference line sits at week.at(-24), which is the first entry of the 24 in week.slice(-24);
 * change both numbers together. The bars have 97,500 taken off, so a price of 97,600 becomes 100
 * and one of 97,400 becomes -100.
 */
export default function AnimatedChartInteractionsSection() {
  return (
    <>
      <Example title="Dots that follow the finger">
        <WithHeadline />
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
      {oddSeries.map(([title, data]) => (
        <Example key={title} title={title} testID={title}>
          <AnimatedChartInteractions data={data}>
            <ScrubberChartV2 height={140} />
            <Label formatter={dollars} />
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
