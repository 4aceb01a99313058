import {
  type AutoEarnSources,
  getAutoAllocateStatusCacheKeys,
  invalidateOperations,
  type RewardType,
  setAutoAllocate,
  useGetAutoAllocateStatus,
  useListStrategies,
} from '@frontend/zweb-internal-handlers';
import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useIsAuthenticated } from './EarnSDKProvider';
import { requestOptions } from './requestOptions';

const params = { options: requestOptions };

const useAutoEarnSources = (enabled: boolean) =>
  useGetAutoAllocateStatus({ params, options: { enabled: useIsAuthenticated() && enabled } });

const typesOf = (sources: AutoEarnSources = {}) => Object.keys(sources) as RewardType[];

/** The strategies that earn on a balance without locking it. */
export function useAutoEarnStrategies({ enabled = true } = {}) {
  const { data, isLoading } = useListStrategies({
    params,
    options: { enabled: useIsAuthenticated() && enabled },
  });
  const strategies = data?.items.filter(({ lock_type }) => lock_type.type === 'flex') ?? [];
  return { strategies, isLoading };
}

/** By asset, the strategy by which its balance can earn by itself. */
export function useAutoEarnAssets({ enabled = true } = {}) {
  const { strategies, isLoading } = useAutoEarnStrategies({ enabled });
  return { assets: new Map(strategies.map((strategy) => [strategy.asset, strategy])), isLoading };
}

export function useAutoEarnEligibility({ enabled = true } = {}) {
  const { data, isLoading } = useAutoEarnSources(enabled);
  const eligibleAutoEarnTypes = typesOf(data);
  return {
    isLoading,
    isAutoEarnAvailableToUser: eligibleAutoEarnTypes.length > 0,
    isBaseRewardsAutoEarnAvailable: eligibleAutoEarnTypes.includes('base_rewards'),
    eligibleAutoEarnTypes,
  };
}

export function useAutoEarnMetadata({ enabled = true } = {}) {
  const queryClient = useQueryClient();
  const { data, isLoading } = useAutoEarnSources(enabled);
  const update = useMutation({
    mutationFn: (payload: AutoEarnSources) => setAutoAllocate({ ...params, payload }),
    // Offline it has to fail, and not be sent once the customer has left the offer.
    networkMode: 'always',
    // After a failure too: the change may have been made and only its answer lost.
    onSettled: () => void invalidateOperations(queryClient, [getAutoAllocateStatusCacheKeys()]),
  });
  return {
    isLoading,
    isPending: isLoading || update.isPending,
    isAutoEarnActive: typesOf(data).some((type) => data?.[type]),
    areAllAvailableRewardsActive: typesOf(data).every((type) => data?.[type]),
    inactiveAutoEarnTypes: typesOf(data).filter((type) => !data?.[type]),
    updateAutoEarnSourceAsync: update.mutateAsync,
  };
}
