import { currencyNamesByLocale } from './currencyNames';

export interface CurrencyInfo {
  /** The currency stands before the number. */
  currencyIsPrimary?: boolean;
  currencyIsSeparatedBySpace?: boolean;
  value?: string;
  currency?: string;
}

/** Some codes have digits too, as "1INCH" and "API3". */
const AROUND_NUMBER = /^(\D*)(\d(?:[\d.,'’]|\s\d{3}\b)*)(.*)$/s;

/** Takes a formatted amount apart; a sign before the first digit counts as part of the currency. */
export function getCurrencyInfoFromFormattedValue(text: string | null | undefined): CurrencyInfo {
  const [, before = '', value, after = ''] = AROUND_NUMBER.exec(text ?? '') ?? [];
  if (value === undefined) {
    const currency = text?.trim();
    return currency ? { currencyIsPrimary: true, currency } : {};
  }
  const currencyIsPrimary = before.trim() !== '';
  const currency = (currencyIsPrimary ? before : after).trim();
  if (currency === '') return { value };
  return {
    currencyIsPrimary,
    currencyIsSeparatedBySpace: currencyIsPrimary ? /\s$/.test(before) : /^\s/.test(after),
    value,
    currency,
  };
}

/** Lets the code of a long amount stand on a line of its own. In some countries, digits have such spaces too. */
export const toBreakable = (amount: string): string =>
  amount.replace(/^([^\s\d]*\p{L}[^\s\d]*)\u00a0/u, '$1 ').replace(/\u00a0(?=\S*\p{L}\S*$)/u, ' ');

const languageOf = (locale: string) => locale.split('-')[0]?.toLowerCase();

function tableLocaleOf(locale: string): string {
  const locales = Object.keys(currencyNamesByLocale);
  const same = locales.find((candidate) => candidate.toLowerCase() === locale.toLowerCase());
  if (same) return same;
  const [first, ...others] = locales.filter(
    (candidate) => languageOf(candidate) === languageOf(locale),
  );
  return first !== undefined && others.length === 0 ? first : 'en-US';
}

function toUpperCaseIn(locale: string, text: string): string {
  try {
    return text.toLocaleUpperCase(locale);
  } catch {
    // The locale may be written in a way that the platform refuses, such as "pt_BR".
    return text.toUpperCase();
  }
}

export function getLocalizedCurrencyName(
  locale: string,
  code: string,
  { capitalize = false }: { capitalize?: boolean } = {},
): string {
  const name = currencyNamesByLocale[tableLocaleOf(locale)]?.[code] ?? code;
  return capitalize
    ? name.replace(/\S+/g, (word) => toUpperCaseIn(locale, word.charAt(0)) + word.slice(1))
    : name;
}
