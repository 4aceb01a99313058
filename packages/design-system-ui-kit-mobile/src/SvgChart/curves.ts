export interface Point {
  x: number;
  y: number;
}

/** Draws from the first of the points, where the pen already stands, to the last. */
export type Curve = (points: readonly Point[]) => string;

/** Round ends make a dot of the shortest line, which is how a lone point shows. */
const DOT = 'h0.01';

/** Whether a path is nothing but one lone point. */
export const isDot = (path: string) => path.endsWith(DOT) && path.lastIndexOf('M') === 0;

/** Screens cannot show more digits, and shorter paths are read faster. */
export const roundPlace = (value: number) => Math.round(value * 100) / 100;

const drawSteps = (
  points: readonly Point[],
  step: (from: Point, to: Point, index: number) => string,
) => {
  let path = '';
  let from = points[0];
  if (points.length === 1) return DOT;
  for (let index = 1; index < points.length; index += 1) {
    const to = points[index];
    if (from && to) path += step(from, to, index);
    from = to;
  }
  return path;
};

/** Straight lines from value to value. */
export const linearCurve: Curve = (points) => drawSteps(points, (_, { x, y }) => `L${x},${y}`);

/** Stays at a value until the next one: for balances and order books. */
export const stepCurve: Curve = (points) => drawSteps(points, (_, { x, y }) => `H${x}V${y}`);

const slopeBetween = (from: Point | undefined, to: Point | undefined) =>
  from && to && from.x !== to.x ? (to.y - from.y) / (to.x - from.x) : 0;

/** The slope in a point at which the curve neither overshoots nor dips between the values. */
function slopeAt(points: readonly Point[], index: number): number {
  const before = slopeBetween(points[index - 1], points[index]);
  const after = slopeBetween(points[index], points[index + 1]);
  if (index === 0) return after;
  if (index === points.length - 1) return before;
  return before * after <= 0 ? 0 : (2 * before * after) / (before + after);
}

/** A smooth line for few values, which never shows a value that the series doesn't have. */
export const smoothCurve: Curve = (points) =>
  drawSteps(points, (from, to, index) => {
    const third = (to.x - from.x) / 3;
    const leave = roundPlace(from.y + third * slopeAt(points, index - 1));
    const arrive = roundPlace(to.y - third * slopeAt(points, index));
    return `C${roundPlace(from.x + third)},${leave},${roundPlace(to.x - third)},${arrive},${to.x},${to.y}`;
  });
