import { DEFAULT_FALLBACK } from '@frontend/formatting-core';
import { isValid } from 'date-fns';

/** In place of a value that isn't known. */
export const MISSING_VALUE_LABEL = DEFAULT_FALLBACK;

/** Of whole percent: 5 is 5 %. */
export const getFormattedPercent = (percent: number): string =>
  `${percent >= 0 ? '+' : ''}${percent.toFixed(2)}%`;

export const formatPercentLabel = (percent: unknown): string =>
  typeof percent === 'number' ? getFormattedPercent(percent) : MISSING_VALUE_LABEL;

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
