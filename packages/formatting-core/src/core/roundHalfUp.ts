import Decimal from 'decimal.js';

/**
 * For what the platform's own formatter writes: an iPhone rounds a half to the even digit, 3.125 to
 * "3.12", and all others up. This package's formatters round by themselves.
 */
export const roundHalfUp = (value: Decimal.Value, places: number): number =>
  new Decimal(value).toDecimalPlaces(places, Decimal.ROUND_HALF_UP).toNumber();
