import type { ChartEntry } from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';
import { Example } from './Example';
import { oddSeries, week } from './sampleSeries';

const all: typeof oddSeries = [['A week', week], ...oddSeries];

/** One chart with an ordinary series, and with each of the odd ones. */
export const SeriesExamples = ({ chart }: { chart: (data: ChartEntry[]) => ReactNode }) =>
  all.map(([title, data]) => (
    <Example key={title} title={title} testID={title}>
      {chart(data)}
    </Example>
  ));
