import type { ChartEntry } from '../SvgChart/ChartEntry';

/** Orders waiting at a price. */
export interface DepthLevel {
  price: number;
  amount: number;
}

export interface DepthSeries {
  /** From the best price outwards: what trading up to a price would take, over the price. */
  bids: readonly ChartEntry[];
  asks: readonly ChartEntry[];
  /** Both sides by rising price, with the empty middle between them. */
  entries: readonly ChartEntry[];
}

function accumulate(levels: readonly DepthLevel[]): ChartEntry[] {
  let total = 0;
  return levels.map(({ price, amount }) => {
    total += amount;
    return { x: price, y: total };
  });
}

/** The levels may come in any order. */
export function depthSeries(
  bidLevels: readonly DepthLevel[],
  askLevels: readonly DepthLevel[],
  midPrice: number,
): DepthSeries {
  const bids = accumulate([...bidLevels].sort((a, b) => b.price - a.price));
  const asks = accumulate([...askLevels].sort((a, b) => a.price - b.price));
  const isEmpty = bids.length + asks.length === 0;
  const middle = isEmpty ? [] : [{ x: midPrice, y: 0 }];
  return { bids, asks, entries: [...bids.toReversed(), ...middle, ...asks] };
}

/** The gap between the best prices as a fraction of the middle price. */
export function spreadOf({ bids, asks }: DepthSeries, midPrice: number): number | undefined {
  const bid = bids[0];
  const ask = asks[0];
  return bid && ask && midPrice > 0 ? (ask.x - bid.x) / midPrice : undefined;
}
