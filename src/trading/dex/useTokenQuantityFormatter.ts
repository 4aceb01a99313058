import {
  type FormattableValue,
  parseDecimal,
  useNumberFormatter,
  useOwnText,
} from '@frontend/formatting-core';
import { Decimal } from 'decimal.js';
import { formatTokenQuantityLabel } from './formats';

const DECIMALS = 4;

/** Cuts what nobody reads, but leaves a tiny quantity its first digits. */
function shorten(value: FormattableValue): string {
  const quantity = parseDecimal(value) ?? new Decimal(0);
  const decimals = quantity.abs().lt(1) ? DECIMALS - quantity.e - 1 : DECIMALS;
  return quantity.toDecimalPlaces(decimals, Decimal.ROUND_DOWN).toFixed();
}

/** A number of tokens with their symbol. It never formats them as money that has the same code. */
export function useTokenQuantityFormatter(symbol: string, { isOwn = false } = {}) {
  const format = useNumberFormatter();
  const showOwn = useOwnText();
  return (quantity: FormattableValue) => {
    const text = format(shorten(quantity));
    return formatTokenQuantityLabel(isOwn ? showOwn(text) : text, symbol);
  };
}
