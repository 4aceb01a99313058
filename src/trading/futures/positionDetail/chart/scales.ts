import { chartScale, niceTicks, seriesBounds } from '@frontend/design-system-ui-kit-mobile';
import type { FuturesCandle } from '@frontend/futures-handlers';

const MOST_TICKS = 4;
/** Above the highest price and below the lowest, so that no badge is cut off. */
const ROOM = 12;

/** The last candle goes on until the next one begins. */
export function withLivePrice(
  candles: readonly FuturesCandle[],
  price: number | undefined,
): readonly FuturesCandle[] {
  const last = candles.at(-1);
  if (!last || !price) return candles;
  const { high, low } = last;
  const live = { ...last, close: price, high: Math.max(high, price), low: Math.min(low, price) };
  return [...candles.slice(0, -1), live];
}

/**
 * The chart makes room for a marked price, but not for one so far off that the candles would be
 * flat: that one is not drawn.
 */
export function getScales(
  candles: readonly FuturesCandle[],
  markers: readonly number[],
  height: number,
) {
  const prices = candles.flatMap(({ high, low }) => [high, low]);
  const { min, max } = seriesBounds(prices);
  const isNear = (price: number) => price >= 2 * min - max && price <= 2 * max - min;
  const bounds = seriesBounds([...prices, ...markers.filter(isNear)]);
  const scaleY = chartScale(bounds, height - ROOM, ROOM);
  return {
    isNear,
    scaleY,
    scaleBody: (difference: number) => scaleY(bounds.max - difference) - scaleY(bounds.max),
    ticks: niceTicks(bounds, MOST_TICKS),
    maxVolume: Math.max(0, ...candles.map(({ volume = 0 }) => volume)),
  };
}
