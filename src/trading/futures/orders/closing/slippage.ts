import type { FuturesOrderBook } from '@frontend/futures-handlers';
import { roundCharge } from '@frontend/trading-utils';
import { Decimal } from 'decimal.js';
import type { FuturesPosition } from '../../../../markets/futures';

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
