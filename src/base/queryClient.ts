import { makeQueryRetry } from '@frontend/app-core';
import { isRecord } from '@frontend/guards';
import { getZwebErrorListener } from '@frontend/monitoring';
import { ephemeralStorage, parseStoredRecord, toSyncStorage } from '@frontend/storage';
import { getPtlAssetsCacheKeys } from '@frontend/zweb-internal-handlers';
import { isZwebRequestError, type ZwebRequestError } from '@frontend/zweb-request';
import { createSyncStoragePersister } from '@tanstack/query-sync-storage-persister';
import {
  focusManager,
  MutationCache,
  onlineManager,
  type Query,
  QueryCache,
} from '@tanstack/react-query';
import { type PersistedClient, persistQueryClient } from '@tanstack/react-query-persist-client';
import { Subject } from 'rxjs';
import { appState$, checkNetwork, isOnline, networkState$ } from './platform';
import { RereadingQueryClient } from './RereadingQueryClient';
import { recoverFailedQueries } from './recoverFailedQueries';
import { rereadAfterTrades } from './rereadAfterTrades';

const STALE_TIME_MS = 5000;
const ASSET_LIST_STALE_TIME_MS = 300_000;
const PERSISTED_FROM_GC_TIME_MS = 3_600_000;

/** An answer with a status from 400 to 599 is final; anything else is tried up to four times. */
export const queryRetry = makeQueryRetry(599);

export const shouldPersistQuery = ({
  gcTime,
  state,
  meta,
}: Pick<Query, 'gcTime' | 'state'> & Partial<Pick<Query, 'meta'>>) =>
  gcTime >= PERSISTED_FROM_GC_TIME_MS && state.status === 'success' && !meta?.staysInMemory;

/** Of an answer only the parsed body is worth keeping; the rest describes a past request. */
const keepBody = (answer: unknown) =>
  typeof answer === 'object' && answer !== null && 'response' in answer && 'data' in answer
    ? { data: answer.data }
    : answer;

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

const NOTHING_STORED: PersistedClient = {
  timestamp: 0,
  buster: '',
  clientState: { queries: [], mutations: [] },
};

const isSoundQuery = (query: unknown) =>
  isRecord(query) &&
  Array.isArray(query.queryKey) &&
  typeof query.queryHash === 'string' &&
  isRecord(query.state) &&
  query.state.status === 'success' &&
  typeof query.state.dataUpdatedAt === 'number' &&
  query.state.data != null;

/** A copy that cannot be read would otherwise keep the cache from being stored in this run. */
function readStoredCopy(text: string): PersistedClient {
  const { clientState, ...copy } = parseStoredRecord(text, NOTHING_STORED);
  const queries = Array.isArray(clientState.queries) ? clientState.queries : [];
  return { ...copy, clientState: { queries: queries.filter(isSoundQuery), mutations: [] } };
}

const persister = createSyncStoragePersister({
  storage: toSyncStorage(ephemeralStorage),
  deserialize: readStoredCopy,
});

persistQueryClient({
  queryClient,
  persister,
  maxAge: Number.POSITIVE_INFINITY,
  dehydrateOptions: {
    shouldDehydrateQuery: shouldPersistQuery,
    // A change that waits for the network holds what the customer typed, passwords among it.
    shouldDehydrateMutation: () => false,
    serializeData: keepBody,
  },
});

/** The copy on the device is written anew a moment later, from what the cache still holds. */
export const forgetStoredQueries = () => void persister.removeClient();

queryClient.setQueryDefaults(getPtlAssetsCacheKeys(), { staleTime: ASSET_LIST_STALE_TIME_MS });
networkState$.subscribe((state) => onlineManager.setOnline(isOnline(state)));

// The library itself knows only a browser's page. A dialog of the system leaves the app in view.
focusManager.setEventListener((setFocused) => {
  const subscription = appState$.subscribe((state) => setFocused(state !== 'background'));
  return () => subscription.unsubscribe();
});
