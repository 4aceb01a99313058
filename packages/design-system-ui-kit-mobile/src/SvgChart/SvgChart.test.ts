/** @jest-environment node */
import { areaPath, keepExtremes, linePath, toPieces } from './chartPaths';
import { linearCurve, smoothCurve, stepCurve } from './curves';
import { niceTicks } from './niceTicks';

const same = (value: number) => value;
const series = (...values: unknown[]) => values.map((y, x) => ({ x, y: y as number }));

it('breaks line and area where an entry has no value', () => {
  // NaN, undefined and infinity each end a piece. The 3 between two gaps becomes a dot, and the
  // line starts anew at x = 6.
  const pieces = toPieces(
    series(1, 2, Number.NaN, undefined, 3, Number.POSITIVE_INFINITY, 4, 5),
    same,
    same,
  );
  expect(linePath(pieces, linearCurve)).toBe('M0,1L1,2M4,3h0.01M6,4L7,5');
  expect(areaPath(pieces.slice(0, 1), linearCurve, 9)).toBe('M0,1L1,2V9H0Z');
  expect(linePath(toPieces([], same, same), linearCurve)).toBe('');
});

it('draws steps, and smooth lines that stay between the values', () => {
  // Each inner point has a level neighbour, so its slope is 0 and the curve runs flat between the
  // two tens.
  const points = [0, 10, 10, 0].map((y, x) => ({ x: x * 3, y }));
  expect(stepCurve(points.slice(0, 2))).toBe('H3V10');
  const heights = smoothCurve(points).match(/(?<=,)[\d.]+(?=,|C|$)/g);
  expect(heights?.map(Number).every((y) => y >= 0 && y <= 10)).toBe(true);
});

it('thins a long series out and keeps every peak in its order', () => {
  const points = Array.from({ length: 5000 }, (_, index) => ({ x: index / 50, y: index % 7 }));
  // Both spikes fall into column 50 with the high one first, so the column must give its highest
  // point before its lowest.
  points[2501] = { x: 50.02, y: 1000 };
  points[2503] = { x: 50.06, y: -1000 };
  const kept = keepExtremes(points);
  // Two points for each of 100 columns, and the two ends.
  expect(kept.length).toBeLessThanOrEqual(202);
  expect([kept[0], kept.at(-1)]).toEqual([points[0], points.at(-1)]);
  expect(kept.filter(({ y }) => Math.abs(y) === 1000).map(({ y }) => y)).toEqual([1000, -1000]);
  expect(kept.every((point, index) => index === 0 || point.x >= (kept[index - 1]?.x ?? 0))).toBe(
    true,
  );
  // Falling `x`, as in a right-to-left drawing, leaves 100 alone in a column of its own, hence one
  // more point is allowed.
  const mirrored = points.map(({ x, y }) => ({ x: 100 - x, y }));
  expect(keepExtremes(mirrored).length).toBeLessThanOrEqual(203);
});

// In the second case 1.06 / 3 is about 0.353, which goes up to a step of 0.5; only 0 and 0.5 lie
// within the bounds.
it.each([
  [{ min: 0, max: 100 }, 4, [0, 25, 50, 75, 100]],
  [{ min: -0.35, max: 0.71 }, 3, [0, 0.5]],
  [{ min: 5, max: 5 }, 3, [5]],
])('finds round values within %j', (bounds, count, expected) => {
  expect(niceTicks(bounds, count)).toEqual(expected);
});
