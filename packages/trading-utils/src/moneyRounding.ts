import { Decimal } from 'decimal.js';

// Everything rounds in the exchange's favour, so that no order can make money out of nothing. The
// development backend books by these same functions.

/** What leaves an account: a price paid, a fee, interest. */
export const roundCharge = (amount: Decimal.Value, decimals: number): Decimal =>
  new Decimal(amount).toDecimalPlaces(decimals, Decimal.ROUND_UP);

/** What comes to an account. */
export const roundCredit = (amount: Decimal.Value, decimals: number): Decimal =>
  new Decimal(amount).toDecimalPlaces(decimals, Decimal.ROUND_DOWN);

/** What may be either, such as the result of a position: less is gained, or more lost. */
export const roundResult = (amount: Decimal.Value, decimals: number): Decimal =>
  new Decimal(amount).toDecimalPlaces(decimals, Decimal.ROUND_FLOOR);
