/*
 * Gathers what the loan centre shows: active loans, eligibility, loan health and terms, brought
 * together into one state, the borrowing limits and a common refetch. The loans come first, as
 * they decide the asset, and with it the health and the terms that are asked for.
 */
import { useBorvikLoans } from '@frontend/consumer-loans';
import type { BorvikLoan } from '@frontend/zweb-internal-handlers';
import { useBorrowAsset, useLoanEligibility } from '../../../markets/loans';

import { canInitiateNewLoan, normalizeLoanMinAmount } from '../newLoan';
import { getLoanLimits } from '../offers/offerFigures';
import { useBorvikTerms } from '../useBorvikTerms';
import { useLoanHealth } from '../useLoanHealth';
import { decideLoanCentreState } from './loanCentreState';

/**
 * One shared array, so that renders without loans pass the same reference on to the hooks.
 */
const NO_LOANS: BorvikLoan[] = [];

export function useLoanCentreData() {
  const ownBorrowAsset = useBorrowAsset();
  const eligibility = useLoanEligibility();
  // `known` stays undefined until the loans are read, which is not the same as having none. The
  // state and `canBorrowMore` rely on that difference; `loans` hides it.
  const { loans: known, isIncomplete, ...query } = useBorvikLoans({ status: 'active' });
  const loans = known ?? NO_LOANS;
  // The first loan's asset wins over the customer's own borrowing asset.
  const borrowAsset = loans[0]?.quantity.asset.name ?? ownBorrowAsset;
  const health = useLoanHealth({ loans, quoteAssetFallback: borrowAsset });
  const terms = useBorvikTerms({
    asset: borrowAsset,
    enabled: eligibility.mayBeEligible,
    isFollowed: true,
  });
  // With loans open, limits wait for this, since the amount already borrowed goes into them.
  // Further borrowing is then held to the smaller figure: a margin of 300 and 500 left under the
  // limit allow 300.
  const areMarginsKnown = health.isKnown;
  // What is owed already counts towards the limit.
  const limits =
    eligibility.mayBeEligible && (areMarginsKnown || loans.length === 0)
      ? getLoanLimits(terms.maxAmount, health.borrowedAmount)
      : undefined;

  return {
    state: decideLoanCentreState({
      openLoanCount: known?.length,
      loans: query,
      margins: health,
      eligibility,
      terms: { isLoading: terms.isLoading, isKnown: limits !== undefined },
    }),
    canBorrowMore:
      known !== undefined &&
      limits !== undefined &&
      canInitiateNewLoan(
        areMarginsKnown ? Math.min(health.availableMargin, limits.available) : limits.available,
        terms.minAmount,
      ),
    /** The smallest loan. */
    minimum: normalizeLoanMinAmount(Number(terms.minAmount ?? 0)),
    loans,
    /** There are more than these. */
    isIncomplete,
    borrowAsset,
    health,
    /** Without them, `health` says nothing. */
    areMarginsKnown,
    /** What all loans together may come to; missing for who may not borrow. */
    limit: limits?.limit,
    available: limits?.available,
    // Eligibility is asked again just after a failure; health, loans and terms are reloaded each
    // time.
    refetch() {
      if (eligibility.isError) eligibility.refetch();
      health.refetch();
      void Promise.all([query.refetch(), terms.refetch()]);
    },
  };
}

export type LoanCentreData = ReturnType<typeof useLoanCentreData>;
