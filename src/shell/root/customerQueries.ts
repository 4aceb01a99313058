import { operationTable } from '@frontend/zweb-internal-handlers';
import { notifyManager, type Query, type QueryKey } from '@tanstack/react-query';
import { forgetStoredQueries, queryClient } from '../../base/queryClient';

/** The markets, the status page, and what is known of the device are the same for everybody. */
const PUBLIC_PREFIXES: readonly QueryKey[] = [
  ['GET', 'markets'],
  ['GET', 'meta'],
  ['GET', 'STATUS.VORLAN'],
  ['age-check-mobile'],
];

export const prefixMatchesQueryKey = (prefix: QueryKey, queryKey: QueryKey): boolean =>
  prefix.every((element, index) => element === queryKey[index]);

const isBelowPublicPrefix = (queryKey: QueryKey): boolean =>
  PUBLIC_PREFIXES.some((prefix) => prefixMatchesQueryKey(prefix, queryKey));

/** The operations below a public prefix, of which some answer for one customer all the same. */
const getOperationsBelowPublicPrefixes = () =>
  [...operationTable.values()]
    .map(({ row: { method, route, security } }) => ({
      prefix: [method, ...route.split('/').filter(Boolean)],
      isPublic: security === false,
    }))
    .filter(({ prefix }) => isBelowPublicPrefix(prefix));

/** What a change would write into the cache on its late answer belongs to the former customer. */
function forgetMutations(): void {
  const mutationCache = queryClient.getMutationCache();
  for (const mutation of mutationCache.getAll()) {
    const { onSuccess, onError, onSettled, ...silent } = mutation.options;
    mutation.setOptions(silent);
  }
  mutationCache.clear();
}

function forgetQuery(query: Query): void {
  query.reset();
  queryClient.getQueryCache().remove(query);
  // A screen moves to a new query as it renders; an observer outside screens would wait for ever.
  notifyManager.schedule(() => {
    for (const observer of [...query.observers]) observer.setOptions(observer.options);
  });
}

/**
 * Ends and forgets whatever was asked for the customer. All of it happens at once, since the next
 * customer's first queries may start in the same moment, and what still shows an answer loses it.
 */
export function forgetCustomerQueries(): void {
  const operations = getOperationsBelowPublicPrefixes();
  const isCustomerQuery = ({ queryKey, options }: Query): boolean => {
    const above = operations.filter(({ prefix }) => prefixMatchesQueryKey(prefix, queryKey));
    // Restored from the device, and its row has not been loaded in this run: it may be anybody's.
    const isUnknown = above.length === 0 && !options.queryFn;
    return isUnknown || !isBelowPublicPrefix(queryKey) || above.some(({ isPublic }) => !isPublic);
  };
  forgetMutations();
  notifyManager.batch(() => {
    queryClient.getQueryCache().findAll({ predicate: isCustomerQuery }).forEach(forgetQuery);
  });
  forgetStoredQueries();
}
