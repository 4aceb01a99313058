export interface Precision {
  /** The most places that a target may have. */
  maxDecimals: number;
  /** The places that stay however many whole digits there are. */
  minDecimals: number;
}

const SIGNIFICANT_DIGITS = 5;
const CENTS = 2;
const MOST_DECIMALS = 10;

/** Halves go up, as far as a binary number can tell a half. */
export function toFixedRounded(value: number, decimals: number): string {
  'worklet';
  const factor = 10 ** decimals;
  return (Math.round(value * factor) / factor).toFixed(decimals);
}

function significantPlaces(price: number): number {
  'worklet';
  return SIGNIFICANT_DIGITS - 1 - Math.floor(Math.log10(price));
}

export function precisionOf(price: number | undefined, displayDecimals = CENTS): Precision {
  const minDecimals = Math.min(CENTS, displayDecimals);
  const places = Math.max(minDecimals, significantPlaces(price || 1));
  return { minDecimals, maxDecimals: Math.min(MOST_DECIMALS, places) };
}

/**
 * The target as it is shown and handed on; empty where there is none. It cuts digits as
 * `limitSignificantDigits` does, which needs decimal.js and so can't run on the UI thread.
 */
export function roundPrice(price: number, { minDecimals, maxDecimals }: Precision): string {
  'worklet';
  if (!Number.isFinite(price) || price <= 0) return '';
  const places = Math.min(maxDecimals, Math.max(minDecimals, significantPlaces(price)));
  const text = toFixedRounded(price, places);
  return Number(text) > 0 ? text : '';
}
