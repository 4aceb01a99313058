import { queryRequestParam } from '@frontend/app-core';
import { useGetPortfolioSummary } from '@frontend/consumer-loans';
import { type BorvikLoan, useGetBorvikV1Loans } from '@frontend/zweb-internal-handlers';

/** Read at the root of the app, where an incomplete loan must not end it. */
const assetOf = (loan: BorvikLoan | undefined) => loan?.quantity?.asset?.name;

/** The open loans and, only for a customer who has any, the portfolio in the borrowed asset. */
export function useActiveLoans({ enabled = true } = {}) {
  const listed = useGetBorvikV1Loans({
    params: { query: { status: 'active', ...queryRequestParam } },
    options: { enabled },
  }).data?.loans;
  const loans = Array.isArray(listed) ? listed : [];
  const hasLoans = loans.length > 0;
  const asset = assetOf(loans[0]);
  const { data } = useGetPortfolioSummary({
    params: {
      query: { quote: { asset: asset ?? 'USD', class: 'currency' }, ...queryRequestParam },
    },
    options: { enabled: enabled && hasLoans },
  });
  return { loans, asset, summary: hasLoans ? data : undefined };
}
