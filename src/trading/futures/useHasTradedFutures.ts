import { useTap } from '@frontend/app-core';
import { useGetFuturesActivityStats } from '@frontend/futures-handlers';
import { futuresStore$, hasFuturesSessionEnded$ } from '../../markets/futures';

/** Whoever has no futures account has not. Without its session, nobody can tell. */
export function useHasTradedFutures(isAsked: boolean) {
  const isSignedIn = useTap(futuresStore$.isSignedIn);
  const { data, isLoading, isError } = useGetFuturesActivityStats({
    options: { enabled: isAsked && isSignedIn },
  });
  const isUnknown = useTap(hasFuturesSessionEnded$);
  return {
    data: isSignedIn ? data && data.tradeCount > 0 : false,
    isLoading,
    isError: isError || isUnknown,
  };
}
