import { isLoadedIntoStore } from '@frontend/zweb-internal-handlers';
import type { Query, QueryClient } from '@tanstack/react-query';
import { hasChangedElsewhereSince } from './platform';
import { RereadingQueryClient } from './RereadingQueryClient';

/** Whoever looks at another screen or app for a moment finds what they left, and nothing is asked for. */
const SCREEN_KEEPS_MS = 30_000;
/** What belongs to no screen is much, and decides little: whether a tab or a notice is there. */
const APP_KEEPS_MS = 300_000;

/** Stands among the options of whatever is read through a screen's client. */
interface OfScreen {
  screen?: string;
}

type Option<Value> = Value | ((query: Query) => Value);

const resolve = <Value>(option: Option<Value>, query: Query): Value =>
  typeof option === 'function' ? (option as (query: Query) => Value)(query) : option;

/**
 * A client of the same caches, by whose default options each query tells to which screen it belongs. Without
 * that, each change of tabs would ask for all that other tabs have in use. What is worked out from an answer
 * for all screens must be kept by that answer, and not by its client.
 */
export function createScreenClient(client: QueryClient, screen: string): QueryClient {
  const defaults = client.getDefaultOptions();
  const queries: typeof defaults.queries & OfScreen = { ...defaults.queries, screen };
  return new RereadingQueryClient({
    queryCache: client.getQueryCache(),
    mutationCache: client.getMutationCache(),
    defaultOptions: { ...defaults, queries },
  });
}

/**
 * Reads anew what a screen has in use that is shown again, and what the whole app has. A query says by
 * its `staleTime` for how long it stands: what a customer is deciding on, such as a quote, is "static".
 * One that isn't repeated when the network is back isn't here either, unless its `meta` says so.
 */
export function rereadWhatIsStale(client: QueryClient, screen: string): void {
  const now = Date.now();
  const isStale = (query: Query): boolean => {
    const { dataUpdatedAt, errorUpdatedAt } = query.state;
    const readAt = Math.max(dataUpdatedAt, errorUpdatedAt);
    const age = now - readAt;
    const isOutdated = age >= SCREEN_KEEPS_MS || hasChangedElsewhereSince(readAt);
    return query.observers.some(({ options }) => {
      const reader = (options as OfScreen).screen;
      const isInUse = reader === screen ? isOutdated : !reader && age >= APP_KEEPS_MS;
      return (
        isInUse &&
        resolve(options.enabled, query) !== false &&
        (options.refetchOnReconnect !== false || options.meta?.isRereadWhenShown === true) &&
        query.isStaleByTime(resolve(options.staleTime, query))
      );
    });
  };
  const predicate = (query: Query) => !isLoadedIntoStore(query) && isStale(query);
  void client.refetchQueries({ type: 'active', predicate }, { cancelRefetch: false });
}
