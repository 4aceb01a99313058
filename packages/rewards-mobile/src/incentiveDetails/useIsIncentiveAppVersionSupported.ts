import { isConsumer, isPro } from '@frontend/design-system-core';
import { type IncentivePlan, useAppVersionCmsFilter } from '@frontend/rewards-core';

/** A version that can't be read never keeps a customer from a plan. */
export function useIsIncentiveAppVersionSupported(plan: IncentivePlan | undefined) {
  const passesVersion = useAppVersionCmsFilter();
  const { consumer, pro } = plan?.min_supported_app_version ?? {};
  const required = (isConsumer && consumer) || (isPro && pro) || undefined;
  return { isSupported: passesVersion(required) };
}
