/*
 * Shows the SVG charts at full size with axes, with a gap in the line, and as small versions side
 * by side. The series are thinned or altered on the way in, and the shared sample data is left as
 * it is.
 */
import {
  Layout,
  SvgAreaChart,
  SvgBarChart,
  SvgLineChart,
  SvgXAxis,
  SvgYAxis,
  smoothCurve,
} from '@frontend/design-system-ui-kit-mobile';
import { Example } from '../Example';
import { SeriesExamples } from '../SeriesExamples';
import { dollars, week } from '../sampleSeries';

/**
 * Date counts in milliseconds, hence the factor: 86400 seconds is 2 January 1970 in UTC, "Fri".
 * The day follows the device's time zone.
 */
const weekday = (seconds: number) =>
  new Date(seconds * 1000).toLocaleDateString('en-US', { weekday: 'short' });

const small = { width: 100, height: 44 };

/**
 * The gap turns the values at indexes 71 to 89 into NaN but keeps their x, so the other points
 * stay in place.
 */
export default function SvgChartSection() {
  return (
    <>
      <Example title="A smooth area with axes">
        <SvgAreaChart
          data={week.filter((_, index) => index % 12 === 0)}
          curve={smoothCurve}
          height={180}
          insets={{ top: 16, bottom: 24 }}
        >
          <SvgXAxis formatter={weekday} />
          <SvgYAxis formatter={(y) => dollars({ y })} />
        </SvgAreaChart>
      </Example>
      <Example title="A gap">
        <SvgLineChart
          data={week.map(({ x, y }, index) => ({
            x,
            y: index > 70 && index < 90 ? Number.NaN : y,
          }))}
          height={60}
        />
      </Example>
      <SeriesExamples
        chart={(data) => (
          <Layout horizontal justify="between">
            <SvgLineChart data={data} {...small} />
            <SvgAreaChart data={data} {...small} />
            <SvgBarChart data={data.filter((_, index) => index % 14 === 0)} {...small} />
          </Layout>
        )}
      />
    </>
  );
}
