export const ZONE_GAP = 4;
export const MARKER_WIDTH = 2;
export const DOT_RADIUS = 8;
export const DOT_CENTER_INSET = DOT_RADIUS;

export const SIDE_LOSS = -1;
export const SIDE_PROFIT = 1;

/** Zero stands on the marker, between the zones. */
export type PnlSide = 'profit' | 'loss' | 'none';

const clamp = (value: number) => {
  'worklet';
  return Math.min(1, Math.max(0, value));
};

/** The share of the track that losses take: as much as they have in the whole way. */
export function computeMaxLossFraction(maxLoss: number, profitTarget: number): number {
  'worklet';
  const whole = maxLoss + profitTarget;
  return whole > 0 ? maxLoss / whole : 0.5;
}

export function computeTargetSide(current: number): PnlSide {
  'worklet';
  if (current > 0) return 'profit';
  return current < 0 ? 'loss' : 'none';
}

/** The dot's place inside its zone, from the zone's left end to its right one. */
export function computeTargetT(
  current: number,
  maxLoss: number,
  profitTarget: number,
  side: PnlSide,
): number {
  'worklet';
  if (side === 'loss') return clamp((current + maxLoss) / Math.max(maxLoss, Number.EPSILON));
  return side === 'profit' ? clamp(current / Math.max(profitTarget, Number.EPSILON)) : 0;
}

export interface PnlBarLayout {
  lossWidth: number;
  profitStart: number;
  markerCenter: number;
}

export function computeBarLayout(
  width: number,
  maxLoss: number,
  profitTarget: number,
): PnlBarLayout {
  'worklet';
  const usable = Math.max(0, width - 2 * ZONE_GAP - MARKER_WIDTH);
  const lossWidth = usable * computeMaxLossFraction(maxLoss, profitTarget);
  return {
    lossWidth,
    profitStart: lossWidth + 2 * ZONE_GAP + MARKER_WIDTH,
    markerCenter: lossWidth + ZONE_GAP + MARKER_WIDTH / 2,
  };
}

/** Where the dot's centre stands on a track of this width. */
export function computeDotCenter(
  { lossWidth, profitStart, markerCenter }: PnlBarLayout,
  width: number,
  side: number,
  t: number,
): number {
  'worklet';
  if (side !== SIDE_LOSS && side !== SIDE_PROFIT) return markerCenter;
  const isLoss = side === SIDE_LOSS;
  const from = (isLoss ? 0 : profitStart) + DOT_CENTER_INSET;
  const to = Math.max((isLoss ? lossWidth : width) - DOT_CENTER_INSET, from);
  return from + (to - from) * t;
}
