/*
 * Tells whether cards can be used and added, and builds the handler that opens the card form or
 * explains why no more can be added.
 */
import { data, type InstantMethods } from '@frontend/cts-core';
import { showAlert } from '@frontend/design-system-ui-kit-mobile';
import { useOptionalRoute } from '../../../base/navigation';
import { t } from './texts';

export const creditCardsAvailableSelector = ({ creditCard }: InstantMethods) =>
  creditCard !== undefined && !creditCard.disabled;

/**
 * Anything but an explicit true, including missing data, counts as not allowed.
 */
export const canAddCreditCardSelector = ({ creditCard }: InstantMethods) =>
  creditCard?.add_cards?.enabled === true;

/** The press handler of a control that adds a card; nothing where no card can be used. */
export function useAddCreditOrDebitCard(beforeNavigating?: () => void) {
  const openForm = useOptionalRoute('AddCardPciVault');
  const { data: methods } = data.getInstantMethods.useGetInstantMethods();
  if (!openForm || !methods || !creditCardsAvailableSelector(methods)) return undefined;
  return () => {
    // Decided on press, so a customer who can't add another card still gets a control, and an
    // explanation.
    if (canAddCreditCardSelector(methods)) {
      // Runs only when the form really opens; before the alert, the caller's screen is left as it
      // is.
      beforeNavigating?.();
      openForm();
      return;
    }
    showAlert({
      title: t('ADD_CARD.ALERTS.MAX_CARDS.TITLE'),
      body: t('ADD_CARD.ALERTS.MAX_CARDS.BODY'),
      buttons: [{ text: t('COMMON.GO_BACK'), style: 'cancel' }],
    });
  };
}
