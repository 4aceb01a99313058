import { areaPath, linePath, toPieces } from './chartPaths';
import { type Curve, linearCurve } from './curves';
import { type CreateChartPaths, SvgChart, type SvgChartProps } from './SvgChart';

export interface SvgAreaChartProps extends SvgChartProps {
  curve?: Curve;
  /** The value from which the area rises; its lower edge is level. */
  start?: number;
}

/** A line through the values over an area that fades out. */
export function SvgAreaChart({ curve = linearCurve, start = 0, ...props }: SvgAreaChartProps) {
  const createPaths: CreateChartPaths = ({ data, x, y }) => {
    const pieces = toPieces(data, x, y);
    const area = areaPath(pieces, curve, y(start));
    return { path: area, area, line: linePath(pieces, curve) };
  };
  return <SvgChart {...props} createPaths={createPaths} />;
}
