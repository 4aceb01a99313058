/*
 * Builds the query that gets a method's FX rate by starting a direct funding session. The whole
 * answer is cached and `select` picks the rate from it. Refetch interval and stale time both
 * follow from the rate's expiry, through `getFxRateRenewalTime`.
 */
import type { DirectFundingSessionRequest } from '@frontend/zweb-internal-handlers';
import { toBackendTime } from '@frontend/zweb-request';
import { queryOptions } from '@tanstack/react-query';
import type { FundingFxRate } from '../../../core/types';
import { directFundingStartSession, directFundingStartSessionCacheKeys } from '../../../operations';
import { requestOptions } from '../../../requestOptions';

const FRESH_WITHOUT_EXPIRY_MS = 60_000;

type SessionAnswer = Awaited<ReturnType<typeof directFundingStartSession>>;

const selectRate = (answer: SessionAnswer | undefined) => answer?.data.result.payload?.fx_rate;

/** By the backend's clock: once a quarter of the time that it had left has passed; never for one that doesn't expire. */
export function getFxRateRenewalTime(
  { fx_rate_expires_at: expiresAt }: FundingFxRate,
  dataUpdatedAt: number,
): number | undefined {
  const updatedAt = toBackendTime(dataUpdatedAt);
  // A missing expiry gives 0 and an unreadable one NaN; like an expiry already past, both fail the
  // test below and give no renewal time.
  const left = expiresAt ? Date.parse(expiresAt) - updatedAt : 0;
  // A rate with 120 s left when it came is renewed 30 s after that.
  return left > 0 ? updatedAt + left / 4 : undefined;
}

interface RateQuery {
  state: { data?: SessionAnswer; dataUpdatedAt: number };
}

/** Not told from now: it would change with each render, and each change begins the wait anew. */
function refreshIntervalOf({ state: { data, dataUpdatedAt } }: RateQuery): number {
  const rate = selectRate(data);
  const renewsAt = rate && getFxRateRenewalTime(rate, dataUpdatedAt);
  // Turns the point in time back into a duration, 30,000 ms in the case of 120 s; 0 stands for no
  // renewal.
  return renewsAt === undefined ? 0 : renewsAt - toBackendTime(dataUpdatedAt);
}

export const createFetchFxRateOptions = (payload: DirectFundingSessionRequest) =>
  queryOptions({
    queryKey: directFundingStartSessionCacheKeys({ payload }),
    async queryFn() {
      const answer = await directFundingStartSession({ payload, options: requestOptions });
      // Throwing makes an answer without a rate a failure, which is retried, instead of a success
      // with no data.
      if (!selectRate(answer)) throw new Error('FX rate: no rate in response');
      return answer;
    },
    select: selectRate,
    retry: 2,
    enabled: Boolean(payload.asset && payload.method),
    // 0 becomes `false`, which turns polling off.
    refetchInterval: (query) => refreshIntervalOf(query) || false,
    // Here 0 becomes a minute; left at 0, the rate would be stale at once and fetched again with
    // each mount.
    staleTime: (query) => refreshIntervalOf(query) || FRESH_WITHOUT_EXPIRY_MS,
    refetchIntervalInBackground: true,
    refetchOnMount: true,
  });
