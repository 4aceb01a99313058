/*
 * Finds how much of each balance to spend so that what arrives after sale fees equals the debt. It
 * guesses, estimates the proceeds and raises the guess by what is missing.
 */
import { INTERNAL_BORROW_AMOUNT_EPSILON, normalizeLoanRepayAmountsToTarget } from './repayAmounts';
import { getEstimatedLoanRepayAmountBreakdown, PAY_WITH_CRYPTO_FEE_RATE } from './repayQuote';
import type { LoanRepayBalanceOption } from './repayTypes';

const MOST_ROUNDS = 5;

/** The amounts whose proceeds, less the fees of the sale, come to the target. */
export function coverRepayTarget(
  assets: readonly LoanRepayBalanceOption[],
  borrowAsset: string,
  target: number,
) {
  let gross = target;
  for (let round = 1; ; round += 1) {
    const amounts = normalizeLoanRepayAmountsToTarget([], assets, gross);
    const estimate = getEstimatedLoanRepayAmountBreakdown({ assets, amounts, borrowAsset });
    const { directBorrowAssetAmount: direct, estimatedConvertedBorrowAmount: sold } = estimate;
    const missing = target - direct - sold;
    // The last round returns whatever it has, so balances that are too small end the loop with
    // missing above zero.
    if (missing <= INTERNAL_BORROW_AMOUNT_EPSILON || round === MOST_ROUNDS) {
      return { amounts, estimate, missing: Math.max(0, missing) };
    }
    gross += missing * (1 + PAY_WITH_CRYPTO_FEE_RATE);
  }
}
