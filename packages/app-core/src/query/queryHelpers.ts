import { isZwebRequestError } from '@frontend/zweb-request';
import type { QueryClient, QueryKey } from '@tanstack/react-query';

/** Asks the backend for the current asset names. */
export const queryRequestParam = { preferred_asset_name: 'new' } as const;

/** For the list of assets, which is megabytes long: whoever reads it asks for the same, so that it comes once. */
export const assetListParam = { ...queryRequestParam, include_tokenized_assets: true } as const;

const MAX_RETRIES = 3;

/**
 * Retries a query up to three times, but never after an answer whose status lies between 400
 * and `maxStatus`: asking again would not change it.
 */
export const makeQueryRetry =
  (maxStatus: number) =>
  (failureCount: number, error: unknown): boolean => {
    const status = isZwebRequestError(error) ? error.response?.status : undefined;
    if (status !== undefined && status >= 400 && status <= maxStatus) return false;
    return failureCount < MAX_RETRIES;
  };

/** For queries that should also be tried again after a server error. */
export const queryRetry = makeQueryRetry(499);

interface Invalidation {
  queryClient: Pick<QueryClient, 'invalidateQueries'>;
  invalidates: readonly QueryKey[];
}

export function invalidateQueries({ queryClient, invalidates }: Invalidation): void {
  for (const queryKey of invalidates) void queryClient.invalidateQueries({ queryKey });
}
