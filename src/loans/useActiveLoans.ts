import { queryRequestParam } from '@frontend/app-core';
import { useGetPortfolioSummary } from '@frontend/consumer-loans';
import { useGetBorvikV1Loans } from '@frontend/zweb-internal-handlers';

/** The open loans and, only for a customer who has any, the portfolio in the borrowed asset. */
export function useActiveLoans({ enabled = true } = {}) {
  const listed = useGetBorvikV1Loans({
    params: { query: { status: 'active', ...queryRequestParam } },
    options: { enabled },
  }).data?.loans;
  const loans = listed ?? [];
  const hasLoans = loans.length > 0;
  const asset = loans[0]?.quantity.asset.name;
  const { data } = useGetPortfolioSummary({
    params: {
      query: { quote: { asset: asset ?? 'USD', class: 'currency' }, ...queryRequestParam },
    },
    options: { enabled: enabled && hasLoans },
  });
  return { loans, asset, summary: hasLoans ? data : undefined };
}
