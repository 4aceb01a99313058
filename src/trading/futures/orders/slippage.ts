import type { FuturesOrderBook } from '@frontend/futures-handlers';
import { roundCharge } from '@frontend/trading-utils';
import { Decimal } from 'decimal.js';
import type { FuturesPosition } from '../../../markets/futures';

/** Of a position's size, what the offers may take before it is explained. */
const NOTABLE_SHARE = 0.005;

export const isNotable = (slippage: number | undefined, size: number): slippage is number =>
  slippage !== undefined && slippage > size * NOTABLE_SHARE;

/**
 * What closing a position costs in dollars because the offers differ from the price in their middle;
 * nothing where they can't take the whole position.
 */
export function getSlippage(
  { asks = [], bids = [] }: FuturesOrderBook,
  { type, size }: Pick<FuturesPosition, 'type' | 'size'>,
): number | undefined {
  if (!asks[0] || !bids[0]) return undefined;
  const middle = Decimal.add(asks[0][0], bids[0][0]).div(2);
  let left = new Decimal(size);
  let cost = new Decimal(0);
  for (const [price, quantity] of type === 'buy' ? bids : asks) {
    const taken = Decimal.min(left, quantity);
    cost = cost.plus(middle.minus(price).abs().mul(taken));
    left = left.minus(taken);
  }
  return left.isZero() ? roundCharge(cost, 2).toNumber() : undefined;
}

/** The same for opening one with an amount of dollars. */
export function getOpeningSlippage(
  { asks = [], bids = [] }: FuturesOrderBook,
  side: FuturesPosition['type'],
  value: number,
): number | undefined {
  if (!asks[0] || !bids[0]) return undefined;
  const middle = Decimal.add(asks[0][0], bids[0][0]).div(2);
  let left = new Decimal(value);
  let worth = new Decimal(0);
  for (const [price, quantity] of side === 'buy' ? asks : bids) {
    const spent = Decimal.min(left, Decimal.mul(price, quantity));
    worth = worth.plus(spent.div(price).mul(middle));
    left = left.minus(spent);
  }
  return left.isZero() ? roundCharge(worth.minus(value).abs(), 2).toNumber() : undefined;
}
