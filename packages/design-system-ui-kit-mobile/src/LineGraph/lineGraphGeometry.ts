import { type SeriesBounds, seriesBounds } from '../primitives';
import { type ChartEntry, hasValue } from '../SvgChart/ChartEntry';
import type { ChartFrame } from '../SvgChart/chartFrame';
import { areaPath, linePath, toPieces } from '../SvgChart/chartPaths';
import { linearCurve } from '../SvgChart/curves';

/** Which values stand at the lower and the upper edge of a drawing. */
export interface VerticalRange {
  yMin: number;
  yMax: number;
  chartTop: number;
  chartBottom: number;
}

export function calculateYCoord(
  value: number,
  { yMin, yMax, chartTop, chartBottom }: VerticalRange,
): number {
  'worklet';
  if (yMax === yMin) return chartTop;
  return chartBottom - ((value - yMin) / (yMax - yMin)) * (chartBottom - chartTop);
}

/** The value under a finger that is `x` points into a line `width` points wide. */
export function valueUnderFinger(values: readonly number[], x: number, width: number): number {
  'worklet';
  const last = values.length - 1;
  const index = width > 0 ? Math.min(Math.max((x / width) * last, 0), last) : 0;
  const lower = Math.floor(index);
  const upper = Math.min(Math.ceil(index), last);
  const share = index - lower;
  return (values[lower] ?? 0) * (1 - share) + (values[upper] ?? 0) * share;
}

/** Where entry `index` of a series stands, as a fraction of the width; a lone one in the middle. */
export function placeOf(index: number, count: number): number {
  'worklet';
  return count > 1 ? index / (count - 1) : 0.5;
}

/** Values in the order given, each gap filled with the value before it. */
function fillGaps(data: readonly ChartEntry[]): number[] {
  let latest = data.find(hasValue)?.y ?? 0;
  return data.map((entry) => {
    if (hasValue(entry)) latest = entry.y;
    return latest;
  });
}

/** Keeps the line in the middle, so that a change of next to nothing doesn't fill the drawing. */
function widenBounds({ min, max }: SeriesBounds, leastRange: number): SeriesBounds {
  const lacking = Math.max(Math.abs(min), Math.abs(max)) * leastRange - (max - min);
  return lacking > 0 && max > min
    ? { min: min - lacking / 2, max: max + lacking / 2 }
    : { min, max };
}

export interface LineGraphGeometry {
  values: readonly number[];
  range: VerticalRange;
  line: string;
  /** The surface under the line, down to the lower edge. */
  area: string;
}

/** Draws a series from left to right, evenly spaced whatever its `x`. */
export function lineGraphGeometry(
  dataForDisplay: readonly ChartEntry[],
  { left, top, width, height }: ChartFrame,
  leastRange = 0,
): LineGraphGeometry {
  const count = dataForDisplay.length;
  const { min, max } = widenBounds(
    seriesBounds(dataForDisplay.filter(hasValue).map(({ y }) => y)),
    leastRange,
  );
  // A flat line runs through the middle.
  const edge = min === max ? height / 2 : 0;
  const range = { yMin: min, yMax: max, chartTop: top + edge, chartBottom: top + height - edge };
  const pieces = toPieces(
    dataForDisplay.map(({ y }, index) => ({ x: index, y })),
    (index) => left + placeOf(index, count) * width,
    (value) => calculateYCoord(value, range),
  );
  return {
    values: fillGaps(dataForDisplay),
    range,
    line: linePath(pieces, linearCurve),
    area: areaPath(pieces, linearCurve, top + height),
  };
}
