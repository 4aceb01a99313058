import { Decimal } from 'decimal.js';
import { Refusal } from '../../core/refusal';
import type { Asset } from '../../seeds/assets';
import { freeBundleOf } from '../portfolio/bundled';
import type { Leg } from '../portfolio/entries';
import type { Trader } from './payment';
import { isIn } from './situations';

/** Shares of an amount by weight, which add up to it exactly. */
export function splitByWeight(
  amount: Decimal,
  { decimals }: Asset,
  weights: readonly (number | string)[],
): Decimal[] {
  const total = Decimal.sum(...weights);
  let given = new Decimal(0);
  let weighed = new Decimal(0);
  return weights.map((weight) => {
    weighed = weighed.plus(weight);
    const upToHere = amount.mul(weighed).div(total).toDecimalPlaces(decimals);
    const part = upToHere.minus(given);
    given = upToHere;
    return part;
  });
}

/** A bundle may have been sold or taken apart since the quote. */
export function checkBundleHolds(trader: Trader, symbol: string, legs: readonly Leg[]): void {
  const held = freeBundleOf(trader.world, trader.customer, symbol);
  const isThere = ({ asset, amount }: Leg) =>
    held.some((leg) => leg.asset === asset && leg.amount.gte(amount));
  if (!legs.every(isThere) || isIn(trader, 'fundsGone')) {
    throw new Refusal('Insufficient funds', { field: symbol });
  }
}
