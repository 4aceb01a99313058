import { parseOptionalNumber } from '@frontend/consumer-loans';
import type { BorvikLoan } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';

/** What ends the loan today. */
export function getOwed(loan: BorvikLoan) {
  const borrowed = parseOptionalNumber(loan.quantity.amount.value) ?? 0;
  const interest = parseOptionalNumber(loan.accrued_interest) ?? 0;
  const earlyFee = parseOptionalNumber(loan.early_termination_fee) ?? 0;
  return {
    borrowed,
    interest,
    earlyFee,
    total: Decimal.sum(borrowed, interest, earlyFee).toNumber(),
  };
}
