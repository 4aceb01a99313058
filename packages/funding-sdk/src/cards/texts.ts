import { defineTexts } from '@frontend/monorepo-intl-legacy';

/** Where somebody whose settings are locked would add, change or delete a way to move money. */
export const lockTexts = defineTexts({
  'OneFunding.Addresses.LockedTitle': 'Your settings are locked',
  'OneFunding.Addresses.LockedText':
    'While the global settings lock is on, addresses, bank accounts and cards can’t be added, changed or deleted. You can still use those you have.',
});

/** Of what the app's own form for a new card and the one of a deposit have in common. */
export const cardTexts = defineTexts({
  'ADD_CARD.TITLE': 'Add a card',
  'ADD_CARD.SUBMIT': 'Add card',
  'ADD_CARD.SAFETY': 'Your card number goes straight to our card vault. This app never sees it.',
  'ADD_CARD.ADDED': 'Card added',
  'ADD_CARD.FORM.FAILED': 'We couldn’t open the card form. Check your connection and try again.',
  'ADD_CARD.FORM.PROBLEM.UNSUPPORTED_BIN': 'We can’t take this card. Try another one.',
  'ADD_CARD.FORM.PROBLEM.UNSUPPORTED_CARD_TYPE': 'Use a Visa or Mastercard.',
  'ADD_CARD.FORM.PROBLEM.VAULT_TOKEN_ERROR':
    'We couldn’t check this card. Look over what you’ve typed, or try again.',
  'ADD_CARD.ENDING.left': 'Your bank hasn’t confirmed this card yet. Add it again to finish.',
  'ADD_CARD.ENDING.refused': 'Your bank didn’t confirm this card. It wasn’t added.',
  'ADD_CARD.ENDING.full': 'You can’t add another card. Remove one to make room for it.',
  'ADD_CARD.ENDING.failed':
    'We don’t know whether your card was added. Try again: it won’t be added twice.',
  'ADD_CARD.CHECK.TITLE': 'Your bank’s check',
  'ADD_CARD.BILLING_ADDRESS.TITLE': 'Billing address',
  'ADD_CARD.BILLING_ADDRESS.TEXT': 'Enter the address that your bank has for this card.',
  'ADD_CARD.BILLING_ADDRESS.CONFIRM_LABEL': 'Billing address',
  'ADD_CARD.BILLING_ADDRESS.address1': 'Street and number',
  'ADD_CARD.BILLING_ADDRESS.city': 'City',
  'ADD_CARD.BILLING_ADDRESS.postal_code': 'Postal code',
  'ADD_CARD.BILLING_ADDRESS.country': 'Country',
  'ADD_CARD.BILLING_ADDRESS.SAVE': 'Save address',
  'ADD_CARD.BILLING_ADDRESS.MISSING': 'Fill in this field.',
  'ADD_CARD.BILLING_ADDRESS.WRONG_POSTAL_CODE': 'This isn’t a postal code of that country.',
});
