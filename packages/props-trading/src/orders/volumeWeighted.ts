import { Decimal } from 'decimal.js';

/** One level of a side of the book; the best one comes first. */
export interface PropBookLevel {
  price: number;
  /** In units of the base. */
  qty: number;
}

export interface VolumeWeightedFill {
  volume: number | null;
  /** The average price, weighted by volume. */
  vwap: number | null;
  /** The book has run out before the amount was filled. */
  insufficientDepth: boolean;
}

/** In US dollars, with leverage. */
export interface VolumeWeightedLimits {
  minNotionalUsd: number;
  maxNotionalUsd: number;
  /** Only the empty book has one: a panel chooses its own. */
  stepNotionalUsd?: number;
}

const EMPTY_FILL: VolumeWeightedFill = Object.freeze({
  volume: null,
  vwap: null,
  insufficientDepth: false,
});

const EMPTY_LIMITS: VolumeWeightedLimits = Object.freeze({
  minNotionalUsd: 0,
  maxNotionalUsd: 0,
  stepNotionalUsd: 0,
});

type Amount = number | string | Decimal;

/** The exact fill. In binary numbers, one volume in eight would lose a lot when it is rounded. */
export function fillNotional(levels: readonly PropBookLevel[], notional: Amount) {
  let remaining = new Decimal(notional);
  let volume = new Decimal(0);
  for (const { price, qty } of levels) {
    const cost = Decimal.mul(price, qty);
    if (!remaining.gte(cost)) {
      volume = volume.plus(remaining.div(price));
      remaining = new Decimal(0);
      break;
    }
    volume = volume.plus(qty);
    remaining = remaining.minus(cost);
  }
  return { volume, remaining };
}

/** The volume that an amount in US dollars buys or sells, and at which price. */
export function calculateVolumeWeightedFill(
  levels: readonly PropBookLevel[],
  notional: number,
): VolumeWeightedFill {
  if (levels.length === 0 || !(notional > 0)) return EMPTY_FILL;
  const { volume, remaining } = fillNotional(levels, notional);
  const isFilled = volume.gt(0);
  return {
    volume: isFilled ? volume.toNumber() : null,
    vwap: isFilled ? Decimal.sub(notional, remaining).div(volume).toNumber() : null,
    insufficientDepth: remaining.gt(0),
  };
}

/** Down to a whole number of lots; without a lot size the volume stays. */
export const roundToLot = (volume: Decimal, lot: Decimal | undefined): Decimal =>
  lot?.gt(0) ? volume.div(lot).floor().mul(lot) : volume;

/** The value of a volume, taken from the best level on. */
export function valueOfVolume(levels: readonly PropBookLevel[], volume: Amount): Decimal {
  let left = new Decimal(volume);
  let value = new Decimal(0);
  for (const { price, qty } of levels) {
    if (!left.gt(0)) break;
    const taken = Decimal.min(qty, left);
    value = value.plus(taken.mul(price));
    left = left.minus(taken);
  }
  return value;
}

/** Between a single lot and all lots that the book holds. */
export function calculateVolumeWeightedLimits(
  levels: readonly PropBookLevel[],
  lotSize?: number,
): VolumeWeightedLimits {
  const [best] = levels;
  if (!best) return EMPTY_LIMITS;
  const lot = new Decimal(lotSize ?? 0);
  const total = Decimal.sum(0, ...levels.map(({ qty }) => qty));
  return {
    minNotionalUsd: lot.gt(0) ? lot.mul(best.price).toNumber() : 0,
    maxNotionalUsd: valueOfVolume(levels, roundToLot(total, lot)).toNumber(),
  };
}
