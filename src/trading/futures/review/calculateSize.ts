import { Decimal } from 'decimal.js';

/** The position that a margin opens. A fee on a binary product could be told a cent too high. */
export const calculateSize = (margin: number, leverage: number): number =>
  Decimal.mul(margin, leverage).toNumber();
