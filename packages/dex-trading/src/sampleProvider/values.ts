/*
 * Rounds amounts and converts dollars for the rest of the provider, using Decimal so that sums of
 * money don't pick up binary fractions. A missing rate gives null in convertUsdToQuote and an
 * error in convertRequiredUsdToQuote; callers choose by whether they can show a gap.
 */
import { Decimal } from 'decimal.js';
import { USD_RATES } from './sampleData';

const DECIMALS = 8;

export const roundUsdValue = (value: Decimal.Value): number =>
  new Decimal(value).toDecimalPlaces(DECIMALS).toNumber();

export const roundPercent = (value: Decimal.Value): number =>
  new Decimal(value).toDecimalPlaces(2).toNumber();

/** Nothing for a missing amount, or a currency without a rate: a wrong sum would be worse. */
export function convertUsdToQuote(
  dollars: number | null | undefined,
  quoteAsset: string,
): number | null {
  const rate = USD_RATES[quoteAsset];
  if (dollars === null || dollars === undefined || rate === undefined) return null;
  return roundUsdValue(Decimal.mul(dollars, rate));
}

export function convertRequiredUsdToQuote(dollars: number, quoteAsset: string): number {
  const value = convertUsdToQuote(dollars, quoteAsset);
  if (value === null) throw new Error(`Missing DEX rate for ${quoteAsset}`);
  return value;
}

/**
 * Falls back to dollars, so its result is sure to have a rate.
 */
export const getQuoteAssetFromDisplayCurrency = (displayCurrency: string): string =>
  USD_RATES[displayCurrency] === undefined ? 'USD' : displayCurrency;

export function parseEnumValue<Value extends string>(
  value: string,
  known: readonly Value[],
  label: string,
): Value {
  // Returning the entry found gives the caller the narrow type without a cast.
  const found = known.find((one) => one === value);
  if (found === undefined) throw new Error(`Unknown DEX ${label}: ${value}`);
  return found;
}
