import { useOnboardingSpinToWinExperimentEnabled } from '@frontend/onboarding-accounts-mobile';
import { kycTradingStateSelector } from '@frontend/onboarding-mobile';
import { type IncentivePlan, isOpenDepositMatch } from '@frontend/rewards-core';
import { useSelector } from 'react-redux';
import { DeferredRouteLoader } from '../../../components/DeferredRouteLoader';
import { useIsSpinToWinCountry } from '../../../customer/onboardingFlow';
import { useHasAnyBalance } from '../../../markets/balances';
import {
  DepositMatchExperiment,
  useFebDepositMatchIncentive,
  useVerificationSuccessDepositMatchExperiment,
} from '../../rewards';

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

/** The offer leads to a deposit, which a match of stocks doesn't count. */
const isOffered = (plan: IncentivePlan, now: number): boolean =>
  isOpenDepositMatch(plan, 'funding', now);

function MatchOffer() {
  const { incentiveDetails, isLoading } = useFebDepositMatchIncentive(isOffered);
  if (isLoading) return <DeferredRouteLoader />;
  return incentiveDetails ? (
    <DepositMatchExperiment incentiveDetails={incentiveDetails} />
  ) : (
    <CallToAction />
  );
}

export function FullScreenBannerIdentityVerifiedView() {
  const isCoolingOff = useSelector(kycTradingStateSelector) === 'coolOff';
  const isSpinToWinCountry = useIsSpinToWinCountry();
  const hasSpinOffer = useOnboardingSpinToWinExperimentEnabled();
  const hasMatchOffer = useVerificationSuccessDepositMatchExperiment().isEnabled;
  if (isCoolingOff) return <CoolOffDisclaimer isAfterVerification />;
  if (isSpinToWinCountry && hasSpinOffer) return <OnboardingSpinToWinVerified />;
  return hasMatchOffer ? <MatchOffer /> : <CallToAction />;
}
