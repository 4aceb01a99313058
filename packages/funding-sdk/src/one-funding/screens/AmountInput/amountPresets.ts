/**
 * Derives suggestions from the last deposit: it is scaled by each factor, raised to a multiple of
 * 5, freed of duplicates and held to the limits.
 */
export const AMOUNT_FACTORS = [1.25, 1, 0.75, 0.5];

export const NEW_USER_AMOUNTS: Partial<Record<string, number[]>> = { USD: [250, 100, 50, 20] };

const LEAST_PRESETS = 3;

export const roundUpAmountToMultiple = (amount: number, multiple = 5) =>
  Math.ceil(amount / multiple) * multiple;

export function calculateReturningUserAmounts(
  lastAmount: number,
  defaults: number[],
  maxAmount = Number.POSITIVE_INFINITY,
  minAmount = 0,
): number[] {
  // A last amount of 12 gives 15, 15, 10 and 10, so only two distinct sums are left and the
  // defaults are used.
  const raised = AMOUNT_FACTORS.map((factor) => roundUpAmountToMultiple(lastAmount * factor));
  const amounts = [...new Set(raised)].filter((each) => each >= minAmount && each <= maxAmount);
  // The defaults are returned without regard to the limits, so the caller has to check them
  // itself.
  return amounts.length < LEAST_PRESETS ? defaults : amounts;
}
