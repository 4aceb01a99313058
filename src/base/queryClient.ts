import { makeQueryRetry } from '@frontend/app-core';
import { getZwebErrorListener } from '@frontend/monitoring';
import { isZwebRequestError, type ZwebRequestError } from '@frontend/zweb-request';
import { focusManager, MutationCache, onlineManager, QueryCache } from '@tanstack/react-query';
import { Subject } from 'rxjs';
import { appState$, checkNetwork, isOnline, networkState$ } from './platform';
import { RereadingQueryClient } from './RereadingQueryClient';
import { recoverFailedQueries } from './recoverFailedQueries';
import { rereadAfterTrades } from './rereadAfterTrades';
import { storeQueries } from './storedQueries';

const STALE_TIME_MS = 5000;

/** An answer with a status from 400 to 599 is final; anything else is tried up to four times. */
export const queryRetry = makeQueryRetry(599);

/** Queries and mutations whose request failed for good. */
export const failedRequests$ = new Subject<ZwebRequestError>();

const reportFailure = getZwebErrorListener(['Invalid session']);

function onError(error: unknown): void {
  if (!isZwebRequestError(error)) return;
  if (!error.response) checkNetwork();
  reportFailure({ error });
  failedRequests$.next(error);
}

export const queryClient = new RereadingQueryClient({
  queryCache: new QueryCache({ onError }),
  mutationCache: new MutationCache({ onError }),
  defaultOptions: {
    queries: { staleTime: STALE_TIME_MS, refetchOnWindowFocus: false, retry: queryRetry },
    // Offline a change fails at once: it must not go out long after the customer has left its screen.
    mutations: { networkMode: 'always' },
  },
});

recoverFailedQueries(queryClient);
rereadAfterTrades(queryClient);

/** At a sign-out. */
export const forgetStoredQueries = storeQueries(queryClient);

networkState$.subscribe((state) => onlineManager.setOnline(isOnline(state)));

// The library itself knows only a browser's page. A dialog of the system leaves the app in view.
focusManager.setEventListener((setFocused) => {
  const subscription = appState$.subscribe((state) => setFocused(state !== 'background'));
  return () => subscription.unsubscribe();
});
