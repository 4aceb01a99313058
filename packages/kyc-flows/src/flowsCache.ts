import { getLogger } from '@frontend/logger';
import { invalidateOperations } from '@frontend/zweb-internal-handlers';
import type { QueryClient } from '@tanstack/react-query';
import { createGetKycFlowQueryOptions, getKycFlows, getKycFlowsCacheKeys } from './operations';

const logger = getLogger('kyc-flows-lib');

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

type FlowQueryOptions = Parameters<typeof createGetKycFlowQueryOptions>[0]['options'];

/** Asks the server afresh, and says no when it can't be reached. */
export async function fetchShouldShowSuccessScreen(
  id: string,
  queryClient: QueryClient,
  options?: FlowQueryOptions,
): Promise<boolean> {
  try {
    const { data } = await queryClient.fetchQuery(
      createGetKycFlowQueryOptions({
        params: { path: { id } },
        options: { ...options, staleTime: 0 },
      }),
    );
    if (data.result.status === 'completed') return true;
    logger.error('Success screen requested but flow is not completed');
  } catch (error) {
    logger.error('Flow unexpectedly not found while showing success screen', { error });
  }
  return false;
}
