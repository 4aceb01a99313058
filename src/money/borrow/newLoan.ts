export const normalizeLoanMinAmount = (amount: number): number =>
  Number.isFinite(amount) && amount > 0 ? Math.ceil(amount) : 0;

/** Without a minimum the terms are not known, and nothing may be borrowed. */
export function canInitiateNewLoan(
  availableMargin: number,
  minAmount: number | string | undefined,
): boolean {
  const minimum = normalizeLoanMinAmount(Number(minAmount ?? 0));
  return minimum > 0 && Number.isFinite(availableMargin) && availableMargin >= minimum;
}
