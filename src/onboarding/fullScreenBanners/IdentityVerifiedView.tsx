import { useOnboardingSpinToWinExperimentEnabled } from '@frontend/onboarding-accounts-mobile';
import { kycTradingStateSelector } from '@frontend/onboarding-mobile';
import { useSelector } from 'react-redux';
import { useHasAnyBalance } from '../../home/useHasAnyBalance';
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
