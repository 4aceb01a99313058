import { Decimal } from 'decimal.js';
import type { World } from '../../core/world';
import type { Asset } from '../../seeds/assets';
import { rateOf } from '../market/prices';

const FEE_RATE = 0.01;

export interface TradeTerms {
  /** All that leaves the account, the fee included. */
  spent: Decimal;
  fee: Decimal;
  received: Decimal;
}

export interface TradeOrder {
  spend: Asset;
  receive: Asset;
  amount: Decimal;
  amountSide: 'spend' | 'receive';
}

/** Rounds in the exchange's favour, so that no trade can make money out of nothing. */
export function priceTrade(
  world: World,
  { spend, receive, amount, amountSide }: TradeOrder,
  time?: number,
): TradeTerms {
  const rate = rateOf(world, spend, receive, time);
  const feeRate = spend.assetClass === 'equity' || receive.assetClass === 'equity' ? 0 : FEE_RATE;
  const spent =
    amountSide === 'spend'
      ? amount
      : amount
          .div(rate)
          .div(1 - feeRate)
          .toDecimalPlaces(spend.decimals, Decimal.ROUND_UP);
  const fee = spent.mul(feeRate).toDecimalPlaces(spend.decimals, Decimal.ROUND_UP);
  const bought = spent.minus(fee).mul(rate).toDecimalPlaces(receive.decimals, Decimal.ROUND_DOWN);
  return { spent, fee, received: amountSide === 'spend' ? bought : amount };
}
