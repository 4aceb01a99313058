import { queryRequestParam } from '@frontend/app-core';
import {
  createGetReferenceBundlesQueryOptions,
  getReferenceBundlesCacheKeys,
  type getUserAssetBlacklist,
  getUserAssetBlacklistCacheKeys,
  invalidateOperations,
  setUserAssetBlacklist,
} from '@frontend/zweb-internal-handlers';
import { useMutation, useQueryClient } from '@tanstack/react-query';

type Answer = Awaited<ReturnType<typeof getUserAssetBlacklist>>;

/** Replaces the whole list of what the customer's bundles must leave out. */
export function useSetUserAssetBlacklist() {
  const queryClient = useQueryClient();
  return useMutation({
    // One after the other, or an earlier list could overwrite a later one.
    scope: { id: 'assetBlacklist' },
    mutationFn: (assets: string[]) => setUserAssetBlacklist({ payload: { assets } }),
    onSuccess: (_answer, assets) => {
      queryClient.setQueryData<Answer>(
        getUserAssetBlacklistCacheKeys(),
        (answer) => answer && { ...answer, data: { ...answer.data, result: { assets } } },
      );
      void invalidateOperations(queryClient, [
        getUserAssetBlacklistCacheKeys(),
        getReferenceBundlesCacheKeys(),
      ]);
      void queryClient.prefetchQuery(
        createGetReferenceBundlesQueryOptions({ params: { query: queryRequestParam } }),
      );
    },
  });
}
