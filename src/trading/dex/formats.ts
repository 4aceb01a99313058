import {
  createNumberFormatter,
  createPercentFormatter,
  DEFAULT_FALLBACK,
  roundHalfUp,
} from '@frontend/formatting-core';
import { isValid } from 'date-fns';

/** In place of a value that isn't known. */
export const MISSING_VALUE_LABEL = DEFAULT_FALLBACK;

/** Of whole percent: 5 is 5 %. */
export const getFormattedPercent = (percent: number, numberFormat = 'en-US'): string =>
  createPercentFormatter(numberFormat, { decimals: 'long', sign: 'always' })(percent / 100);

export const formatPercentLabel = (percent: unknown, numberFormat?: string): string =>
  typeof percent === 'number' ? getFormattedPercent(percent, numberFormat) : MISSING_VALUE_LABEL;

/** With all its places, also those that are 0. */
export const formatTradeAmount = (value: number, places: number, numberFormat: string): string =>
  createNumberFormatter(numberFormat, { minimumPlaces: places })(roundHalfUp(value, places));

export function formatTimestamp(seconds: number, locale: string | undefined): string {
  const date = new Date(seconds * 1000);
  if (!isValid(date)) return MISSING_VALUE_LABEL;
  return date.toLocaleString(locale, {
    month: 'short',
    day: 'numeric',
    year: 'numeric',
    hour: 'numeric',
    minute: '2-digit',
  });
}

export const formatContractAddressLabel = (address: string, maxLength = 12): string =>
  address.length > maxLength ? `${address.slice(0, maxLength)}...` : address;

/** The quantity comes formatted. */
export const formatTokenQuantityLabel = (quantity: string, symbol: string): string =>
  `${quantity} ${symbol}`;
