import { KycRemediationBanner, onboardingStateSelector } from '@frontend/onboarding-mobile';
import { useSelector } from 'react-redux';
import { useShowVerificationStatus, useStartVerification } from '../../../customer/account';

import { StartVerificationBanner, VerificationPendingComponent } from './guideBanners';

const Start = () => <StartVerificationBanner onPress={useStartVerification()} />;

const Paused = () => <VerificationPendingComponent onPress={useShowVerificationStatus()} />;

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
