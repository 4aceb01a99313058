/*
 * Reads which Auto Earn sources a customer has and whether each is on, and lets them be changed.
 * Both hooks share one status query; the update goes through `change`, writes its result into the
 * cached status and then has the allocations refetched.
 */
import {
  type AutoEarnSources,
  getAutoAllocateStatus,
  getAutoAllocateStatusCacheKeys,
  invalidateOperations,
  listAllocationsCacheKeys,
  selectResult,
  sendOnce,
  setAutoAllocate,
  showChange,
  useGetAutoAllocateStatus,
} from '@frontend/zweb-internal-handlers';
import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useIsAuthenticated } from '../EarnSDKProvider';
import { RewardTypes } from '../model/records';
import { requestOptions } from '../requestOptions';

const params = { options: requestOptions };

/**
 * `useIsAuthenticated` must stay left of `&&`: after a false `enabled` it would be skipped, and
 * hooks have to run on each render.
 */
const useAutoEarnSources = (enabled: boolean) =>
  useGetAutoAllocateStatus({ params, options: { enabled: useIsAuthenticated() && enabled } });

/** A source that is newer than the app has no switch yet. */
const typesOf = (sources: AutoEarnSources = {}) =>
  Object.values(RewardTypes).filter((type) => sources[type] !== undefined);

/**
 * Gives `sendOnce` the write and a check that reads the status afresh. The check compares just the
 * sources sent, so `{ staking: true }` ignores the others.
 */
const change = (sources: AutoEarnSources) =>
  sendOnce(
    () => setAutoAllocate({ ...params, payload: sources }),
    async () => {
      const now = selectResult(await getAutoAllocateStatus(params));
      return typesOf(sources).every((type) => now[type] === sources[type]);
    },
  );

export function useAutoEarnEligibility({ enabled = true } = {}) {
  const query = useAutoEarnSources(enabled);
  const { data, isLoading } = query;
  const eligibleAutoEarnTypes = typesOf(data);
  return {
    isLoading,
    isKnown: data !== undefined,
    /** For the wait and the failure. */
    query,
    isAutoEarnAvailableToUser: eligibleAutoEarnTypes.length > 0,
    isBaseRewardsAutoEarnAvailable: eligibleAutoEarnTypes.includes('base_rewards'),
    eligibleAutoEarnTypes,
  };
}

export function useAutoEarnMetadata({ enabled = true } = {}) {
  const queryClient = useQueryClient();
  const { data, isLoading } = useAutoEarnSources(enabled);
  const update = useMutation({
    mutationFn: change,
    // Sources that weren't sent keep their cached value.
    onSuccess: (_answer, sources) =>
      showChange(queryClient, getAutoAllocateStatus, (now) => ({ ...now, ...sources })),
    // The change may have been made and only its answer lost.
    onError: () => invalidateOperations(queryClient, [getAutoAllocateStatusCacheKeys()]),
    // Runs after success and failure alike; `void` keeps the mutation from waiting for it.
    onSettled: () => void invalidateOperations(queryClient, [listAllocationsCacheKeys()]),
  });
  const offered = typesOf(data);
  // With staking on and base rewards off, one of two is inactive, so Auto Earn is active but not
  // wholly. Before data arrives both lists are empty and the flags derived from them are false.
  const inactiveAutoEarnTypes = offered.filter((type) => !data?.[type]);
  const areAllAvailableRewardsInactive =
    offered.length > 0 && inactiveAutoEarnTypes.length === offered.length;
  return {
    isLoading,
    isPending: isLoading || update.isPending,
    isAutoEarnActive: inactiveAutoEarnTypes.length < offered.length,
    isStakingAutoEarnActive: data?.staking === true,
    isOptInRewardsAutoEarnActive: data?.opt_in_rewards === true,
    isBaseRewardsAutoEarnActive: data?.base_rewards === true,
    /** What has been earned until now is still paid. */
    isAutoEarnPaused: areAllAvailableRewardsInactive,
    areAllAvailableRewardsActive: offered.length > 0 && inactiveAutoEarnTypes.length === 0,
    areAllAvailableRewardsInactive,
    inactiveAutoEarnTypes,
    updateAutoEarnSourceAsync: update.mutateAsync,
  };
}
