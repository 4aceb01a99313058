/*
 * Combines two feature flags with the readiness of the futures store. Enabled and starting ask for
 * the same flags but opposite readiness, so both are false where futures are not offered.
 */
import { useTap } from '@frontend/app-core';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { isConsumerFuturesUser$, useIsFuturesReady } from './futuresStore';

function useIsFuturesOffered(): boolean {
  const isOffered = useBooleanFlag('futuresTradingEnabled');
  // Read before the two are joined: inside the "or" this hook would be skipped whenever the first
  // flag is on, and React needs the same hooks on every render.
  const isOfferedByValmere = useBooleanFlag('valmereFuturesTradingEnabled');
  return isOffered || isOfferedByValmere;
}

export function useIsFuturesEnabled(): boolean {
  const isOffered = useIsFuturesOffered();
  return useIsFuturesReady() && isOffered;
}

/** What futures mean to the customer isn't known yet, and will be soon. */
export function useIsFuturesStarting(): boolean {
  const isOffered = useIsFuturesOffered();
  return !useIsFuturesReady() && isOffered;
}

export function useIsFuturesUser(): boolean {
  const isEnabled = useIsFuturesEnabled();
  return useTap(isConsumerFuturesUser$) && isEnabled;
}
