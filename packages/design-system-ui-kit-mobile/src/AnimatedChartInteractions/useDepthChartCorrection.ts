import { seriesBounds } from '../primitives';
import type { ChartEntry } from '../SvgChart/ChartEntry';

/** The room between an entry and its successor, in points. */
export interface DepthSpan {
  from: number;
  to: number;
}

/** For charts that lay their entries out by `x`, such as an order book, rather than evenly. */
export function useDepthChartCorrection({
  chartWidth,
  data,
  enableDepthChartCorrection,
}: {
  chartWidth: number;
  data: readonly ChartEntry[];
  enableDepthChartCorrection: boolean;
}): DepthSpan[] | undefined {
  if (!enableDepthChartCorrection) return undefined;
  const { min, max } = seriesBounds(data.map(({ x }) => x));
  const place = ({ x }: ChartEntry) => ((x - min) * chartWidth) / (max - min || 1);
  return data.flatMap((entry, index) => {
    const next = data[index + 1];
    return next ? [{ from: place(entry), to: place(next) }] : [];
  });
}
