import { FlowPredicates } from '../flowPredicates';
import { KycTags } from '../flowTable';
import { useUserKycTags } from '../kycTags';
import { useKycFlow } from '../useKycFlows';

export function useEquitiesOnboarding(theme = 'light') {
  const flow = useKycFlow(FlowPredicates.isEquitiesTraderOnboardingFlow);
  const tags = useUserKycTags();
  return {
    requiresEquitiesOnboarding: flow !== undefined,
    webNavigationPath: `/flows/verify?name=equities_onboarding&theme=${theme}`,
    mobileNavigationObject: {
      path: 'Onboarding',
      screenObject: { screen: 'KycFlowExecutor', params: { flowName: flow?.name } },
    } as const,
    isOnboardedAndCanTrade:
      tags.includes(KycTags.Equities) && tags.includes(KycTags.EquitiesBroker),
    fpslOptedIn: tags.includes(KycTags.EquitiesLending),
  };
}

export function useCryptoBundlesOnboarding() {
  const { name, status, context } =
    useKycFlow(FlowPredicates.isEuCryptoBundlesOnboardingFlow) ?? {};
  const retryUnlockDays = context?.retry_unlock_days;
  return {
    flowName: name,
    canRetakeTestNow: context?.is_retake === true && status === 'open',
    canRetakeTestAfterCooldown: Boolean(retryUnlockDays) && status === 'pending',
    retryUnlockDays,
  };
}
