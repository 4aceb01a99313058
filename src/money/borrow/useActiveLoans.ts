import { useBorvikLoans, useLoanPortfolioSummary } from '@frontend/consumer-loans';

/** The open loans and, only for a customer who has any, the portfolio in the borrowed asset. */
export function useActiveLoans({ enabled = true } = {}) {
  const { loans = [] } = useBorvikLoans({ status: 'active', enabled, refetchInterval: false });
  const asset = loans[0]?.quantity.asset.name;
  const { data } = useLoanPortfolioSummary({ quoteAsset: asset, enabled });
  return { loans, asset, summary: asset ? data : undefined };
}
