import type { AssetPriceInfo } from '../../../markets/markets';
import { ASSET_PREDICTION_PRECISION, LEVERAGE, roundToNearestX } from './payout';

export const STAKE = 100;

/** How far the price has to go, at least. */
const LEAST_MOVE = 0.05;

export type Direction = 'up' | 'down';

export interface PriceTarget {
  direction: Direction;
  target: number;
  /** The day's other end, from which the way to the target is measured. */
  base: number;
}

/** The round prices above and below, for an asset that can be predicted. */
export function getPriceTargets(
  asset: string,
  { price, high, low }: Pick<AssetPriceInfo, 'price' | 'high' | 'low'>,
): PriceTarget[] {
  const step = ASSET_PREDICTION_PRECISION[asset];
  if (!step) return [];
  const targetAt = (share: number, direction: Direction) =>
    roundToNearestX(price * share, direction, step);
  const down = targetAt(1 - LEAST_MOVE, 'down');
  return [
    { direction: 'up', target: targetAt(1 + LEAST_MOVE, 'up'), base: low },
    // A cheap asset may have no round price below.
    ...(down > 0 ? [{ direction: 'down' as const, target: down, base: high }] : []),
  ];
}

/** What the stake gains on the way from here; nothing once the price is there. */
export function getEstimatedProfit({ target, direction }: PriceTarget, price: number): number {
  const move = (target / price - 1) * (direction === 'up' ? 1 : -1);
  return Math.max(0, STAKE * LEVERAGE * move) || 0;
}

/** The share of the way to the target that the price has come. */
export function getProgress(price: number, { target, base }: Pick<PriceTarget, 'target' | 'base'>) {
  const fraction = (price - base) / (target - base);
  return Math.min(1, Math.max(0, fraction)) || 0;
}

/** Whether the price has yet to reach either target. */
export const isOnTheWay = (price: number, targets: readonly PriceTarget[]): boolean =>
  targets.length > 0 &&
  targets.every(({ target, direction }) => (direction === 'up' ? price < target : price > target));
