import type { DirectFundingSessionRequest } from '@frontend/zweb-internal-handlers';
import { queryOptions } from '@tanstack/react-query';
import { METHOD_NAMES } from '../../../core/constants';
import { directFundingStartSession, directFundingStartSessionCacheKeys } from '../../../operations';
import { requestOptions } from '../../../requestOptions';

const FRESH_WITHOUT_EXPIRY_MS = 60_000;

export interface MoneyGramFxRateParams {
  asset: string;
  method: string;
  countryCode: string;
}

export type FxRateParams = DirectFundingSessionRequest | MoneyGramFxRateParams;

type SessionAnswer = Awaited<ReturnType<typeof directFundingStartSession>>;

export const isMoneyGramFxRateParams = (params: FxRateParams): params is MoneyGramFxRateParams =>
  params.method === METHOD_NAMES.MONEYGRAM &&
  'countryCode' in params &&
  Boolean(params.countryCode);

const selectRate = (answer: SessionAnswer | undefined) => answer?.data.result.payload?.fx_rate;

/** A quarter of the time that the rate has left; 0 for one that doesn't expire, or has. */
function refreshIntervalOf({ state }: { state: { data?: SessionAnswer } }): number {
  const expiresAt = selectRate(state.data)?.fx_rate_expires_at;
  return expiresAt ? Math.max(0, (Date.parse(expiresAt) - Date.now()) / 4) : 0;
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
