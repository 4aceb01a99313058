import { Documents } from '@frontend/design-system-mobile-illustrations';
import { OnboardingInfo } from '@frontend/kyc-flows-ui-mobile';
import { useNavigateToFlow } from '../navigation/openFlow';
import { useLeaveFlow } from './useLeaveFlow';
import './texts';

/** Tells a customer whom the UK's rules have locked out of trading why, before the flow says how long. */
export function OnboardingKycStartQuestionnaire({
  route,
}: {
  route: { params: { flowName?: string } };
}) {
  const navigateToFlow = useNavigateToFlow();
  return (
    <OnboardingInfo
      buttoni18nKey="ONBOARDING.KYC_FLOW.QUESTIONNAIRE.BUTTON"
      illustration={Documents}
      onButtonPress={() => navigateToFlow({ flowName: route.params.flowName, replace: true })}
      onClosePress={useLeaveFlow().leaveStack}
      subtitlei18nKey="ONBOARDING.KYC_FLOW.QUESTIONNAIRE.SUBTITLE"
      titlei18nKey="ONBOARDING.KYC_FLOW.QUESTIONNAIRE.TITLE"
    />
  );
}
