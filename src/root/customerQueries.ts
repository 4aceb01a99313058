import { operationTable } from '@frontend/zweb-internal-handlers';
import { notifyManager, type Query, type QueryKey } from '@tanstack/react-query';
import { forgetStoredQueries, queryClient } from '../queryClient';

/** The markets, the country of the device and the status page are the same for everybody. */
const PUBLIC_PREFIXES: readonly QueryKey[] = [
  ['GET', 'markets'],
  ['GET', 'meta'],
  ['GET', 'STATUS.VORLAN'],
];

export const prefixMatchesQueryKey = (prefix: QueryKey, queryKey: QueryKey): boolean =>
  prefix.every((element, index) => element === queryKey[index]);

/** Operations that answer for one customer although they stand below a public prefix. */
const getCustomerPrefixes = (): QueryKey[] =>
  [...operationTable.values()].flatMap(({ row: { method, route, security } }) => {
    const prefix = [method, ...route.split('/').filter(Boolean)];
    const isPublic = (publicPrefix: QueryKey) => prefixMatchesQueryKey(publicPrefix, prefix);
    return security !== false && PUBLIC_PREFIXES.some(isPublic) ? [prefix] : [];
  });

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
  const customerPrefixes = getCustomerPrefixes();
  const isCustomerQuery = ({ queryKey }: Query): boolean => {
    const isBelow = (prefix: QueryKey) => prefixMatchesQueryKey(prefix, queryKey);
    return customerPrefixes.some(isBelow) || !PUBLIC_PREFIXES.some(isBelow);
  };
  forgetMutations();
  notifyManager.batch(() => {
    queryClient.getQueryCache().findAll({ predicate: isCustomerQuery }).forEach(forgetQuery);
  });
  forgetStoredQueries();
}
