import { linePath, toPieces } from './chartPaths';
import { type Curve, linearCurve } from './curves';
import { type CreateChartPaths, SvgChart, type SvgChartProps } from './SvgChart';

export interface SvgLineChartProps extends SvgChartProps {
  curve?: Curve;
}

/** One line through the values; an entry without a value breaks it. */
export function SvgLineChart({ curve = linearCurve, ...props }: SvgLineChartProps) {
  const createPaths: CreateChartPaths = ({ data, x, y }) => {
    const line = linePath(toPieces(data, x, y), curve);
    return { path: line, line };
  };
  return <SvgChart {...props} createPaths={createPaths} />;
}
