/*
 * Builds and splits symbols such as "ABC/USD", writes amounts of shares as text, and reads a price
 * and a change from an equity's list data.
 */
import { type AssetLike, hasAllEquitiesData } from '@frontend/trade-foundation';
import { Decimal } from 'decimal.js';

/** Shares and their tokenized twins are quoted in dollars alone. */
export const EQUITY_QUOTE_ASSET = 'USD';

export const getEquitySymbol = (code: string): string => `${code}/${EQUITY_QUOTE_ASSET}`;

/**
 * "ABC/USD" gives ABC and USD; "ABC" or "/USD" gives undefined, since both sides must be there.
 */
export function parseSymbol(symbol: string): { base: string; quote: string } | undefined {
  const [base, quote] = symbol.split('/');
  return base && quote ? { base, quote } : undefined;
}

interface Shares {
  amount: number;
  fractionable: boolean;
  decimals?: number;
  limitSignificantDigits?: boolean;
}

export function formatSharesAmount({
  amount,
  fractionable,
  decimals = 9,
  limitSignificantDigits = false,
}: Shares): string {
  if (amount <= 0) return String(amount);
  const shares = new Decimal(amount);
  // Rounds down, so that 2.7 of a share that can't be split shows as 2, never more than is held.
  // toFixed() without a number keeps large amounts out of exponent notation.
  if (!fractionable || shares.isInteger()) return shares.floor().toFixed();
  if (!limitSignificantDigits) return shares.toDecimalPlaces(decimals).toFixed();
  const short = shares.toSignificantDigits(2);
  // With the limit, 1.234 gives "1.23" and 0.01234 gives "0.012". The rounded value is tested, so
  // 0.0996 counts as 0.10 and gives "0.10".
  return short.gte(0.1) ? shares.toFixed(2) : short.toFixed();
}

/**
 * A missing value becomes NaN and so undefined, which keeps it apart from a real 0.
 */
const toFinite = (value: string | number | undefined) =>
  Number.isFinite(Number(value)) ? Number(value) : undefined;

/** What the list of equities last said, for while there is no live ticker. */
export function getEquityFallbackValues(entry: AssetLike | undefined) {
  const data = hasAllEquitiesData(entry) ? entry.data : undefined;
  return {
    fallbackPrice: data && toFinite(data.price),
    fallbackChangePercent: data && toFinite(data.change_pct),
  };
}
