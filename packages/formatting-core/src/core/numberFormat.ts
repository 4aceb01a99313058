import { getGrouping, type NumberSeparators } from './numberPattern';

let systemLocale: string | undefined;

/** The locale that the number format "system" stands for; the device's own until it is set. */
export function setSystemLocale(locale: string): void {
  systemLocale = locale;
}

/**
 * A number format is a choice from the app's list, or any locale tag, which stands for the way
 * that locale writes numbers.
 */
export const localeOf = (numberFormat: string): string =>
  numberFormat === 'system'
    ? (systemLocale ?? new Intl.NumberFormat().resolvedOptions().locale)
    : numberFormat;

export function getNumberSeparators(numberFormat: string): NumberSeparators {
  const { decimalSeparator, groupSeparator } = getGrouping(localeOf(numberFormat));
  return { decimalSeparator, groupSeparator };
}
