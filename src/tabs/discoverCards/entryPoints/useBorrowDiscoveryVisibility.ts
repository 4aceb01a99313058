import { useBorvikLoans, useLoanPortfolioSummary } from '@frontend/consumer-loans';
import { defineLastAnswer, useLastAnswer } from '@frontend/storage';
import { useBorrowAsset, useLoanEligibility } from '../../../markets/loans';
import { canInitiateNewLoan, useBorvikTerms } from '../../../money/borrow';

const mayBorrow$ = defineLastAnswer('may_borrow', [true, false]);

/** What was known last stands in while it loads, since its entries have others beside and below. */
export function useBorrowDiscoveryVisibility() {
  const { isEligible: enabled, isLoading } = useLoanEligibility();
  const asset = useBorrowAsset();
  const summary = useLoanPortfolioSummary({ quoteAsset: asset, enabled });
  const { loans = [], ...active } = useBorvikLoans({ status: 'active', enabled });
  const terms = useBorvikTerms({ asset, enabled });
  const margin = Number(summary.data?.margin_summary?.available_margin ?? 0);
  const lookUps = [summary, active, terms];
  const isUnknown =
    isLoading || (enabled && lookUps.some((query) => query.isLoading || query.isError));
  const mayBorrow = useLastAnswer(
    mayBorrow$,
    isUnknown
      ? undefined
      : enabled && (loans.length > 0 || canInitiateNewLoan(margin, terms.minAmount)),
  );
  return { isVisible: mayBorrow === true, isLoading: mayBorrow === undefined };
}
