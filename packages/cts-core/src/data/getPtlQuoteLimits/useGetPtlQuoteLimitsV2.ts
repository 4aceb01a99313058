/*
 * Gives a mutation its key and its function for asking the limits of several assets in one
 * request. The key comes from the `request` of the current render, while the function sends the
 * payload it is called with, so the two meet only in the caller's mutation.
 */
import {
  type PtlQuoteLimitsV2Payload,
  type QuoteLimits,
  selectResult,
} from '@frontend/zweb-internal-handlers';
import { useMemo } from 'react';
import { getPtlQuoteLimitsV2, getPtlQuoteLimitsV2CacheKeys } from '../../operations';
import { tradeRequest } from '../../request';

type AssetLimits = Record<string, QuoteLimits>;

/** The limits of several assets at once, for a mutation. */
export function useGetPtlQuoteLimitsV2({
  request,
  limitsTransform = (limits) => limits,
}: {
  request: { payload: PtlQuoteLimitsV2Payload };
  limitsTransform?: (limits: AssetLimits) => AssetLimits;
}) {
  // The parts are memo dependencies by identity: a caller that builds new arrays at each render
  // has the key worked out each time.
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
  // A failed request or an answer that `selectResult` rejects makes this promise reject, and
  // `limitsTransform` is then not run.
  const quoteLimitsMutationFn = async (payload: PtlQuoteLimitsV2Payload) => {
    const answer = await getPtlQuoteLimitsV2(tradeRequest({ payload }));
    return limitsTransform(selectResult(answer).asset_limits);
  };
  return { quoteLimitsMutationKey, quoteLimitsMutationFn };
}
