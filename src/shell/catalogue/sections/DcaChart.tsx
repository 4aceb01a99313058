/*
 * Draws the purchase chart with a full series, a single point and no points.
 */
import { DcaChart } from '@frontend/design-system-ui-kit-mobile';
import { Example } from '../Example';
import { prices } from '../sampleSeries';

/**
 * Invested grows by 100 a purchase while value drifts and swings around it: index 0 gives 100 and
 * 100, index 1 gives 200 and about 214.84.
 */
const purchases = prices(26).map(({ x }, index) => {
  const invested = 100 * (index + 1);
  return { x, invested, value: invested * (1 + index / 70 + Math.sin(index / 2) / 8) };
});

const examples = {
  'Half a year of weekly purchases': purchases,
  'The first purchase': purchases.slice(0, 1),
  Nothing: [],
};

export default function DcaChartSection() {
  return Object.entries(examples).map(([title, dataPoints]) => (
    <Example key={title} title={title}>
      <DcaChart dataPoints={dataPoints} style={{ height: 140 }} />
    </Example>
  ));
}
