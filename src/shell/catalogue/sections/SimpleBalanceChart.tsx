/*
 * Draws the balance chart at a fixed height for whatever series SeriesExamples hands to the
 * callback.
 */
import { SimpleBalanceChart } from '@frontend/design-system-ui-kit-mobile';
import { SeriesExamples } from '../SeriesExamples';

export default function SimpleBalanceChartSection() {
  return (
    <SeriesExamples
      chart={(data) => <SimpleBalanceChart dataPoints={data} style={{ height: 110 }} />}
    />
  );
}
