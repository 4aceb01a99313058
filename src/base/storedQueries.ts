import { isRecord } from '@frontend/guards';
import { ephemeralStorage, parseStoredRecord } from '@frontend/storage';
import {
  type DehydratedState,
  dehydrate,
  hydrate,
  type Query,
  type QueryClient,
} from '@tanstack/react-query';
import { release } from './platform';

const STORED_FROM_GC_TIME_MS = 3_600_000;
const WRITE_AFTER_MS = 1000;
const RELEASE_KEY = 'release';
const PREFIX = 'query/';
const NOTHING: Pick<DehydratedState, 'queries'> = { queries: [] };

const keyOf = (queryHash: string) => PREFIX + encodeURIComponent(queryHash);
const listKeys = () => ephemeralStorage.getAllKeys().filter((key) => key.startsWith(PREFIX));

export const isStoredQuery = ({
  gcTime,
  state,
  meta,
}: Pick<Query, 'gcTime' | 'state'> & Partial<Pick<Query, 'meta'>>) =>
  gcTime >= STORED_FROM_GC_TIME_MS && state.status === 'success' && !meta?.staysInMemory;

/** Of an answer only the parsed body is worth keeping; the rest describes a past request. */
const keepBody = (answer: unknown) =>
  isRecord(answer) && 'response' in answer && 'data' in answer ? { data: answer.data } : answer;

const isSoundQuery = (query: unknown) =>
  isRecord(query) &&
  Array.isArray(query.queryKey) &&
  typeof query.queryHash === 'string' &&
  isRecord(query.state) &&
  query.state.status === 'success' &&
  typeof query.state.dataUpdatedAt === 'number' &&
  // Of a date to which the device had been set by mistake: it would pass for fresh until then.
  query.state.dataUpdatedAt <= Date.now() &&
  query.state.data != null;

/**
 * Keeps on the device what is of use for an hour or more, each answer by itself: only what has changed is
 * written. Another release finds nothing, since it may expect other shapes. The function that it gives
 * forgets all of it; what the cache still holds is written anew a moment later.
 */
export function storeQueries(client: QueryClient): () => void {
  const cache = client.getQueryCache();
  if (ephemeralStorage.getString(RELEASE_KEY) !== release) ephemeralStorage.clearAll();
  const queries = listKeys()
    .flatMap((key) => parseStoredRecord(ephemeralStorage.getString(key), NOTHING).queries)
    .filter(isSoundQuery);
  // As those that this run has asked for, they leave the device when nothing has read them for so long.
  hydrate(client, { queries }, { defaultOptions: { queries: { gcTime: STORED_FROM_GC_TIME_MS } } });

  const writtenAt = new Map(queries.map((query) => [query.queryHash, query.state.dataUpdatedAt]));

  function write(query: Query): void {
    writtenAt.set(query.queryHash, query.state.dataUpdatedAt);
    const copy = dehydrate(client, {
      shouldDehydrateQuery: (other) => other === query,
      // A change that waits for the network holds what the customer typed, passwords among it.
      shouldDehydrateMutation: () => false,
      serializeData: keepBody,
    });
    try {
      ephemeralStorage.set(RELEASE_KEY, release);
      ephemeralStorage.set(keyOf(query.queryHash), JSON.stringify(copy));
    } catch {
      // The browser has no room left, and the next start can ask for it.
    }
  }

  function writeChanges(): void {
    isDue = false;
    // A tab of another release has been opened since, or never closed. Answers of both would be mixed.
    if ((ephemeralStorage.getString(RELEASE_KEY) ?? release) !== release) return;
    for (const hash of writtenAt.keys()) {
      if (cache.get(hash)) continue;
      ephemeralStorage.remove(keyOf(hash));
      writtenAt.delete(hash);
    }
    for (const query of cache.findAll({ predicate: isStoredQuery })) {
      if (writtenAt.get(query.queryHash) !== query.state.dataUpdatedAt) write(query);
    }
  }

  let isDue = false;
  function writeSoon(): void {
    if (!isDue) setTimeout(writeChanges, WRITE_AFTER_MS);
    isDue = true;
  }
  cache.subscribe(writeSoon);

  return () => {
    for (const key of listKeys()) ephemeralStorage.remove(key);
    writtenAt.clear();
    writeSoon();
  };
}
