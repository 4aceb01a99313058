import { accountProfileCountrySelector } from '@frontend/monorepo-user-account-legacy';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { isEEAEarnCountry } from '../../../../trading/trade';
import { useAcknowledgement } from '../../useAcknowledgement';

/** What customers of the European Economic Area accept once, before their first vault. */
export function useHybridDisclosure(shouldCheck: boolean) {
  const country = useSelector(accountProfileCountrySelector);
  const { isLoaded, acknowledgedOn, acknowledge } = useAcknowledgement('hybrid_eu');
  const [termsAccepted, handleTermsChange] = useState(false);
  const isEuropean = !!country && isEEAEarnCountry(country);
  const shouldShowHybridDisclosure = shouldCheck && isEuropean && isLoaded && !acknowledgedOn;
  return {
    shouldShowHybridDisclosure,
    /** Not before it is known whether there is something to accept. */
    canProceed: !shouldCheck || (isLoaded && (!shouldShowHybridDisclosure || termsAccepted)),
    termsAccepted,
    handleTermsChange,
    saveAcknowledgment: acknowledge,
  };
}
