/*
 * Asks for the worth of a portfolio in the currency held in the store, or of one account where an
 * id is given. The caller's select narrows the answer, and polling follows the screen's
 * visibility.
 */
import { queryRequestParam, quoteSelector } from '@frontend/app-core';
import { useIsVisible } from '@frontend/hooks';
import { type getPortfolioSummary, useGetPortfolioSummary } from '@frontend/portfolio-sdk';
import type { PortfolioSummary } from '@frontend/zweb-internal-handlers';
import { useSelector } from 'react-redux';

const REFETCH_INTERVAL_MS = 10_000;

export type PortfolioSummaryAnswer = Awaited<ReturnType<typeof getPortfolioSummary>>;

interface PortfolioSummaryOptions<Selected> {
  enabled?: boolean;
  select?: (answer: PortfolioSummaryAnswer) => Selected;
  /** Null or 0 turns polling off. */
  refetchInterval?: number | null;
  accountId?: string;
}

/** The portfolio's value in the customer's currency, kept up to date while the screen is shown. */
export function usePortfolioSummary<Selected = PortfolioSummary>({
  enabled = true,
  select,
  refetchInterval = REFETCH_INTERVAL_MS,
  accountId,
}: PortfolioSummaryOptions<Selected> = {}) {
  const quote = useSelector(quoteSelector);
  const isVisible = useIsVisible();
  // A hidden screen gives false, and so does an interval of null or 0, since the query takes false
  // as no polling. An empty account id is left out of the query.
  return useGetPortfolioSummary<Selected>({
    params: {
      query: {
        quote: { asset: quote, class: 'currency' },
        ...queryRequestParam,
        ...(accountId && { account_id: accountId }),
      },
    },
    options: { enabled, select, refetchInterval: isVisible && (refetchInterval || false) },
  });
}
