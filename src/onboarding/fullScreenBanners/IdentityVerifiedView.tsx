/*
 * Picks what a full-screen banner shows once identity is verified, by going through a fixed order
 * of cases. The cool-off state wins over everything, then comes the spin-to-win offer, then the
 * deposit match, and last a layout chosen by balance and experiment. Both components call their
 * hooks before the first return, so the order of hooks stays the same between renders.
 */
import { useOnboardingSpinToWinExperimentEnabled } from '@frontend/onboarding-accounts-mobile';
import { kycTradingStateSelector } from '@frontend/onboarding-mobile';
import { useSelector } from 'react-redux';
import { useHasAnyBalance } from '../../home/useHasAnyBalance';
import { DepositMatchExperiment } from '../../rewards/depositMatch/experiment/DepositMatchExperiment';
import { useFebDepositMatchIncentive } from '../../rewards/depositMatch/experiment/useFebDepositMatchIncentive';
import { useVerificationSuccessDepositMatchExperiment } from '../../rewards/depositMatch/experiment/useVerificationSuccessDepositMatchExperiment';
import { useIsSpinToWinCountry } from '../../rewards/useIsSpinToWinCountry';
import { OnboardingSpinToWinVerified } from '../spinToWin/OnboardingSpinToWinVerified';
import { CoolOffDisclaimer } from '../verification/CoolOffView';
import {
  Control,
  ControlOverhaul,
  Treatment,
  useIsVerificationSuccessCtaExperimentEnabled,
} from './successLayouts';

function CallToAction() {
  const hasBalance = useHasAnyBalance({ enabled: true });
  const isTreatment = useIsVerificationSuccessCtaExperimentEnabled();
  const hasMatchOffer = useVerificationSuccessDepositMatchExperiment().isEnabled;
  const { incentiveDetails } = useFebDepositMatchIncentive();
  // The flag alone is not enough: without incentive details the customer falls through to the
  // ordinary layouts.
  if (hasMatchOffer && incentiveDetails) {
    return <DepositMatchExperiment incentiveDetails={incentiveDetails} />;
  }
  // A balance gives Control whatever the experiment says; an unknown balance is treated as none.
  if (hasBalance) return <Control />;
  return isTreatment ? <Treatment /> : <ControlOverhaul />;
}

export function FullScreenBannerIdentityVerifiedView() {
  const isCoolingOff = useSelector(kycTradingStateSelector) === 'coolOff';
  const isSpinToWinCountry = useIsSpinToWinCountry();
  const hasSpinOffer = useOnboardingSpinToWinExperimentEnabled();
  if (isCoolingOff) return <CoolOffDisclaimer isAfterVerification />;
  return isSpinToWinCountry && hasSpinOffer ? <OnboardingSpinToWinVerified /> : <CallToAction />;
}
