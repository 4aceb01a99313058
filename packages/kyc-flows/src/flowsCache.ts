import { invalidateOperations } from '@frontend/zweb-internal-handlers';
import type { QueryClient } from '@tanstack/react-query';
import { getKycFlows, getKycFlowsCacheKeys } from './operations';

export const invalidateAllKycFlowsCaches = (queryClient: QueryClient): Promise<void> =>
  invalidateOperations(queryClient, [getKycFlowsCacheKeys()]);

interface SilentFetch {
  queryClient: QueryClient;
  queryParams?: { include_completed?: boolean };
}

/** Fetches under a key of its own, so that no screen shows a loading state or a failure for it. */
export async function silentlyFetchKycFlows({
  queryClient,
  queryParams,
}: SilentFetch): Promise<void> {
  const params = { query: queryParams };
  const queryKey = getKycFlowsCacheKeys(params);
  const passingKey = [...queryKey, `dummy-${Math.random()}`];
  await queryClient.prefetchQuery({ queryKey: passingKey, queryFn: () => getKycFlows(params) });
  // After a failure there is nothing under the passing key, and the cached flows stay.
  queryClient.setQueryData(queryKey, queryClient.getQueryData(passingKey));
  queryClient.removeQueries({ queryKey: passingKey });
  void queryClient.invalidateQueries({ queryKey });
}
