import { parseDecimal } from '@frontend/formatting-core';
import { Decimal } from 'decimal.js';

interface Minimums {
  /** The least of the asset that must be bought. */
  effectiveMinInReceive: number | null;
  /** The two sides of the smallest trade: their ratio stands for the price. */
  ptlMinSpend: string;
  ptlMinReceive: string;
  spendFundingDecimals: number;
}

// The price may move until the asset is bought, and too little would be bought for nothing.
const HEADROOM = 1.01;

interface Priced {
  minimum: string;
  /** What the strategy takes at least. */
  userMin: string | undefined;
  /** What an amount of money buys now, after all fees, once that is known. */
  spend: string | undefined;
  receive: string | undefined;
  decimals: number;
}

/** The trade's limits know nothing of its fees: a price that is quoted does. */
export function raiseToQuotedPrice({ minimum, userMin, spend, receive, decimals }: Priced): string {
  const [least, paid, bought] = [userMin, spend, receive].map((text) => parseDecimal(text));
  if (!least || !paid || !bought || bought.isZero()) return minimum;
  const needed = least.mul(paid).div(bought).mul(HEADROOM);
  return Decimal.max(minimum, needed).toFixed(decimals, Decimal.ROUND_UP);
}

/** The least money that buys enough of the asset, rounded up so that it never falls short. */
export function getBuyAndEarnMinInSpend({
  effectiveMinInReceive,
  ptlMinSpend,
  ptlMinReceive,
  spendFundingDecimals,
}: Minimums): string | null {
  const spend = parseDecimal(ptlMinSpend);
  const receive = parseDecimal(ptlMinReceive);
  if (effectiveMinInReceive === null || !spend || !receive || receive.isZero()) return null;
  return new Decimal(effectiveMinInReceive)
    .mul(spend)
    .div(receive)
    .toFixed(spendFundingDecimals, Decimal.ROUND_UP);
}
