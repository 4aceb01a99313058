import { useBorvikLoans, useLoanPortfolioSummary } from '@frontend/consumer-loans';
import { useBorrowAsset } from '../../../money/borrow/loanAmounts';
import { canInitiateNewLoan } from '../../../money/borrow/newLoan';
import { useBorvikTerms } from '../../../money/borrow/useBorvikTerms';
import { useLoanEligibility } from '../../../money/borrow/useLoanEligibility';

export function useBorrowDiscoveryVisibility() {
  const { isEligible: enabled, isLoading } = useLoanEligibility();
  const asset = useBorrowAsset();
  const summary = useLoanPortfolioSummary({ quoteAsset: asset, enabled });
  const { loans = [], isLoading: areLoansLoading } = useBorvikLoans({ status: 'active', enabled });
  const terms = useBorvikTerms({ asset, enabled });
  const margin = Number(summary.data?.margin_summary?.available_margin ?? 0);
  return {
    isVisible: enabled && (loans.length > 0 || canInitiateNewLoan(margin, terms.minAmount)),
    isLoading: isLoading || (enabled && (summary.isLoading || areLoansLoading || terms.isLoading)),
  };
}
