/*
 * Draws price ranges with labels from a table of cases, including an unchanged price and one that
 * is not known.
 */
import { Layout, RangeBar, RangeBarLabel } from '@frontend/design-system-ui-kit-mobile';
import { Example } from '../Example';

/**
 * Zero counts as unknown and becomes a dash, while 185 becomes "$185.00".
 */
const price = (value: number) => (value ? `$${value.toFixed(2)}` : '–');

/**
 * Covers the edge cases: an end that sits exactly on the minimum, an equal start and end, and a
 * range of zero width. In the first, 185 lies a quarter of the way from 180 to 200.
 */
const RANGES = [
  { title: 'Up since the opening', min: 180, max: 200, start: 185, end: 196 },
  { title: 'Down to the low, labels making way', min: 180, max: 200, start: 181, end: 180 },
  { title: 'Unchanged', min: 180, max: 200, start: 192, end: 192 },
  { title: 'Not known yet', min: 0, max: 0, start: 0, end: 0 },
];

export default function RangeBarSection() {
  // Splits off the title so that just the four numbers are spread into the bar.
  return RANGES.map(({ title, ...range }) => (
    <Example key={title} title={title}>
      <RangeBar
        {...range}
        bottomLabels={{
          startLabel: 'Open',
          startPriceFormatted: price(range.start),
          endLabel: 'Now',
          endPriceFormatted: price(range.end),
        }}
        header={
          <Layout horizontal justify="between">
            <RangeBarLabel label="Low" line="bottom" valueFormatted={price(range.min)} />
            <RangeBarLabel
              alignItems="flex-end"
              label="High"
              line="bottom"
              valueFormatted={price(range.max)}
            />
          </Layout>
        }
      />
    </Example>
  ));
}
