import type { DirectFundingSessionRequest } from '@frontend/zweb-internal-handlers';
import { queryOptions } from '@tanstack/react-query';
import { directFundingStartSession, directFundingStartSessionCacheKeys } from '../../../operations';
import { requestOptions } from '../../../requestOptions';

const FRESH_WITHOUT_EXPIRY_MS = 60_000;

type SessionAnswer = Awaited<ReturnType<typeof directFundingStartSession>>;

const selectRate = (answer: SessionAnswer | undefined) => answer?.data.result.payload?.fx_rate;

interface RateQuery {
  state: { data?: SessionAnswer; dataUpdatedAt: number };
}

/**
 * A quarter of the time that the rate had left as it came; 0 for one that doesn't expire, or had.
 * Told from now, it would change with each render, and each change begins the wait anew.
 */
function refreshIntervalOf({ state }: RateQuery): number {
  const expiresAt = selectRate(state.data)?.fx_rate_expires_at;
  return expiresAt ? Math.max(0, (Date.parse(expiresAt) - state.dataUpdatedAt) / 4) : 0;
}

export const createFetchFxRateOptions = (payload: DirectFundingSessionRequest) =>
  queryOptions({
    queryKey: directFundingStartSessionCacheKeys({ payload }),
    async queryFn() {
      const answer = await directFundingStartSession({ payload, options: requestOptions });
      if (!selectRate(answer)) throw new Error('FX rate: no rate in response');
      return answer;
    },
    select: selectRate,
    retry: 2,
    enabled: Boolean(payload.asset && payload.method),
    refetchInterval: (query) => refreshIntervalOf(query) || false,
    staleTime: (query) => refreshIntervalOf(query) || FRESH_WITHOUT_EXPIRY_MS,
    refetchIntervalInBackground: true,
    refetchOnMount: true,
  });
