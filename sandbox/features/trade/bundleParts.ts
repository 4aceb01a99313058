import { Decimal } from 'decimal.js';
import type { Asset } from '../../seeds/assets';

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
