/*
 * Shows the plan that a customer joined with a friend's code and links its steps to the places
 * where they can be done. RefereeView gets the verification and trading state from the store and
 * reports a pressed step, which useRequirementActions turns into a navigation and a yes or no.
 * While visible, the screen also announces news about referrals.
 */
import { useIsVisible } from '@frontend/hooks';
import { openInAppBrowser } from '@frontend/linking';
import { kycTradingStateSelector, onboardingStateSelector } from '@frontend/onboarding-mobile';
import { RefereeView } from '@frontend/rewards-mobile';
import { useContactSupport } from '@frontend/support-center-mobile';
import { useSelector } from 'react-redux';
import { useOptionalRoute } from '../../base/navigation';
import { useShowVerificationStatus } from '../../customer/account';
import { useActionButtons } from '../../tabs/actionPanel';
import { useFuturesOrderCallbacks } from '../../trading/futures';
import { useContinueVerification } from '../onboarding';

import { useReferralsStatusSheetsEffect } from './useReferralsStatusSheetsEffect';

const VERIFIED_STATES = ['none', 'onboarding_paused'];

/** Starts what a step asks for. False means that another app has it. */
function useRequirementActions() {
  const { buy, deposit } = useActionButtons();
  const hasFutures = useOptionalRoute('FuturesContractSelect') !== undefined;
  const { predict } = useFuturesOrderCallbacks();
  const showVerificationStatus = useShowVerificationStatus();
  // Before the flows are loaded, useContinueVerification already returns a way in. The fallback
  // counts once they are loaded and hold no step to take: the press then shows the status instead
  // of doing nothing.
  const verify = useContinueVerification() ?? showVerificationStatus;
  return (requirement: string): boolean | undefined => {
    switch (requirement) {
      case 'verify':
        verify();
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
        // Where the route FuturesContractSelect isn't registered, nothing opens and the answer is
        // false, as for a step of another app.
        if (hasFutures) predict();
        return hasFutures;
      case 'bixoTransfer':
        return false;
      default:
        // Differs from false on purpose of the return type: the requirement isn't known here at
        // all.
        return undefined;
    }
  };
}

function openRefereeTerms(incentiveCode: string, isAffiliate: boolean): void {
  void (isAffiliate
    ? openInAppBrowser('affiliatePlans')
    : openInAppBrowser('referrals', { incentiveCode, user_type: 'referee' }));
}

export function RefereeScreen() {
  const { openMessaging } = useContactSupport({ screenName: 'RefereeScreen' });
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
