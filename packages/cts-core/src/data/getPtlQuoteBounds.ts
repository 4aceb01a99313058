import { keepFailure } from '@frontend/hooks';
import { useGetPortfolioDetail } from './getPortfolioDetail';
import {
  ANY_BALANCE,
  type PtlQuoteBounds,
  type PtlQuoteLimitsOptions,
  type PtlQuoteLimitsQuery,
  useGetPtlQuoteLimits,
} from './getPtlQuoteLimits';

export type PtlQuoteBoundsQuery = Omit<PtlQuoteLimitsQuery, 'user_balance'> & {
  funding_method_id?: string;
};

/**
 * The limits of a trade for what the customer has. Without the portfolio they tell nothing of the
 * balance, and the backend decides whether it is enough.
 */
export function useGetPtlQuoteBounds<Selected = PtlQuoteBounds>({
  params: { query },
  options,
}: {
  params: { query: PtlQuoteBoundsQuery };
  options?: PtlQuoteLimitsOptions<Selected>;
}) {
  const { spend_asset: spend, display_asset } = query;
  const portfolio = useGetPortfolioDetail({
    params: { query: { quote: display_asset } },
    options: { enabled: Boolean(spend && display_asset) && options?.enabled !== false },
  });
  const held = spend && portfolio.data?.get({ asset: spend.asset, asset_class: spend.class });
  const unknown = keepFailure(portfolio).isError ? ANY_BALANCE : undefined;
  const user_balance = portfolio.data ? (held?.amount ?? '0') : unknown;
  return useGetPtlQuoteLimits({ params: { query: { ...query, user_balance } }, options });
}
