import { type ChartEntry, hasValue } from './ChartEntry';
import type { ChartScale } from './chartScale';
import { type Curve, type Point, roundPlace } from './curves';

/**
 * Leaves the lowest and the highest point of each column that is one point wide, so that no peak
 * is lost and a series of any length draws as fast as a short one.
 */
export function keepExtremes(points: readonly Point[]): readonly Point[] {
  const first = points[0];
  const last = points.at(-1);
  if (!first || !last || points.length <= 2 * Math.abs(last.x - first.x)) return points;

  const kept: Point[] = [first];
  let lowest = first;
  let highest = first;
  let isLowestLater = false;
  const closeColumn = () => {
    const extremes = isLowestLater ? [highest, lowest] : [lowest, highest];
    for (const point of extremes) if (point !== kept.at(-1)) kept.push(point);
  };

  for (const point of points) {
    if (Math.floor(point.x) !== Math.floor(lowest.x)) {
      closeColumn();
      lowest = point;
      highest = point;
    } else if (point.y < lowest.y) {
      lowest = point;
      isLowestLater = true;
    } else if (point.y > highest.y) {
      highest = point;
      isLowestLater = false;
    }
  }
  closeColumn();
  if (last !== kept.at(-1)) kept.push(last);
  return kept;
}

/** The unbroken pieces of a series as points of the drawing. */
export function toPieces(
  data: readonly ChartEntry[],
  x: ChartScale,
  y: ChartScale,
): (readonly Point[])[] {
  const pieces: Point[][] = [];
  let isBroken = true;
  for (const entry of data) {
    if (hasValue(entry)) {
      const point = { x: roundPlace(x(entry.x)), y: roundPlace(y(entry.y)) };
      if (isBroken) pieces.push([point]);
      else pieces.at(-1)?.push(point);
    }
    isBroken = !hasValue(entry);
  }
  return pieces.map(keepExtremes);
}

const drawPiece = (points: readonly Point[], curve: Curve) =>
  points[0] ? `M${points[0].x},${points[0].y}${curve(points)}` : '';

export const linePath = (pieces: readonly (readonly Point[])[], curve: Curve): string =>
  pieces.map((points) => drawPiece(points, curve)).join('');

/** The surface between the line and a level edge at the height `base`. */
export const areaPath = (
  pieces: readonly (readonly Point[])[],
  curve: Curve,
  base: number,
): string =>
  pieces.map((points) => `${drawPiece(points, curve)}V${base}H${points[0]?.x ?? 0}Z`).join('');
