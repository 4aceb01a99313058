import { Decimal } from 'decimal.js';

/** Drops the digits beyond the decimals, and the zeros that end the rest. It never rounds up. */
export const trimDecimals = (amount: string | number, { decimals }: { decimals: number }): string =>
  new Decimal(amount).toDecimalPlaces(decimals, Decimal.ROUND_DOWN).toFixed();
