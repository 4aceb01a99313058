import { useTap } from '@frontend/app-core';
import { useGetFuturesActivityStats } from '@frontend/futures-handlers';
import { futuresStore$ } from '../../markets/futures';

/** Whoever has no futures account has not. */
export function useHasTradedFutures(isAsked: boolean) {
  const isSignedIn = useTap(futuresStore$.isSignedIn);
  const { data, isLoading, isError } = useGetFuturesActivityStats({
    options: { enabled: isAsked && isSignedIn },
  });
  return { data: isSignedIn ? data && data.tradeCount > 0 : false, isLoading, isError };
}
