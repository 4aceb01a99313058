/*
 * Limits a dollar amount to what spot funding allows, and returns it both as a number and as text
 * that agree with each other.
 */
import { capUsdForFuturesSpotFunding } from '@frontend/consumer-loans';
import { Decimal } from 'decimal.js';

const CENTS = 2;

/** Nothing for what is no number. */
export function truncateToDesiredDecimals(
  value: number | undefined,
  decimals: number,
  direction: 'down' | 'up' = 'down',
): number | undefined {
  if (value === undefined || !Number.isFinite(value)) return undefined;
  // ROUND_DOWN goes towards zero and ROUND_UP away from it: 12.341 becomes 12.34 or 12.35.
  const rounding = direction === 'down' ? Decimal.ROUND_DOWN : Decimal.ROUND_UP;
  return new Decimal(value).toDecimalPlaces(decimals, rounding).toNumber();
}

/** No more than there is, to the cent below. */
export function calculateFuturesSpotFundingAmount(fundedAmount: string, available?: number) {
  const fundedNumeric = Number(fundedAmount);
  // Text that is no number goes back untouched, with NaN beside it, so the caller has to check.
  if (!Number.isFinite(fundedNumeric)) return { fundedNumeric, fundedAmount };
  const capped = capUsdForFuturesSpotFunding(fundedNumeric, available);
  // An amount within the cap keeps its text exactly as entered: '100.00' stays '100.00'.
  if (capped >= fundedNumeric) return { fundedNumeric, fundedAmount };
  // With '100' entered and a cap of 57.349, this gives 57.34 and '57.34'. A cap that is no finite
  // number ends as 0. `toFixed` without places avoids exponents, and adds no zeros.
  const cut = truncateToDesiredDecimals(capped, CENTS) ?? 0;
  return { fundedNumeric: cut, fundedAmount: new Decimal(cut).toFixed() };
}
