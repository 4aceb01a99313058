import { hasMatchingLockType } from '../model/predicates';
import type { EarnLockType } from '../model/records';
import { useListAllocations } from '../queries/useListAllocations';
import { useListStrategies } from '../queries/useListStrategies';
import {
  findAllocation,
  groupByAsset,
  groupByYieldSource,
  groupByYieldSourceAndAsset,
  joinAllocations,
} from './joinAllocations';

interface Args {
  enabled?: boolean;
  accountId?: string;
}

export function useEarnAllocation({ enabled, accountId }: Args = {}) {
  const { data, isLoading, isError, refetch, isEnabled } = useListAllocations(
    accountId === undefined ? {} : { query: { account_id: accountId } },
    { enabled },
  );
  return {
    getAllocationByStrategy: (strategyId: string) => findAllocation(data?.items, strategyId),
    isLoading,
    isError,
    refetch,
    isEnabled,
  };
}

export function useAllEarnStrategiesWithAllocation({
  enabled = true,
  onlyAllocated = false,
  accountId,
}: Args & { onlyAllocated?: boolean } = {}) {
  const allocations = useListAllocations(
    accountId === undefined ? {} : { query: { account_id: accountId } },
    { enabled },
  );
  const strategies = useListStrategies({ accountId }, { enabled });
  const joined = joinAllocations(strategies.data?.items, allocations.data?.items);
  return {
    strategies: onlyAllocated ? joined.filter(({ allocation }) => allocation) : joined,
    // What the cache holds can be told before it is known whose account it is.
    isLoading:
      strategies.isLoading ||
      allocations.isLoading ||
      (enabled && !allocations.isEnabled && !allocations.data && !allocations.isError),
    isError: strategies.isError || allocations.isError,
    isPaused: strategies.isPaused || allocations.isPaused,
    /** Without it, an empty list means nothing. */
    isKnown: strategies.data !== undefined && allocations.data !== undefined,
    /** More is allocated than could be read. */
    isIncomplete: allocations.data?.isIncomplete === true,
    /** What can be told of the customer's money while the strategies can't be loaded. */
    allocationsAlone: strategies.data ? undefined : allocations.data?.items,
    areStrategiesKnown: strategies.data !== undefined,
    refetch: () => {
      void allocations.refetch();
      void strategies.refetch();
    },
  };
}

interface OpenArgs {
  enabled?: boolean;
  /** Those that let out what they hold, in place of those that take more. */
  showDellocateStrategies?: boolean;
}

/** Without those that earn by themselves. */
export function useEarnStrategiesWithAllocation({
  enabled,
  showDellocateStrategies = false,
}: OpenArgs = {}) {
  const { strategies, ...query } = useAllEarnStrategiesWithAllocation({ enabled });
  const open = strategies.filter(
    ({ lock_type: { type }, can_allocate, can_deallocate }) =>
      type !== 'flex' &&
      type !== 'timed' &&
      (can_allocate || (showDellocateStrategies && can_deallocate)),
  );
  return { strategies: open, ...query };
}

interface GroupArgs extends OpenArgs {
  lockTypes?: readonly EarnLockType[];
}

export function useAllocationsGroupedByStrategy({ lockTypes, ...args }: GroupArgs = {}) {
  const { strategies, ...query } = useEarnStrategiesWithAllocation(args);
  return { data: groupByYieldSource(strategies, lockTypes), ...query };
}

export function useAssetsAllocationsGroupedByStrategy(args: GroupArgs = {}) {
  const { data, ...query } = useAllocationsGroupedByStrategy(args);
  return { data: groupByYieldSourceAndAsset(data), ...query };
}

export function useAllocationsGroupedByAsset({
  lockTypes,
  enabled = true,
}: Omit<GroupArgs, 'showDellocateStrategies'> = {}) {
  const { strategies, ...query } = useEarnStrategiesWithAllocation({
    enabled,
    showDellocateStrategies: true,
  });
  const matching = strategies.filter((strategy) => hasMatchingLockType(strategy, lockTypes));
  return { data: Object.fromEntries(groupByAsset(matching)), ...query };
}
