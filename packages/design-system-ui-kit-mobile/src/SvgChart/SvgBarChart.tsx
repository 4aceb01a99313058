import { isRightToLeft } from '@frontend/design-system-core';
import { seriesBounds } from '../primitives';
import { layOutBars } from './bars';
import { hasValue } from './ChartEntry';
import { keepExtremes } from './chartPaths';
import { type CreateChartPaths, SvgChart, type SvgChartProps } from './SvgChart';

const MAX_CORNER = 3;
/** A value of zero still shows where its bar stands. */
const LEAST_HEIGHT = 1.5;

/** A bar from the zero line, with round corners at its end. */
function barPath(center: number, value: number, zero: number, width: number): string {
  const end =
    value <= zero ? Math.min(value, zero - LEAST_HEIGHT) : Math.max(value, zero + LEAST_HEIGHT);
  const corner = Math.min(MAX_CORNER, width / 2, Math.abs(end - zero));
  const towardsZero = end < zero ? corner : -corner;
  const left = center - width / 2;
  const right = center + width / 2;
  return (
    `M${left},${zero}V${end + towardsZero}Q${left},${end},${left + corner},${end}` +
    `H${right - corner}Q${right},${end},${right},${end + towardsZero}V${zero}Z`
  );
}

const createPaths: CreateChartPaths = ({ data, frame, y }) => {
  const { barWidth, centerOf } = layOutBars(data.length, frame);
  const place = (index: number) => centerOf(isRightToLeft() ? data.length - 1 - index : index);
  const ends = data.flatMap((entry, index) =>
    hasValue(entry) ? [{ x: place(index), y: y(entry.y) }] : [],
  );
  const bars = keepExtremes(ends).map((end) => barPath(end.x, end.y, y(0), barWidth));
  return { path: bars.join('') };
};

/** One bar for each entry, up or down from zero, side by side whatever their `x`. */
export function SvgBarChart(props: SvgChartProps) {
  const values = props.data.filter(hasValue).map((entry) => entry.y);
  return <SvgChart yBounds={seriesBounds([0, ...values])} {...props} createPaths={createPaths} />;
}
