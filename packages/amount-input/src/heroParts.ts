import { type AssetFormatter, getCurrencyInfoFromFormattedValue } from '@frontend/formatting-core';

export interface HeroParts {
  /** The currency stands before the number. */
  currencyIsPrimary?: boolean;
  currency?: string;
  value: string;
  decimalChar: '.' | ',';
}

/** The whole part as the formatter groups it, and the decimals exactly as they were typed. */
export function toHeroParts(amount: string | undefined, format: AssetFormatter): HeroParts {
  const [whole, fraction] = (amount ?? '').split('.');
  // With its decimals, a typed 0.999 would be rounded up to 1.
  const parts = format.toParts(whole || '0');
  const point = parts.findIndex(({ type }) => type === 'decimal');
  const textOf = (some: typeof parts) => some.map(({ value }) => value).join('');

  const { currencyIsPrimary, currency } = getCurrencyInfoFromFormattedValue(textOf(parts));
  const digits = (point === -1 ? parts : parts.slice(0, point)).filter(
    ({ type }) => type === 'integer' || type === 'group',
  );
  const integer = textOf(digits) || '0';
  const decimalChar = format(100).includes('.') ? '.' : ',';
  const value = fraction === undefined ? integer : integer + decimalChar + fraction;
  return { currencyIsPrimary, currency, value, decimalChar };
}
