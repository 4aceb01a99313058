import { Decimal } from 'decimal.js';

/** Places of earn amounts. */
export const EARN_AMOUNT_PRECISION = 8;
/** One step at that precision. */
export const EARN_AMOUNT_EPSILON = 1e-8;

export const roundEarnAmount = (amount: number): number =>
  new Decimal(amount).toDecimalPlaces(EARN_AMOUNT_PRECISION, Decimal.ROUND_HALF_CEIL).toNumber();

export function getNumberOfDecimalsBasedOnAssetTicker(ticker: string): number {
  if (ticker === 'BTC') return 5;
  return ticker === 'ETH' ? 4 : 2;
}

/** Cut, not rounded; what would read as nothing is "<0.01". */
export function formatNumberToSetDecimalLengthWithLessThanSignIfNecessary(
  amount: number,
  decimals = 2,
): string {
  const text = new Decimal(amount).toFixed(decimals + 2).slice(0, -2);
  return Number(text) !== 0 || amount === 0 ? text : `<${text.slice(0, -1)}1`;
}
