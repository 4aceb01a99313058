/*
 * Derives the smallest and largest stock order from the price, what is available and fixed caps.
 * min and max are in what is spent, so money for a buy and shares for a sale, and the _in_receive
 * pair is in the other unit.
 */
import { util } from '@frontend/cts-core';
import { parseDecimal } from '@frontend/formatting-core';
import { Decimal } from 'decimal.js';

const MAX_SHARES = 50_000;
const MAX_VALUE = 500_000;
const MIN_PURCHASE = 1;

interface EquityTrade {
  tradeType: 'buy' | 'sell';
  price: number | string | undefined;
  fractionable: boolean;
  decimals: number;
  /** The money that can be spent on a buy, or the shares that can be sold. */
  available: string | undefined;
}

export function computeEquityBounds({ tradeType, fractionable, decimals, ...trade }: EquityTrade) {
  const price = parseDecimal(trade.price);
  const available = parseDecimal(trade.available);
  if (!price?.gt(0) || !available) return undefined;
  const trim = (value: Decimal) =>
    util.trimDecimals(value.toFixed(), { decimals: fractionable ? decimals : 0 });

  if (tradeType === 'buy') {
    // With a price of 20 and 1,500,000 available, 50,000 shares would cost 1,000,000, so MAX_VALUE
    // decides: max is 500,000, which buys 25,000 shares.
    const max = Decimal.min(available, MAX_VALUE, price.mul(MAX_SHARES));
    return {
      min: MIN_PURCHASE,
      max: max.toNumber(),
      min_in_receive: trim(Decimal.div(MIN_PURCHASE, price)),
      max_in_receive: trim(Decimal.min(max.div(price), MAX_SHARES)),
    };
  }
  const max = Decimal.min(available, MAX_SHARES);
  return {
    min: 0,
    max: max.toNumber(),
    min_in_receive: '0',
    max_in_receive: trim(Decimal.min(max.mul(price), MAX_VALUE)),
  };
}
