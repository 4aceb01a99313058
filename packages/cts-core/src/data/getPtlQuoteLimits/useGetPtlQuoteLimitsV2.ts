import { type QuoteLimits, selectResult } from '@frontend/zweb-internal-handlers';
import { useMemo } from 'react';
import { getPtlQuoteLimitsV2, getPtlQuoteLimitsV2CacheKeys } from '../../operations';
import { asTradeRequest, ZWEB_CONFIG_OVERRIDE } from '../../request';

export interface PtlQuoteLimitsV2Payload {
  amounts: readonly { asset: string; amount?: string }[];
  quotes: readonly { asset?: string; weight: string | number }[];
  quote_type: string;
  funding_type: string;
  user_balances: readonly { amount: string; asset: string }[];
}

type AssetLimits = Record<string, QuoteLimits>;

/** The limits of several assets at once, for a mutation. */
export function useGetPtlQuoteLimitsV2({
  request,
  limitsTransform = (limits) => limits,
}: {
  request: { payload: PtlQuoteLimitsV2Payload };
  limitsTransform?: (limits: AssetLimits) => AssetLimits;
}) {
  const { amounts, quotes, quote_type, funding_type, user_balances } = request.payload;
  // What the customer types is no part of the key.
  const quoteLimitsMutationKey = useMemo(
    () =>
      getPtlQuoteLimitsV2CacheKeys({
        payload: {
          amounts: amounts.map(({ asset }) => ({ asset, asset_class: 'currency' })),
          quotes: quotes.map(({ asset = '', weight }) => ({ asset, weight })),
          quote_type,
          funding_type,
          user_balances: user_balances.map(({ amount, asset }) => ({ amount, asset })),
        },
      }),
    [amounts, quotes, quote_type, funding_type, user_balances],
  );
  const quoteLimitsMutationFn = async (payload: PtlQuoteLimitsV2Payload) => {
    const answer = await getPtlQuoteLimitsV2(
      asTradeRequest({ payload, config: ZWEB_CONFIG_OVERRIDE }),
    );
    return limitsTransform(selectResult(answer).asset_limits);
  };
  return { quoteLimitsMutationKey, quoteLimitsMutationFn };
}
