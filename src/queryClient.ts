/*
 * Creates the shared query client and sets its retry rule, stale times and persistence. Network
 * knowledge flows both ways: a request that fails without a response asks for a network check, and
 * each network state tells the query library whether it is online.
 */
import { makeQueryRetry } from '@frontend/app-core';
import { ephemeralStorage, toSyncStorage } from '@frontend/storage';
import { getPtlAssetsCacheKeys } from '@frontend/zweb-internal-handlers';
import { isZwebRequestError } from '@frontend/zweb-request';
import { createSyncStoragePersister } from '@tanstack/query-sync-storage-persister';
import { onlineManager, type Query, QueryCache, QueryClient } from '@tanstack/react-query';
import { persistQueryClient } from '@tanstack/react-query-persist-client';
import { checkNetwork, isOnline, networkState$ } from './platform/network';

const STALE_TIME_MS = 5000;
const ASSET_LIST_STALE_TIME_MS = 300_000;
const PERSISTED_FROM_GC_TIME_MS = 3_600_000;

/** An answer with a status from 400 to 599 is final; anything else is tried up to four times. */
export const queryRetry = makeQueryRetry(599);

/**
 * Both conditions must hold: a successful query with a gcTime of 3,600,000 ms is stored, one with
 * 3,599,999 ms is not.
 */
export const shouldPersistQuery = ({ gcTime, state }: Pick<Query, 'gcTime' | 'state'>) =>
  gcTime >= PERSISTED_FROM_GC_TIME_MS && state.status === 'success';

/** Of an answer only the parsed body is worth keeping; the rest describes a past request. */
const keepBody = (answer: unknown) =>
  typeof answer === 'object' && answer !== null && 'response' in answer && 'data' in answer
    ? { data: answer.data }
    : answer;

export const queryClient = new QueryClient({
  queryCache: new QueryCache({
    onError: (error) => {
      // An error that carries a response shows that the server was reached, so only one without it
      // prompts a check.
      if (isZwebRequestError(error) && !error.response) checkNetwork();
    },
  }),
  defaultOptions: {
    queries: { staleTime: STALE_TIME_MS, refetchOnWindowFocus: false, retry: queryRetry },
  },
});

persistQueryClient({
  queryClient,
  persister: createSyncStoragePersister({ storage: toSyncStorage(ephemeralStorage) }),
  maxAge: Number.POSITIVE_INFINITY,
  dehydrateOptions: { shouldDehydrateQuery: shouldPersistQuery, serializeData: keepBody },
});

// Overrides the default of 5 seconds, so asset lists count as fresh for five minutes.
queryClient.setQueryDefaults(getPtlAssetsCacheKeys(), { staleTime: ASSET_LIST_STALE_TIME_MS });
networkState$.subscribe((state) => onlineManager.setOnline(isOnline(state)));
