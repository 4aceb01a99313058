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
