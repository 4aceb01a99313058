/*
 * Finds on which side a locale puts a currency's symbol by formatting 1 and reading the result.
 * Answers are kept in a module-wide map under locale and currency.
 */
import { getCurrencyInfoFromFormattedValue } from '@frontend/formatting-core';

export interface CurrencySymbolPosition {
  /** The symbol stands before the number. */
  currencyIsPrimary: boolean;
  currencyIsSeparatedBySpace: boolean;
}

const DEFAULT_POSITION: CurrencySymbolPosition = {
  currencyIsPrimary: true,
  currencyIsSeparatedBySpace: false,
};

const positions = new Map<string, CurrencySymbolPosition>();

function findPosition(locale: string, currency: string): CurrencySymbolPosition {
  try {
    const options = { style: 'currency', currency, currencyDisplay: 'symbol' } as const;
    const { currencyIsPrimary = true, currencyIsSeparatedBySpace = false } =
      getCurrencyInfoFromFormattedValue(new Intl.NumberFormat(locale, options).format(1));
    return { currencyIsPrimary, currencyIsSeparatedBySpace };
  } catch {
    // `Intl.NumberFormat` throws on a malformed locale or currency code. The caller keeps this
    // answer too, so the same pair isn't tried again.
    return DEFAULT_POSITION;
  }
}

export function getCurrencySymbolPosition(locale?: string, currency?: string) {
  if (!locale || !currency) return DEFAULT_POSITION;
  const key = `${locale}:${currency}`;
  const position = positions.get(key) ?? findPosition(locale, currency);
  positions.set(key, position);
  return position;
}
