import {
  calculateAvailableToBorrow,
  parseOptionalNumber,
  useBorvikLoans,
  useLoanPortfolioSummary,
} from '@frontend/consumer-loans';
import type { BorvikLoan } from '@frontend/zweb-internal-handlers';
import { useBorrowAsset } from '../loanAmounts';
import { canInitiateNewLoan } from '../newLoan';
import { applyLoanMaxAmountBuffer } from '../offers/offerFigures';
import { useBorvikTerms } from '../useBorvikTerms';
import { useLoanEligibility } from '../useLoanEligibility';
import { useLoanHealth } from '../useLoanHealth';
import { decideLoanCentreState } from './loanCentreState';

const NO_LOANS: BorvikLoan[] = [];

export function useLoanCentreData() {
  const ownBorrowAsset = useBorrowAsset();
  const eligibility = useLoanEligibility();
  const { loans: known, ...query } = useBorvikLoans({ status: 'active' });
  const loans = known ?? NO_LOANS;
  const borrowAsset = loans[0]?.quantity.asset.name ?? ownBorrowAsset;
  const summary = useLoanPortfolioSummary({ quoteAsset: borrowAsset });
  const health = useLoanHealth({ loans, quoteAssetFallback: borrowAsset });
  const terms = useBorvikTerms({ asset: borrowAsset, enabled: eligibility.isEligible });
  const limit = eligibility.isEligible
    ? parseOptionalNumber(applyLoanMaxAmountBuffer(terms.maxAmount))
    : undefined;

  return {
    state: decideLoanCentreState({
      openLoanCount: known?.length,
      loans: query,
      margins: { ...health, isKnown: summary.data !== undefined },
      eligibility,
    }),
    canBorrowMore:
      eligibility.isEligible && canInitiateNewLoan(health.availableMargin, terms.minAmount),
    loans,
    borrowAsset,
    health,
    /** What all loans together may come to; missing for who may not borrow. */
    limit,
    available:
      limit === undefined ? undefined : calculateAvailableToBorrow(limit, health.borrowedAmount),
    refetch: () => void Promise.all([query.refetch(), summary.refetch(), terms.refetch()]),
  };
}

export type LoanCentreData = ReturnType<typeof useLoanCentreData>;
