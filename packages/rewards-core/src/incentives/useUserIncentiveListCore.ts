import { useIsDarkTheme } from '@frontend/design-system-core';
import { keepFailure } from '@frontend/hooks';
import type { IncentivePlan as BackendPlan } from '@frontend/zweb-internal-handlers';
import { type IncentiveContent, useCmsIncentivesDatasetV2 } from '../cms/incentives';
import { useListIncentivePlans } from '../operations';
import { requestOptions } from '../operations/requestOptions';

export type IncentivePlan = BackendPlan & { cmsData?: IncentiveContent };

export type IncentiveListQuery = {
  enrolled?: boolean;
  plan_types?: string[];
  preferred_asset_name?: string;
};

const NO_PLANS: readonly IncentivePlan[] = [];

/** The customer's promotions in the backend's order, each with what editors wrote for it. */
export function useUserIncentiveListCore({
  enabled = true,
  query,
}: {
  enabled?: boolean;
  query?: IncentiveListQuery;
} = {}) {
  const list = useListIncentivePlans({
    params: { query, options: requestOptions },
    options: { enabled },
  });
  const { cmsDataset, mergedData } = useCmsIncentivesDatasetV2(
    { data: list.data, enabled },
    useIsDarkTheme(),
  );
  const isContentMissing = enabled && keepFailure(cmsDataset).isError;
  const data: readonly IncentivePlan[] = mergedData ?? NO_PLANS;
  return {
    isEnabled: enabled,
    isAvailable: enabled && data.length > 0,
    isLoading: list.isLoading,
    /** Asks again after a failure, which the cache forgets meanwhile. */
    isTriedAgain: list.isLoading && (list.failureCount > 0 || list.errorUpdateCount > 0),
    isRefreshing: list.isRefetching,
    /** Does nothing while the list is switched off, which the query's own would not mind. */
    refetch: async (): Promise<void> => {
      if (enabled) await Promise.all([list.refetch(), isContentMissing && cmsDataset.refetch()]);
    },
    /** What editors wrote can't be loaded, without which most plans have no card. */
    isContentMissing,
    error: list.error,
    data,
  };
}

export type UserIncentiveListResult = ReturnType<typeof useUserIncentiveListCore>;
