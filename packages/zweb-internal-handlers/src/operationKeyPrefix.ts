import type { QueryClient, QueryKey } from '@tanstack/react-query';

/**
 * What all cached calls of an operation, or of one resource of it, have in common: the key
 * without its query and payload, in whichever build it was made.
 */
export const operationKeyPrefix = (key: QueryKey): QueryKey =>
  key.filter((element) => element && typeof element !== 'object');

/** Marks every cached call of these operations as stale; settles once those in use are read anew. */
export async function invalidateOperations(
  queryClient: Pick<QueryClient, 'invalidateQueries'>,
  keys: readonly QueryKey[],
): Promise<void> {
  await Promise.allSettled(
    keys.map((key) => queryClient.invalidateQueries({ queryKey: operationKeyPrefix(key) })),
  );
}
