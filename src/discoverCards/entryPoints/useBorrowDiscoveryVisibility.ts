/*
 * Decides whether borrowing is worth showing: to an eligible customer who has an active loan or
 * enough margin for a new one. Eligibility comes first, as it switches the queries on.
 */
import { canInitiateNewLoan } from '../../loans/newLoan';
import { useBorvikTerms } from '../../loans/useBorvikTerms';
import { useLoanEligibility } from '../../loans/useLoanEligibility';
import { useBorrowAsset } from '../../trade/borrow/loanAvailableAmount';
import { useBorvikLoans, useLoanPortfolioSummary } from '../../trade/borrow/loanQueries';

export function useBorrowDiscoveryVisibility() {
  const { isEligible: enabled, isLoading } = useLoanEligibility();
  const asset = useBorrowAsset();
  const summary = useLoanPortfolioSummary({ quoteAsset: asset, enabled });
  const { loans = [], isLoading: areLoansLoading } = useBorvikLoans({ status: 'active', enabled });
  const terms = useBorvikTerms({ asset, enabled });
  // A missing summary counts as a margin of 0.
  const margin = Number(summary.data?.margin_summary?.available_margin ?? 0);
  // Without eligibility the queries' loading is ignored, and the answer is a settled no.
  return {
    isVisible: enabled && (loans.length > 0 || canInitiateNewLoan(margin, terms.minAmount)),
    isLoading: isLoading || (enabled && (summary.isLoading || areLoansLoading || terms.isLoading)),
  };
}
