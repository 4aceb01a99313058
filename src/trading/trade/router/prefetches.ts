import { queryRequestParam, quoteSelector } from '@frontend/app-core';
import { data } from '@frontend/cts-core';
import {
  createGetPortfolioDetailQueryOptions,
  createGetPortfolioSummaryQueryOptions,
} from '@frontend/portfolio-sdk';
import { useQueryClient } from '@tanstack/react-query';
import { memo, useEffect, useRef } from 'react';
import { useSelector } from 'react-redux';

const { useGetPortfolioDetail } = data.getPortfolioDetail;
const { useGetInstantMethods } = data.getInstantMethods;

const KEPT_FOR_MS = 10_000;

/** Has ready what the trade screens open with. Keeping it fresh is left to them. */
export function useTradeRouterPrefetches({ enabled = true } = {}): void {
  const asset = useSelector(quoteSelector);
  const options = {
    enabled: ({ state }: { state: { data: unknown } }) => enabled && state.data === undefined,
  };
  useGetPortfolioDetail({ params: { query: { quote: { asset, class: 'currency' } } }, options });
  useGetInstantMethods({ options });
}

/** The screens that need the data ask again, and report a failure. */
const ignoreFailure = () => undefined;

/** Asks for the portfolio once for each mount, unless it is there. */
export const PrefetchPortfolio = memo(function PrefetchPortfolio() {
  const queryClient = useQueryClient();
  const asset = useSelector(quoteSelector);
  const hasPrefetched = useRef(false);

  useEffect(() => {
    if (hasPrefetched.current) return;
    hasPrefetched.current = true;
    const args = {
      params: { query: { ...queryRequestParam, quote: { asset, class: 'currency' } } },
      options: { gcTime: KEPT_FOR_MS },
    } as const;
    queryClient.ensureQueryData(createGetPortfolioDetailQueryOptions(args)).catch(ignoreFailure);
    queryClient.ensureQueryData(createGetPortfolioSummaryQueryOptions(args)).catch(ignoreFailure);
  }, [queryClient, asset]);

  return null;
});
