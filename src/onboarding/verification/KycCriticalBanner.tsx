/*
 * Shows the banner that matches the customer's onboarding state, or nothing. The state picks a
 * component from a table, and the chosen component brings its own hooks and press action, so those
 * hooks run only while it is shown.
 */
import { VerificationState } from '@frontend/kyc-flows';
import {
  KycRemediationBanner,
  onboardingStateSelector,
  onboardingVerificationStateSelector,
  useSchemaDrivenKycFlows,
} from '@frontend/onboarding-mobile';
import { useSelector } from 'react-redux';
import { useRootNavigation } from '../../navigation';
import { StartVerificationBanner, VerificationPendingComponent } from './guideBanners';
import { useShowVerificationStatus } from './useShowVerificationStatus';

/** Who has got as far as the documents knows what is asked, and goes straight on. */
function Start() {
  const navigation = useRootNavigation();
  const { navigateTo } = useSchemaDrivenKycFlows();
  // Only VERIFY goes through the requirements screen; any other state opens the due flow at once.
  const isEarly = useSelector(onboardingVerificationStateSelector) === VerificationState.VERIFY;
  return (
    <StartVerificationBanner
      onPress={() => (isEarly ? navigation.navigate('VerificationRequirements') : navigateTo())}
    />
  );
}

const Paused = () => <VerificationPendingComponent onPress={useShowVerificationStatus()} />;

const BANNERS = {
  remediation: KycRemediationBanner,
  onboarding: Start,
  onboarding_paused: Paused,
  none: undefined,
};

export function KycCriticalBanner() {
  // Capitalized because JSX would read a lowercase name as a built-in element.
  const Banner = BANNERS[useSelector(onboardingStateSelector)];
  return Banner ? <Banner /> : null;
}
