export const CHART_HEIGHT = 100;

/** The series is drawn between these heights, a flat one in the middle. */
const TOP = 16;
const BOTTOM = 84;
const MIDDLE = 50;

export interface ChartPoint {
  value: number;
}

export interface ChartCoords {
  xs: number[];
  ys: number[];
  lastY: number;
}

/**
 * The first point lies one step left of the drawing, so that the line enters at its edge. Two
 * points have no such step, and span the whole width.
 */
export function computeCoords(points: readonly ChartPoint[], width: number): ChartCoords {
  const count = points.length;
  if (count < 2) return { xs: [], ys: [], lastY: MIDDLE };
  const values = points.map(({ value }) => value);
  const min = Math.min(...values);
  const span = Math.max(...values) - min;
  const step = width / Math.max(1, count - 2);
  const offset = count === 2 ? 0 : 1;
  const ys = values.map((value) =>
    span === 0 ? MIDDLE : TOP + (1 - (value - min) / span) * (BOTTOM - TOP),
  );
  return { xs: ys.map((_, index) => step * (index - offset)), ys, lastY: ys.at(-1) ?? MIDDLE };
}

/** On the way from one series to the next; one of another length takes its place at once. */
export function mixCoords(
  from: readonly number[],
  to: readonly number[],
  progress: number,
): readonly number[] {
  'worklet';
  if (from.length !== to.length) return to;
  return to.map((value, index) => {
    const start = from[index] ?? value;
    return start + (value - start) * progress;
  });
}

export function buildPathFromArrays(xs: readonly number[], ys: readonly number[]): string {
  'worklet';
  if (xs.length < 2) return '';
  return xs.map((x, index) => `${index === 0 ? 'M' : 'L'}${x},${ys[index] ?? 0}`).join(' ');
}

/** The surface below the line. */
export function buildAreaPath(linePath: string, xs: readonly number[]): string {
  'worklet';
  if (linePath === '') return '';
  const first = xs[0] ?? 0;
  const last = xs[xs.length - 1] ?? 0;
  return `${linePath} L${last},${CHART_HEIGHT} L${first},${CHART_HEIGHT} Z`;
}
