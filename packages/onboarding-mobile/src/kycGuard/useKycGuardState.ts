/*
 * Gives a guard's state together with a function that opens its flow. The navigation hook comes
 * from the onboarding configuration, the flow from useGetKycGuardData, and openKyc joins the two.
 * The schema is left out of the result because this hook is for deciding and navigating, not for
 * drawing.
 */
import { type FlowOpeningOptions, useOnboardingConfig } from '@frontend/kyc-flows';
import { useCallback } from 'react';
import { type KycGuardOptions, useGetKycGuardData } from './guardData';

export function useKycGuardState({ guard, target }: KycGuardOptions) {
  'use no memo'; // The compiler can't know that the configured hook never changes.
  // useNavigateToFlow is a hook taken from a configuration object, so it has to be present and
  // stay the same function from one render to the next.
  const { app, platform, useNavigateToFlow } = useOnboardingConfig();
  const { navigateToFlow } = useNavigateToFlow();
  // Destructured only to keep it out of data, which is spread into the result below.
  const { uiSchema: _uiSchema, ...data } = useGetKycGuardData({ guard, target, app, platform });
  // The name, not the flow object, is what openKyc depends on, so a refetch that brings an equal
  // flow as a new object doesn't change the callback.
  const flowName = data.flow?.name;
  const openKyc = useCallback(
    (options?: FlowOpeningOptions) => {
      // Does nothing when no flow stands in the way, so callers may call it without checking.
      // flowName comes after the options so that they can't send the user to a different flow.
      if (flowName) navigateToFlow({ ...options, flowName });
    },
    [flowName, navigateToFlow],
  );
  // canOnboard is true for a found flow in whatever status, whereas isUnfulfilledAndCanOnboard in
  // data also requires the status "open".
  return { ...data, openKyc, status: data.flow?.status, canOnboard: data.flow !== undefined };
}
