import { FlowNames } from '@frontend/kyc-flows';
import { firstKycFlowSelector, useSchemaDrivenKycFlows } from '@frontend/onboarding-mobile';
import { useSelector } from 'react-redux';
import { useRootNavigation } from '../../../base/navigation';

/** Opens the screen that tells what a paused verification is waiting for. */
export function useShowVerificationStatus() {
  const navigation = useRootNavigation();
  const flow = useSelector(firstKycFlowSelector);
  const { navigateTo } = useSchemaDrivenKycFlows();
  return () => {
    // Only the flow itself knows why it is blocked, or what an account that is open waits for.
    if (flow?.status === 'blocked' || flow?.type === 'remediation') navigateTo();
    else if (flow?.status === 'processing') navigation.navigate('FullScreenBannerExpressLoading');
    else if (flow?.name === FlowNames.Intermediate)
      navigation.navigate('FullScreenBannerVerifying', { navigateOnClose: 'back' });
    else
      navigation.navigate('PendingVerification', { flowName: flow?.name, flowTitle: flow?.title });
  };
}
