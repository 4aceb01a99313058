/*
 * Chooses what to show once an identity has been verified. The order of the checks sets the
 * priority: a cool-off first, then whatever is still due before trading, then the spin offer, then
 * the deposit match and last a plain call to action. The match offer falls back to that same call
 * to action when it finds no open plan. Each outcome is a component of its own, so its hooks don't
 * run unless it is chosen.
 */
import { Success } from '@frontend/design-system-mobile-illustrations';
import { useOnboardingSpinToWinExperimentEnabled } from '@frontend/onboarding-accounts-mobile';
import { type TradingAccess, tradingAccessSelector } from '@frontend/onboarding-mobile';
import { type IncentivePlan, isOpenDepositMatch } from '@frontend/rewards-core';
import { useSelector } from 'react-redux';
import { useCloseThen, useRootNavigation } from '../../../base/navigation';
import { DeferredRouteLoader } from '../../../components/DeferredRouteLoader';
import { useIsSpinToWinCountry } from '../../../customer/onboardingFlow';
import { useHasAnyBalance } from '../../../markets/balances';
import { useCustomerCheck } from '../../../trading/trade';
import {
  DepositMatchExperiment,
  useFebDepositMatchIncentive,
  useVerificationSuccessDepositMatchExperiment,
} from '../../rewards';

import { OnboardingSpinToWinVerified } from '../spinToWin/OnboardingSpinToWinVerified';
import { CoolOffDisclaimer } from '../verification/CoolOffView';
import { FullScreenBanner } from './FullScreenBanner';
import {
  Control,
  ControlOverhaul,
  Treatment,
  useIsVerificationSuccessCtaExperimentEnabled,
} from './successLayouts';
import { useTranslation } from './texts';

function CallToAction() {
  const hasBalance = useHasAnyBalance({ enabled: true });
  const isTreatment = useIsVerificationSuccessCtaExperimentEnabled();
  // A balance outranks the experiment: whoever has one gets this layout, and the other two are
  // divided among those without. The experiment's hook still runs before this return, since hooks
  // can't be called conditionally.
  if (hasBalance) return <Control />;
  return isTreatment ? <Treatment /> : <ControlOverhaul />;
}

/** The offer leads to a deposit, which a match of stocks doesn't count. */
const isOffered = (plan: IncentivePlan, now: number): boolean =>
  isOpenDepositMatch(plan, 'funding', now);

function MatchOffer() {
  const { incentiveDetails, isLoading } = useFebDepositMatchIncentive(isOffered);
  // Waits for the plan, or the call to action would appear first and then be swapped for the
  // offer.
  if (isLoading) return <DeferredRouteLoader />;
  return incentiveDetails ? (
    <DepositMatchExperiment incentiveDetails={incentiveDetails} />
  ) : (
    <CallToAction />
  );
}

/** Some countries ask for more than an identity before a first trade. */
function VerifiedWithMoreToDo({
  access,
}: {
  /**
   * Leaves out the two states that the caller deals with beforehand. What remains completes a text
   * key, so each remaining state needs its own DUE text.
   */
  access: Exclude<TradingAccess, 'active' | 'coolOff'>;
}) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const closeThen = useCloseThen();
  const openWhatIsDue = useCustomerCheck();
  return (
    <FullScreenBanner
      item={{
        image: Success,
        title: t('ONBOARDING.IDENTITY_VERIFIED.TITLE'),
        subtitle: t(`ONBOARDING.IDENTITY_VERIFIED.DUE.${access}`),
      }}
      primaryButtonText={t('ONBOARDING.KYC_FLOW.CONTINUE')}
      secondaryButtonText={t('ONBOARDING.IDENTITY_VERIFIED.LATER')}
      onClose={navigation.goBack}
      onPrimaryButtonPress={() => closeThen(() => openWhatIsDue())}
      onSecondaryButtonPress={navigation.goBack}
    />
  );
}

export function FullScreenBannerIdentityVerifiedView() {
  const access = useSelector(tradingAccessSelector);
  // The offers are read before `access` is looked at, even where it rules them out, because the
  // early returns below mustn't skip a hook.
  const isSpinToWinCountry = useIsSpinToWinCountry();
  const hasSpinOffer = useOnboardingSpinToWinExperimentEnabled();
  const hasMatchOffer = useVerificationSuccessDepositMatchExperiment().isEnabled;
  if (access === 'coolOff') return <CoolOffDisclaimer isAfterVerification />;
  if (access !== 'active') return <VerifiedWithMoreToDo access={access} />;
  // Needs both the country and the experiment; without either one, the choice falls to the match
  // offer or the call to action.
  if (isSpinToWinCountry && hasSpinOffer) return <OnboardingSpinToWinVerified />;
  return hasMatchOffer ? <MatchOffer /> : <CallToAction />;
}
