import type { KycFlow } from '@frontend/zweb-internal-handlers';
import { hiddenRemediationFlowsFilter } from '../flowPredicates';
import { type FlowOpeningOptions, useOnboardingConfig } from '../OnboardingUIProvider';
import { type UseKycFlows, useKycFlows as useOwnKycFlows } from '../useKycFlows';
import { getFirstRequiredFlowByFeature, ONBOARDING_GUIDE } from './onboardingGuide';

interface OnboardingOptions {
  feature?: string;
  flowFilter?: (flow: KycFlow) => boolean;
  enabled?: boolean;
}

/** `isComplete` also holds while the flows load, so ask `isLoading` first. */
export function useFeatureOnboarding({
  feature = ONBOARDING_GUIDE,
  useKycFlows = useOwnKycFlows,
  flowFilter,
  enabled = true,
}: OnboardingOptions & { useKycFlows?: UseKycFlows } = {}) {
  'use no memo'; // The compiler can't know that the hook handed in never changes.
  const scope = flowFilter ? { includeAllFlows: false, flowFilter } : { includeAllFlows: true };
  const { kycFlows, isLoading, error, refresh } = useKycFlows(
    feature === ONBOARDING_GUIDE ? { enabled } : { enabled, ...scope },
  );
  const nextRequiredFlow = getFirstRequiredFlowByFeature(kycFlows, feature);
  const hasError = Boolean(error);
  // Flows that could not be loaded are not flows that are done.
  const isUnknown = hasError && !kycFlows?.length;
  return {
    isLoading,
    hasError,
    nextRequiredFlow,
    isComplete: feature === '' || (!nextRequiredFlow && !isUnknown),
    isPending: nextRequiredFlow?.status === 'pending',
    isProcessing: nextRequiredFlow?.status === 'processing',
    refresh,
  };
}

export function useOnboarding({ feature, flowFilter, enabled = true }: OnboardingOptions = {}) {
  'use no memo';
  const onboarding = useFeatureOnboarding({ feature, flowFilter, enabled });
  const { useNavigateToFlow } = useOnboardingConfig();
  const { navigateToFlow } = useNavigateToFlow();
  const { isComplete, nextRequiredFlow } = onboarding;
  return {
    ...onboarding,
    startOnboarding(params?: FlowOpeningOptions) {
      if (!isComplete && nextRequiredFlow)
        navigateToFlow({ ...params, flowName: nextRequiredFlow.name });
    },
  };
}

export const useRemediation = ({ enabled = true }: { enabled?: boolean } = {}) =>
  useOnboarding({ feature: 'remediation', flowFilter: hiddenRemediationFlowsFilter, enabled });
