import { useIsDarkTheme } from '@frontend/design-system-core';
import type { IncentivePlan as BackendPlan } from '@frontend/zweb-internal-handlers';
import { type IncentiveContent, useCmsIncentivesDatasetV2 } from '../cms';
import { type listIncentivePlans, useListIncentivePlans } from '../operations';

export type IncentivePlan = BackendPlan & { cmsData?: IncentiveContent };

export type IncentiveListQuery = {
  enrolled?: boolean;
  plan_types?: string[];
  preferred_asset_name?: string;
};

const NO_PLANS: readonly IncentivePlan[] = [];
const requestOptions = { headers: { 'x-initiated-through': '@frontend/rewards-core' } };

/** The list is read at the root of the app, where a plan that cannot be read would end it. */
function selectPlans({ data }: Awaited<ReturnType<typeof listIncentivePlans>>): BackendPlan[] {
  const plans = data?.result;
  return Array.isArray(plans) ? plans.filter((plan) => typeof plan?.name === 'string') : [];
}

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
    options: { enabled, select: selectPlans },
  });
  const { mergedData } = useCmsIncentivesDatasetV2({ data: list.data, enabled }, useIsDarkTheme());
  const data: readonly IncentivePlan[] = mergedData ?? NO_PLANS;
  return {
    isEnabled: enabled,
    isAvailable: enabled && data.length > 0,
    isLoading: list.isLoading,
    isRefreshing: list.isRefetching,
    refetch: list.refetch,
    error: list.error,
    data,
  };
}
