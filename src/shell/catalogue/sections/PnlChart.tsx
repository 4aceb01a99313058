/*
 * Passes the shared sample series unchanged to the profit and loss chart.
 */
import { PnlChart } from '@frontend/design-system-ui-kit-mobile';
import { SeriesExamples } from '../SeriesExamples';

export default function PnlChartSection() {
  return (
    <SeriesExamples chart={(data) => <PnlChart dataPoints={data} style={{ height: 110 }} />} />
  );
}
