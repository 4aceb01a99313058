import { queryRequestParam } from '@frontend/app-core';
import {
  createGetReferenceBundlesQueryOptions,
  getReferenceBundleCacheKeys,
  getReferenceBundlesCacheKeys,
  getUserAssetBlacklist,
  getUserAssetBlacklistCacheKeys,
  operationKeyPrefix,
  selectResult,
  sendOnce,
  setUserAssetBlacklist,
} from '@frontend/zweb-internal-handlers';
import { useMutation, useMutationState, useQueryClient } from '@tanstack/react-query';
import { bundlesLogger } from './bundlesLogger';

type Answer = Awaited<ReturnType<typeof getUserAssetBlacklist>>;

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
      const key = getUserAssetBlacklistCacheKeys();
      queryClient.setQueryData<Partial<Answer>>(key, (answer) => ({
        ...answer,
        data: { ...answer?.data, result: { ...answer?.data?.result, assets } } as Answer['data'],
      }));
      for (const changed of [key, getReferenceBundlesCacheKeys(), getReferenceBundleCacheKeys()]) {
        await queryClient
          .invalidateQueries({ queryKey: operationKeyPrefix(changed), refetchType: 'all' })
          .catch(() => undefined);
      }
      await queryClient.fetchQuery(
        createGetReferenceBundlesQueryOptions({ params: { query: queryRequestParam } }),
      );
    },
  });
  /** The newest list on its way, also when another screen has sent it: the next is built from it. */
  return { ...mutation, unsaved };
}
