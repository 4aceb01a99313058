import { Decimal } from 'decimal.js';
import { OrderDirection } from './enumerations';

export interface OrderBookLevel {
  price: number;
  /** In units of the traded asset. */
  volume: number;
}

/** The best price comes first on each side. */
export interface OrderBook {
  asks: readonly OrderBookLevel[];
  bids: readonly OrderBookLevel[];
}

export interface BookOrder {
  volume?: number;
  direction: `${OrderDirection}`;
}

/**
 * The average price at which the book would fill the order, or as much of it as the book holds.
 * Nothing is taken beyond `endPrice`.
 */
export function calculateWeightedPrice(
  { asks, bids }: OrderBook,
  { volume, direction, endPrice }: BookOrder & { endPrice?: number },
): number | undefined {
  const isBuying = direction === OrderDirection.buy;
  const levels = isBuying ? asks : bids;
  if (!volume) return levels[0]?.price;

  let remaining = volume;
  let cost = new Decimal(0);
  let filled = new Decimal(0);
  for (const level of levels) {
    if (endPrice !== undefined && (isBuying ? level.price > endPrice : level.price < endPrice)) {
      break;
    }
    const taken = Math.min(remaining, level.volume);
    cost = cost.plus(new Decimal(level.price).times(taken));
    filled = filled.plus(taken);
    if (remaining <= level.volume) break;
    remaining -= level.volume;
  }
  return filled.isZero() ? undefined : cost.div(filled).toNumber();
}
