import { useTap } from '@frontend/app-core';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { isConsumerFuturesUser$, useIsFuturesReady } from './auth/futuresStore';

export function useIsFuturesEnabled(): boolean {
  const isOffered = useBooleanFlag('futuresTradingEnabled');
  const isOfferedByValmere = useBooleanFlag('valmereFuturesTradingEnabled');
  return useIsFuturesReady() && (isOffered || isOfferedByValmere);
}

export function useIsFuturesUser(): boolean {
  const isEnabled = useIsFuturesEnabled();
  return useTap(isConsumerFuturesUser$) && isEnabled;
}
