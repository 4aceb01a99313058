import { Decimal } from 'decimal.js';

const TOKEN_DECIMALS = 8;

interface Holding {
  /** Of one token, as the next. */
  priceUsd: number;
  quantity: number;
  valueUsd: number;
  /** With which the amount is typed. */
  decimals: number;
}

/** The tokens that are worth the dollars. Whoever types all that they are worth sells all of them. */
export function toTokenAmount(
  dollars: string,
  { priceUsd, quantity, valueUsd, decimals }: Holding,
): string {
  if (!dollars || priceUsd <= 0) return '';
  const most = new Decimal(valueUsd).toDecimalPlaces(decimals, Decimal.ROUND_DOWN);
  if (most.lte(dollars)) return new Decimal(quantity).toFixed();
  const tokens = Decimal.div(dollars, priceUsd);
  return Decimal.min(tokens, quantity)
    .toDecimalPlaces(TOKEN_DECIMALS, Decimal.ROUND_DOWN)
    .toFixed();
}
