/*
 * Turns raw trade figures into display text, with a shared label for values that are missing. The
 * functions keep no state and take the number format or locale as an argument.
 */
import {
  createDateTimeFormatter,
  createNumberFormatter,
  createPercentFormatter,
  type DateTimeFormatterOptions,
  DEFAULT_FALLBACK,
  localeOf,
  roundHalfUp,
} from '@frontend/formatting-core';

/** In place of a value that isn't known. */
export const MISSING_VALUE_LABEL = DEFAULT_FALLBACK;

/** Of whole percent: 5 is 5 %. */
export const getFormattedPercent = (percent: number, numberFormat = 'en-US'): string =>
  createPercentFormatter(numberFormat, { decimals: 'long', sign: 'always' })(percent / 100);

/**
 * Takes unknown input, so a number that arrives as the string "5" gets the missing label too. An
 * undefined numberFormat falls through to the 'en-US' default.
 */
export const formatPercentLabel = (percent: unknown, numberFormat?: string): string =>
  typeof percent === 'number' ? getFormattedPercent(percent, numberFormat) : MISSING_VALUE_LABEL;

/** With all its places, also those that are 0. */
export const formatTradeAmount = (value: number, places: number, numberFormat: string): string =>
  createNumberFormatter(numberFormat, { minimumPlaces: places })(roundHalfUp(value, places));

/**
 * Expects seconds, not milliseconds. An empty result from the formatter is replaced by the missing
 * label.
 */
export const formatTimestamp = (
  seconds: number,
  locale = localeOf('system'),
  clock?: DateTimeFormatterOptions,
): string =>
  createDateTimeFormatter(locale, 'datetime', 'medium', clock)({ unixTimestamp: seconds }) ||
  MISSING_VALUE_LABEL;

/**
 * A label of exactly 12 characters stays whole. One of 42 becomes its first 12 and three dots.
 */
export const formatContractAddressLabel = (address: string, maxLength = 12): string =>
  address.length > maxLength ? `${address.slice(0, maxLength)}...` : address;

/** The quantity comes formatted. */
export const formatTokenQuantityLabel = (quantity: string, symbol: string): string =>
  `${quantity} ${symbol}`;
