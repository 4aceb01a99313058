import { roundHalfUp } from '@frontend/formatting-core';

/** In the words and the order of the device's language: "Mar 2, 2026". */
export const formatDateMedium = (date: Date): string =>
  date.toLocaleDateString(undefined, { month: 'short', day: 'numeric', year: 'numeric' });

/**
 * A whole amount has its cents; a fraction shows only the digits that it has. Written as on the
 * device, unless the customer has chosen a number format.
 */
export function formatDisplayAmount(value: number, maxDecimals = 2, numberFormat?: string): string {
  const isWhole = value >= 1;
  const maximumFractionDigits = isWhole ? Math.min(maxDecimals, 2) : maxDecimals;
  return roundHalfUp(value, maximumFractionDigits).toLocaleString(numberFormat, {
    minimumFractionDigits: isWhole ? maximumFractionDigits : 0,
    maximumFractionDigits,
  });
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
