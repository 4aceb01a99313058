import { queryRequestParam } from '@frontend/app-core';
import {
  createGetReferenceBundlesQueryOptions,
  getReferenceBundleCacheKeys,
  getReferenceBundlesCacheKeys,
  getUserAssetBlacklist,
  invalidateOperations,
  selectResult,
  sendOnce,
  setUserAssetBlacklist,
  showChange,
} from '@frontend/zweb-internal-handlers';
import { useMutation, useMutationState, useQueryClient } from '@tanstack/react-query';
import { bundlesLogger } from './bundlesLogger';

const mutationKey = ['assetBlacklist'];

const save = (assets: string[]) =>
  sendOnce(
    () => setUserAssetBlacklist({ payload: { assets } }),
    async () => {
      const saved = selectResult(await getUserAssetBlacklist()).assets;
      return saved.length === assets.length && assets.every((asset) => saved.includes(asset));
    },
  );

/** Replaces the whole list of what the customer's bundles must leave out. */
export function useSetUserAssetBlacklist() {
  const queryClient = useQueryClient();
  const [unsaved] = useMutationState({
    filters: { mutationKey, status: 'pending' },
    select: ({ state }) => state.variables as string[],
  }).slice(-1);
  const mutation = useMutation({
    mutationKey,
    // One after the other, or an earlier list could overwrite a later one.
    scope: { id: 'assetBlacklist' },
    mutationFn: save,
    onError: (error) => bundlesLogger.warn('The assets to leave out were not saved', { error }),
    // What a bundle consists of must be known before the change is told as done.
    async onSuccess(_answer, assets) {
      void showChange(queryClient, getUserAssetBlacklist, (saved) => ({ ...saved, assets }));
      await invalidateOperations(
        queryClient,
        [getReferenceBundlesCacheKeys(), getReferenceBundleCacheKeys()],
        { refetchType: 'all' },
      );
      await queryClient.prefetchQuery(
        createGetReferenceBundlesQueryOptions({ params: { query: queryRequestParam } }),
      );
    },
  });
  /** The newest list on its way, also when another screen has sent it: the next is built from it. */
  return { ...mutation, unsaved };
}
