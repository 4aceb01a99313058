/*
 * Tells whether the customer's onboarding verification is complete; any other state counts as not
 * verified.
 */
import { VerificationState } from '@frontend/kyc-flows';
import { onboardingVerificationStateSelector } from '@frontend/onboarding-mobile';
import { useSelector } from 'react-redux';

export const useIsVerified = (): boolean =>
  useSelector(onboardingVerificationStateSelector) === VerificationState.VERIFIED;
