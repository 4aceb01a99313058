import Decimal from 'decimal.js';
import type { ChartEntry } from '../SvgChart/ChartEntry';

/** Orders waiting at a price, in decimal text. */
export interface DepthLevel {
  price: string;
  amount: string;
}

/** What trading from the best price up to this one would take. */
export interface DepthValue {
  side: 'bid' | 'ask';
  price: string;
  total: string;
}

export interface DepthSeries {
  /** Each side from its best price outwards. */
  bids: readonly DepthEntry[];
  asks: readonly DepthEntry[];
  /** Both sides by rising price. */
  entries: readonly DepthEntry[];
}

/** The numbers only place a value in the drawing. */
export interface DepthEntry extends ChartEntry, DepthValue {}

const isDrawable = ({ price, amount }: DepthLevel) =>
  Number(price) > 0 && Number(amount) > 0 && Number.isFinite(Number(price) + Number(amount));

function accumulate(levels: readonly DepthLevel[], side: DepthValue['side']): DepthEntry[] {
  const outwards = side === 'bid' ? -1 : 1;
  let total = new Decimal(0);
  return levels
    .filter(isDrawable)
    .sort((a, b) => outwards * (Number(a.price) - Number(b.price)))
    .map(({ price, amount }) => {
      total = total.plus(amount);
      return { side, price, total: total.toFixed(), x: Number(price), y: total.toNumber() };
    });
}

/** The levels may come in any order; emptied ones are left out. */
export function depthSeries(
  bidLevels: readonly DepthLevel[],
  askLevels: readonly DepthLevel[],
): DepthSeries {
  const bids = accumulate(bidLevels, 'bid');
  const asks = accumulate(askLevels, 'ask');
  // A book that is being updated may be crossed for a moment.
  return { bids, asks, entries: [...bids, ...asks].sort((a, b) => a.x - b.x) };
}

/** The gap between the best prices; there is none without both sides. */
export function spreadOf({ bids: [bid], asks: [ask] }: DepthSeries): string | undefined {
  return bid && ask && new Decimal(ask.price).minus(bid.price).toFixed();
}
