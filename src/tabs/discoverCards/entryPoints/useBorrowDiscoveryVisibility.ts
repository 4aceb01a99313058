import { useBorvikLoans, useLoanPortfolioSummary } from '@frontend/consumer-loans';
import { useBorrowAsset } from '../../../markets/loans/loanAmounts';
import { useLoanEligibility } from '../../../markets/loans/useLoanEligibility';
import { canInitiateNewLoan } from '../../../money/borrow/newLoan';
import { useBorvikTerms } from '../../../money/borrow/useBorvikTerms';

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
