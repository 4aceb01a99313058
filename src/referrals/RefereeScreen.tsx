/*
 * Renders the referee's view and connects it to the app. Selectors supply the verification and
 * trading state, and callbacks start verification, a deposit, a purchase, a support conversation
 * or the terms. A pressed button hands a requirement name to the function from
 * useRequirementActions, whose result says whether the step was dealt with here.
 */
import { useIsVisible } from '@frontend/hooks';
import { openInAppBrowser } from '@frontend/linking';
import {
  kycFlowLoadedSelector,
  kycTradingStateSelector,
  onboardingStateSelector,
  useKycStateActions,
} from '@frontend/onboarding-mobile';
import { RefereeView } from '@frontend/rewards-mobile';
import { useContactSupport } from '@frontend/support-center-mobile';
import { useSelector } from 'react-redux';
import { useActionButtons } from '../actionPanel/useActionButtons';
import { useRootNavigation } from '../navigation';
import { useShowVerificationStatus } from '../onboarding/verification/useShowVerificationStatus';
import { useReferralsStatusSheetsEffect } from './useReferralsStatusSheetsEffect';

/**
 * Onboarding states in which the view is told that the customer is verified; a paused onboarding
 * is one of them.
 */
const VERIFIED_STATES = ['none', 'onboarding_paused'];

/** Starts what a step asks for. False means that another app has it. */
function useRequirementActions() {
  const { buy, deposit } = useActionButtons();
  const navigation = useRootNavigation();
  const areFlowsLoaded = useSelector(kycFlowLoadedSelector);
  const { actions } = useKycStateActions();
  const showVerificationStatus = useShowVerificationStatus();
  // The result has three values: true when the step is dealt with here, false as described above,
  // and undefined for a requirement that this switch does not know.
  return (requirement: string): boolean | undefined => {
    switch (requirement) {
      case 'verify':
        // That screen waits until it is known what there is to do.
        if (!areFlowsLoaded) navigation.navigate('VerificationDeeplink');
        else if (actions) actions.onCtaPress();
        else showVerificationStatus();
        return true;
      case 'fund':
        deposit?.();
        return true;
      case 'trade':
      case 'tradeLevels':
        buy();
        return true;
      case 'futuresTrade':
      case 'futuresTradeLevels':
      case 'bixoTransfer':
        return false;
      default:
        return undefined;
    }
  };
}

function openRefereeTerms(incentiveCode: string, isAffiliate: boolean): void {
  // Affiliates get the page of their plans, without a code; others get the referral terms for
  // their incentive code, marked as a referee.
  void (isAffiliate
    ? openInAppBrowser('affiliatePlans')
    : openInAppBrowser('referrals', { incentiveCode, user_type: 'referee' }));
}

export function RefereeScreen() {
  const { openMessaging } = useContactSupport({ screenName: 'RefereeScreen' });
  // The hook is switched off while the screen is not visible, so it announces nothing from behind
  // another screen.
  useReferralsStatusSheetsEffect({ enabled: useIsVisible(), fromReferralScreen: true });
  return (
    <RefereeView
      isTradingActive={useSelector(kycTradingStateSelector) === 'active'}
      isVerified={VERIFIED_STATES.includes(useSelector(onboardingStateSelector))}
      onButtonPress={useRequirementActions()}
      onContactSupportPress={openMessaging}
      onTermsPress={openRefereeTerms}
    />
  );
}
