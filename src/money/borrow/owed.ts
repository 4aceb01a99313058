import { parseOptionalNumber } from '@frontend/consumer-loans';
import { roundCharge } from '@frontend/trading-utils';
import type { OwedLoan } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';

const CENTS = 2;

/** What a loan costs, as it is charged: in whole cents of the money that it is told in. */
export const toLoanCharge = (amount: string | undefined): number =>
  roundCharge(parseOptionalNumber(amount) ?? 0, CENTS).toNumber();

/** What ends the loan today. */
export function getOwed(loan: OwedLoan) {
  const borrowed = toLoanCharge(loan.quantity.amount.value);
  const interest = toLoanCharge(loan.accrued_interest);
  const earlyFee = toLoanCharge(loan.early_termination_fee);
  return {
    borrowed,
    interest,
    earlyFee,
    total: Decimal.sum(borrowed, interest, earlyFee).toNumber(),
  };
}
