/*
 * Makes two banner hooks about verification. One borrows the KYC banner but decides for itself
 * when it applies; the other shows a product onboarding banner while the bundles verification has
 * a config for it.
 */
import { createCriticalBannerHook } from '@frontend/design-system-ui-kit-mobile';
import { useKycCriticalBanner } from '@frontend/kyc-flows';
import {
  kycTradingStateSelector,
  OnboardingState,
  onboardingStateSelector,
  ProductOnboardingBanner,
  useCryptoBundlesVerification,
} from '@frontend/onboarding-mobile';
import { useSelector } from 'react-redux';

/** Goes before a new customer's first steps, which tell of verifying and the cool-off themselves. */
export function useUrgentRemediationBanner() {
  const isRemediating = useSelector(onboardingStateSelector) === OnboardingState.REMEDIATION;
  const isCoolingOff = useSelector(kycTradingStateSelector) === 'coolOff';
  // The order matters: applies has to follow the spread to replace the KYC banner's own value. A
  // customer in remediation gets true, but false once their trading state is coolOff.
  return { ...useKycCriticalBanner(), applies: isRemediating && !isCoolingOff };
}

const useHasFailedBundlesTest = () => useCryptoBundlesVerification().bannerConfig !== null;

const BundlesTestBanner = () => <ProductOnboardingBanner banner={useCryptoBundlesVerification()} />;

export const useBundlesTestBanner = createCriticalBannerHook({
  useShouldRenderBanner: useHasFailedBundlesTest,
  BannerComponent: BundlesTestBanner,
});
