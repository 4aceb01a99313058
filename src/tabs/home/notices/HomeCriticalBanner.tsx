/*
 * Calls thirteen banner and guard hooks in a fixed order and hands their results to one
 * CriticalBanner. Each hook runs on each render, whichever banner applies in the end.
 */
import { CriticalBanner } from '@frontend/design-system-ui-kit-mobile';
import { useKycCriticalBanner, useKycOptionalBanner } from '@frontend/kyc-flows';
import { useFirstUseBanner } from '../ftue/TopBanner';
import { useLocationNotServedBanner, useRestrictedAccountBanner } from './accountBanners';
import {
  useAppDegradedGuard,
  useFtueFullScreenBannerGuard,
  useLoadingGuard,
  useLoadingTfaPromotionsGuard,
  useUnverifiedCorporateAccountGuard,
} from './guards';
import { useLossProtectionCompletedBanner } from './lossProtectionCompleted';
import { useBundlesTestBanner, useUrgentRemediationBanner } from './verificationBanners';

/** What stands in the customer's way comes before what invites them, which waits to be sure. */
export function HomeCriticalBanner() {
  // The position in this array is the priority. A guard goes ahead of the banners that depend on
  // what it waits for: the first-step guard stands before useFirstUseBanner, and the one for
  // balances and two-factor methods before the loss protection panel.
  const banners = [
    useLoadingGuard(),
    useLocationNotServedBanner(),
    useRestrictedAccountBanner(),
    useUnverifiedCorporateAccountGuard(),
    useUrgentRemediationBanner(),
    useAppDegradedGuard(),
    useFtueFullScreenBannerGuard(),
    useFirstUseBanner(),
    useKycCriticalBanner(),
    useLoadingTfaPromotionsGuard(),
    useLossProtectionCompletedBanner(),
    useKycOptionalBanner(),
    useBundlesTestBanner(),
  ];
  return <CriticalBanner banners={banners} spacingHorizontal={5} spacingTop={6} />;
}
