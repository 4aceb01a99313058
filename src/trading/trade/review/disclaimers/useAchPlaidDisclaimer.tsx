/*
 * Builds the text by which the customer allows the debit, around a link element that the caller
 * styles. Only 'recurring' gets the text for repeated debits; any other order type, or none, gets
 * the one for a single debit.
 */
import { openTerms } from '@frontend/onboarding-mobile';
import { cloneElement, type ReactElement } from 'react';
import { Trans } from './texts';

type Link = ReactElement<{ onPress?: () => void }>;

/** The customer's leave to debit a bank account. */
export const useAchPlaidDisclaimer = ({ orderType }: { orderType?: string }) => ({
  makeDisclaimerContent({ TermsOfServiceElement }: { TermsOfServiceElement: Link }) {
    const ownPress = TermsOfServiceElement.props.onPress;
    function onPress() {
      void openTerms();
      // Cloning replaces the element's own handler, so it is called from here, after the terms
      // were asked to open.
      if (ownPress) setTimeout(ownPress, 0);
    }
    const kind = orderType === 'recurring' ? 'RECURRING' : 'INSTANT';
    return (
      <Trans
        components={{ TermsOfService: cloneElement(TermsOfServiceElement, { onPress }) }}
        i18nKey={`PTL.CONFIRM.ACH_PLAID_DISCLAIMER.${kind}`}
      />
    );
  },
});
