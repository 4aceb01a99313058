export type Direction = 'up' | 'down';
export type PriceScale = ReturnType<typeof createPriceScale>;

const PADDING = 0.1;
/** Of the price: the least that a chart spans, so that a flat history leaves room to drag. */
const LEAST_SPAN = 0.02;
const OVERSHOOT_FACTOR = 4;
const GRID_POINTS = 80;
/** In steps of the grid: nearer than this, a price stands on the point. */
const TOLERANCE = 1e-6;

/** The next of 1, 2, 5, 10, 20, … */
function roundStep(least: number): number {
  const power = 10 ** Math.floor(Math.log10(least));
  return power * ([1, 2, 5].find((factor) => factor * power >= least) ?? 10);
}

/**
 * Between prices and positions, which grow downwards from 0 at the top edge of the plot. The scale
 * goes on beyond both edges, where the chart shrinks to keep the line in sight.
 */
export function createPriceScale(plot: {
  low: number;
  high: number;
  height: number;
  maxDecimals: number;
}) {
  const { low, high, height, maxDecimals } = plot;
  const span = Math.max(high - low, high * LEAST_SPAN) * (1 + 2 * PADDING);
  const topPrice = (high + low + span) / 2;
  const step = roundStep(Math.max(span / GRID_POINTS, 10 ** -maxDecimals));

  const position2Price = (position: number) => {
    'worklet';
    return topPrice - (position / height) * span;
  };
  const price2Position = (price: number) => {
    'worklet';
    return ((topPrice - price) / span) * height;
  };

  const allowedOvershoot = { value: height * OVERSHOOT_FACTOR, factor: OVERSHOOT_FACTOR };
  const limits = {
    top: -allowedOvershoot.value,
    bottom: Math.min(height + allowedOvershoot.value, price2Position(step)),
  };

  const nextPrice = (price: number, direction: Direction) => {
    'worklet';
    const steps = price / step;
    const next =
      direction === 'up' ? Math.floor(steps + TOLERANCE) + 1 : Math.ceil(steps - TOLERANCE) - 1;
    return next > 0 ? next * step : undefined;
  };
  const findHapticPoint = (position: number, direction: Direction) => {
    'worklet';
    const price = nextPrice(position2Price(position), direction);
    return price === undefined ? undefined : price2Position(price);
  };
  const findSnapPoint = (position: number) => {
    'worklet';
    const steps = Math.round(position2Price(position) / step);
    return steps > 0 ? price2Position(steps * step) : undefined;
  };

  /** How much the history shrinks while the line is at `y`. */
  const scaleAt = (y: number) => {
    'worklet';
    return y < 0 ? height / (height - y) : height / Math.max(height, y);
  };
  const absoluteCoord2Position = (coordinate: number, scale: number, isAboveTop: boolean) => {
    'worklet';
    return isAboveTop ? height - (height - coordinate) / scale : coordinate / scale;
  };
  const position2AbsoluteCoord = (position: number, scale: number, isAboveTop: boolean) => {
    'worklet';
    return isAboveTop ? height - (height - position) * scale : position * scale;
  };

  return {
    height,
    limits,
    allowedOvershoot,
    grid: { findHapticPoint, findSnapPoint, nextPrice },
    scaleControls: {
      position2Price,
      price2Position,
      scaleAt,
      absoluteCoord2Position,
      position2AbsoluteCoord,
    },
  };
}

export function isWithinRange(price: number, min: number, max: number): boolean {
  'worklet';
  return min <= price && price <= max;
}
