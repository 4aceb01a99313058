import { droplet$, useTap } from '@frontend/app-core';
import { type FuturesOpenTrigger, getFuturesOpenOrdersCacheKeys } from '@frontend/futures-handlers';
import { onAccountChange } from '@frontend/monorepo-auth-native-legacy';
import { futuresStore$ } from '../../../markets/futures';
import { futuresApiService } from '../auth/futuresApiService';
import { createAuthenticatedQueryObservableWithData } from './authenticatedQueries';

interface OpenOrdersState {
  /** Take-profits and stop-losses that wait on a position. */
  openTriggers: readonly FuturesOpenTrigger[];
  loading: boolean;
  error: string | null;
}

const NONE: OpenOrdersState = { openTriggers: [], loading: false, error: null };

export const openOrdersStore$ = droplet$<OpenOrdersState>(NONE);
onAccountChange(() => openOrdersStore$.set(NONE));

export const openOrdersQuery$ = createAuthenticatedQueryObservableWithData({
  queryKey: getFuturesOpenOrdersCacheKeys(),
  queryFn: () => futuresApiService.getOpenOrders(),
});

function mirror(): void {
  const result = openOrdersQuery$.peek();
  if (!result) return;
  openOrdersStore$.set((last) => ({
    openTriggers: result.data?.openTriggers ?? last.openTriggers,
    error: result.error ? result.error.message || 'An error occurred' : null,
    // Offline, nothing is loading, and yet nobody knows whether there are any.
    loading: result.isPending,
  }));
}

let isMirroring = false;

/** Keeps the store in step with the query from now on; all callers share that. */
export function fetchOpenOrders(): void {
  if (isMirroring) return;
  isMirroring = true;
  openOrdersQuery$.subscribe(mirror);
  mirror();
}

export function useOpenTriggersForSymbol(symbol: string) {
  const { loading, error, openTriggers: all } = useTap(openOrdersStore$);
  const isSignedIn = useTap(futuresStore$.isSignedIn);
  const openTriggers = all.filter((trigger) => trigger.symbol === symbol);
  return {
    isLoading: loading,
    /** There may be some, but they can't be read. */
    isUnknown: (error !== null || !isSignedIn) && openTriggers.length === 0,
    openTriggers,
  };
}
