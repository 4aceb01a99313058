/*
 * Builds the closing screens of a flow, one for success and one for failure. The success view
 * takes its texts, illustration and alignment from the app and the route params, and its button
 * and close control share one onPress. That handler leaves the stack and then calls the session's
 * completion callback.
 */
import {
  BixoConfirmedSuccess,
  BixoVerification,
  Success,
  Warning,
} from '@frontend/design-system-mobile-illustrations';
import { FlowNames, useOnboardingConfig } from '@frontend/kyc-flows';
import { flowSessionManager, OnboardingInfo, useLinkActions } from '@frontend/kyc-flows-ui-mobile';
import { useRef } from 'react';
import type { KycSuccessParams } from '../routes';
import { useLeaveFlow } from '../useLeaveFlow';
import {
  getButtonTextKey,
  getIsLeftAligned,
  getNoteTextKey,
  getSubtitleTextKey,
  getTitleTextKey,
} from './successTexts';
import '../texts';

export function useOnboardingSuccessViewConfig({
  flowName,
  flowTitle,
  verificationStatus,
  flowExecutionDataId,
}: KycSuccessParams) {
  const { app } = useOnboardingConfig();
  const { leaveStack } = useLeaveFlow();
  // A ref changes at once, without waiting for a render, so a quick second press cannot leave
  // twice or complete twice.
  const hasLeft = useRef(false);
  const payIllustration =
    flowName === FlowNames.DynamicLiveness ? BixoConfirmedSuccess : BixoVerification;
  return {
    titlei18nKey: getTitleTextKey(app, flowName, flowTitle),
    subtitlei18nKey: getSubtitleTextKey(app, verificationStatus, flowName, flowTitle),
    notei18nKey: getNoteTextKey(flowName, flowTitle),
    buttoni18nKey: getButtonTextKey(app, flowName, flowTitle),
    illustration: app === 'pay' ? payIllustration : Success,
    leftAligned: getIsLeftAligned(flowName, flowTitle),
    onPress() {
      if (hasLeft.current) return;
      hasLeft.current = true;
      // Looked up before leaving, since the executor's run removes this session when it unmounts.
      const session = flowSessionManager.getFlowSession(flowExecutionDataId);
      leaveStack();
      session?.onComplete?.();
    },
  };
}

export function OnboardingKycSubmitSuccessView({
  route: { params },
}: {
  route: { params: KycSuccessParams };
}) {
  const { onPress, ...info } = useOnboardingSuccessViewConfig(params);
  return (
    <OnboardingInfo
      {...info}
      context={params.context}
      onButtonPress={onPress}
      onClosePress={onPress}
    />
  );
}

/**
 * Closing here only leaves the stack and calls no completion callback.
 */
export const OnboardingKycSubmitErrorView = () => (
  <OnboardingInfo
    buttoni18nKey="contact_support.buttonText"
    illustration={Warning}
    onButtonPress={useLinkActions().openSupport}
    onClosePress={useLeaveFlow().leaveStack}
    subtitlei18nKey="ONBOARDING.KYC_FLOW.ERROR_SUBTITLE"
    titlei18nKey="ONBOARDING.KYC_FLOW.ERROR_TITLE"
  />
);
