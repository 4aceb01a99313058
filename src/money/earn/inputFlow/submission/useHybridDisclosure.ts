import { accountProfileCountrySelector } from '@frontend/monorepo-user-account-legacy';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { useAccountData } from '../../../../base/appLoading';
import { isEEAEarnCountry } from '../../../../trading/trade';
import { useAcknowledgement } from '../../useAcknowledgement';

/**
 * What customers of the European Economic Area accept once, before their first vault. Where it can't
 * be found out whether they have, or who they are, it is asked again.
 */
export function useHybridDisclosure(shouldCheck: boolean) {
  const country = useSelector(accountProfileCountrySelector);
  const profile = useAccountData('profile');
  const preferences = useAccountData('preferences');
  const { acknowledgedOn, acknowledge } = useAcknowledgement('hybrid_eu');
  const [termsAccepted, handleTermsChange] = useState(false);
  const mayBeEuropean = !country || isEEAEarnCountry(country);
  // A new customer's profile may have no country yet.
  const isCountrySettled = Boolean(country) || Boolean(profile.data) || profile.isError;
  const isSettled =
    isCountrySettled && (!mayBeEuropean || Boolean(preferences.data) || preferences.isError);
  const shouldShowHybridDisclosure = shouldCheck && mayBeEuropean && isSettled && !acknowledgedOn;
  return {
    shouldShowHybridDisclosure,
    /** Not before it is known whether there is something to accept. */
    canProceed: !shouldCheck || (isSettled && (!shouldShowHybridDisclosure || termsAccepted)),
    termsAccepted,
    handleTermsChange,
    saveAcknowledgment: acknowledge,
  };
}
