import { useGetPortfolioDetail } from './getPortfolioDetail';
import {
  type PtlQuoteBounds,
  type PtlQuoteLimitsOptions,
  type PtlQuoteLimitsQuery,
  useGetPtlQuoteLimits,
} from './getPtlQuoteLimits';

export type PtlQuoteBoundsQuery = Omit<PtlQuoteLimitsQuery, 'user_balance'> & {
  funding_method_id?: string;
};

/** The limits of a trade for what the customer has. */
export function useGetPtlQuoteBounds<Selected = PtlQuoteBounds>({
  params: { query },
  options,
}: {
  params: { query: PtlQuoteBoundsQuery };
  options?: PtlQuoteLimitsOptions<Selected>;
}) {
  const { spend_asset: spend, display_asset } = query;
  const { data: balances, isError } = useGetPortfolioDetail({
    params: { query: { quote: display_asset } },
    options: { enabled: Boolean(spend && display_asset) && options?.enabled !== false },
  });
  const held = spend && balances?.get({ asset: spend.asset, asset_class: spend.class });
  // Without the portfolio the backend can still tell the limits of paying by card or bank.
  const user_balance = balances || isError ? (held?.amount ?? '0') : undefined;
  return useGetPtlQuoteLimits({ params: { query: { ...query, user_balance } }, options });
}
