/*
 * Picks the critical banner for the customer's onboarding state from a table of components, and
 * renders nothing for the state without one.
 */
import {
  isOnboardingRequiredSelector,
  KycRemediationBanner,
  onboardingStateSelector,
} from '@frontend/onboarding-mobile';
import { useSelector } from 'react-redux';
import { useShowVerificationStatus, useStartVerification } from '../../../customer/account';
import {
  StartVerificationBanner,
  VerificationPendingBanner,
  VerificationPendingComponent,
} from './guideBanners';

const Start = () => <StartVerificationBanner onPress={useStartVerification()} />;

/** First steps are for who is verified for the first time, not for who has to prove something again. */
function Paused() {
  const isFirst = useSelector(isOnboardingRequiredSelector);
  // The choice is between components, not elements, so both share one handler. The capital letter
  // is required for JSX to treat the variable as a component.
  const Pending = isFirst ? VerificationPendingComponent : VerificationPendingBanner;
  return <Pending onPress={useShowVerificationStatus()} />;
}

const BANNERS = {
  remediation: KycRemediationBanner,
  onboarding: Start,
  onboarding_paused: Paused,
  none: undefined,
};

export function KycCriticalBanner() {
  const Banner = BANNERS[useSelector(onboardingStateSelector)];
  return Banner ? <Banner /> : null;
}
