import { useExperiment } from '@frontend/monorepo-feature-flags-legacy';
import { type ReferralContent, useReferralsSpecialPlanCMS } from './useReferralsCMS';

/** Names a plan that an experiment chose, with what editors wrote for it. */
export interface PlanSelector {
  name: string;
  override: ReferralContent | undefined;
}

const NOT_CHOOSING = ['', 'NOT_IN_EXPERIMENT'];

/** The two experiments write their control arm in different letters. */
function useBucket(variant: string, control: string) {
  const isControl = [...NOT_CHOOSING, control].includes(variant);
  const { data, isLoading, failureCount } = useReferralsSpecialPlanCMS({
    planName: isControl ? undefined : variant,
  });
  const selector: PlanSelector | undefined = isControl
    ? undefined
    : { name: variant, override: data };
  // The plan is known by its name alone, and what was written about it may still come.
  return { isControl, isLoading: isLoading && failureCount === 0, selector };
}

export function usePlanBuckets() {
  const usual = useBucket(useExperiment('referralPlansBucketExperiment'), 'control');
  const special = useBucket(useExperiment('specialEventReferralPlanBucketExperiment'), 'CONTROL');
  return {
    /** No experiment has a say, so there is nothing to wait for. */
    areControl: usual.isControl && special.isControl,
    isLoading: usual.isLoading || special.isLoading,
    defaultPlanSelector: usual.selector,
    specialEventPlanSelector: special.selector,
  };
}

export function useReferralPlansBucketName(): {
  isLoading: boolean;
  defaultPlanSelector?: PlanSelector;
  specialEventPlanSelector?: PlanSelector;
} {
  const { areControl, isLoading, ...selectors } = usePlanBuckets();
  return areControl || isLoading ? { isLoading: true } : { isLoading: false, ...selectors };
}
