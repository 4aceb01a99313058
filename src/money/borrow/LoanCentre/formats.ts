import {
  createDateTimeFormatter,
  createNumberFormatter,
  localeOf,
  roundHalfUp,
} from '@frontend/formatting-core';

/** "Mar 2, 2026". Screens name the customer's date format, so that they follow a change of it. */
export const formatDateMedium = (date: Date, dateFormat = localeOf('system')): string =>
  createDateTimeFormatter(dateFormat, 'date', 'medium')(date);

/** A whole amount has its cents; a fraction shows only the digits that it has. */
export function formatDisplayAmount(
  value: number,
  maxDecimals = 2,
  numberFormat = 'system',
): string {
  const isWhole = value >= 1;
  const places = isWhole ? Math.min(maxDecimals, 2) : maxDecimals;
  const format = createNumberFormatter(numberFormat, { minimumPlaces: isWhole ? places : 0 });
  return format(roundHalfUp(value, places));
}

export const formatNativeAmount = (
  value: number,
  assetCode: string,
  maxDecimals = 8,
  numberFormat?: string,
): string => `${formatDisplayAmount(value, maxDecimals, numberFormat)} ${assetCode}`;

/** For showing the two side by side. */
export function getDisplayAmountParts(value: number, maxDecimals = 2, numberFormat?: string) {
  const text = formatDisplayAmount(value, maxDecimals, numberFormat);
  const point = text.lastIndexOf('.');
  return point === -1
    ? { integer: text, decimal: '' }
    : { integer: text.slice(0, point), decimal: text.slice(point) };
}
