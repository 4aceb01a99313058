/*
 * Defines the texts of the card list, removal and adding screens and exports the translation hook
 * bound to them.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * The {{card}} placeholder must keep its name, because the removal screen fills it through a
 * parameter called card. Shared keys such as COMMON.RETRY are read through this hook too, although
 * they are not listed here.
 */
export const { useTranslation } = defineTexts({
  'OneFunding.WorldPay.Cards.Title': 'Choose a card',
  'OneFunding.WorldPay.Cards.Empty': 'Pay with your card',
  'OneFunding.WorldPay.Cards.EmptyText': 'Add a Visa or Mastercard in your own name.',
  'OneFunding.WorldPay.Cards.Expired': 'Expired',
  'OneFunding.WorldPay.Cards.Full': 'Remove one of your cards to make room for another.',
  'OneFunding.WorldPay.Cards.NotLoaded': 'We couldn’t load your cards.',
  'OneFunding.WorldPay.Remove.Button': 'Remove',
  'OneFunding.WorldPay.Remove.Title': 'Remove this card?',
  'OneFunding.WorldPay.Remove.Text':
    '{{card}} will no longer pay for deposits or orders, including recurring ones.',
  'OneFunding.WorldPay.Remove.Failed': 'We couldn’t remove this card. Try again.',
  'OneFunding.WorldPay.Adding': 'Adding your card',
  'OneFunding.WorldPay.NotAdded': 'We couldn’t finish adding your card',
});
