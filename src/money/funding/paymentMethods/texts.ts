/*
 * Holds the English texts of the payment methods page and exports the useTranslation that its
 * components call. Some keys are put together at run time: a section's name fills the middle of a
 * heading's key, and the footer adds ADD_HINT or ADD_ACH_HINT to a shared prefix. A search for
 * such a key in full finds no use of it, yet its text is needed.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * Placeholders are filled by name, so renaming one here needs the same change at the call. With
 * 'Visa ••••4242' as the name, the failure reads 'We couldn’t remove Visa ••••4242. Try again.',
 * and the page's test looks for those exact words.
 */
export const { useTranslation } = defineTexts({
  'FUNDING.HEADING': 'Payment methods',
  'FUNDING.METHODS.BALANCE.HEADING': 'Cash',
  'FUNDING.METHODS.BALANCE.EMPTY': 'No cash yet',
  'FUNDING.METHODS.BALANCE.EMPTY_HINT': 'Deposit to pay from your balance',
  'FUNDING.METHODS.ACH.HEADING': 'Bank accounts',
  'FUNDING.METHODS.CARD.HEADING': 'Cards',
  'FUNDING.METHODS.CARD.EXPIRED': 'Expired',
  'FUNDING.METHODS.CARD.LIMIT': '{{limit}} left',
  'FUNDING.METHODS.CARD.FEES': 'Fees',
  'FUNDING.METHODS.CARD.EXPIRY': 'Expires {{month}}/{{year}}',
  'FUNDING.METHODS.SEPA_DIRECT_DEBIT.HEADING': 'Direct debit',
  'FUNDING.METHODS.OTHERS.HEADING': 'Other',
  'FUNDING.METHODS.LINKED': 'Linked for deposits',
  'FUNDING.METHODS.LINKED_HINT': 'Banks and wallets that you deposit from',
  'FUNDING.METHODS.REMOVE.LABEL': 'Remove {{name}}',
  'FUNDING.METHODS.REMOVE.TITLE': 'Remove {{name}}?',
  'FUNDING.METHODS.REMOVE.BODY':
    'It will no longer pay for deposits or orders, including recurring ones.',
  'FUNDING.METHODS.REMOVE.CONFIRM': 'Remove',
  'FUNDING.METHODS.REMOVE.DONE': '{{name}} was removed',
  'FUNDING.METHODS.REMOVE.FAILED': 'We couldn’t remove {{name}}. Try again.',
  'PTL.CONFIRM.INFO.CARD_PROCESSING_FEE_BODY':
    'This fee covers what card networks charge for a payment. There is none when you pay from your balance or your bank.',
  'ADD_FUNDING.ADD_PAYMENT_METHOD_SHORT': 'Add method',
  'ADD_FUNDING.ACH_PLAID.TITLE_SHORT': 'Link bank',
  'ADD_FUNDING.CARD.TITLE_SHORT': 'Add card',
  'ADD_FUNDING.DEPOSIT': 'Deposit',
  'ACCESSIBILITY.TRADE_DEFINE_VIEW.PAYMENT_METHOD_SHEET.ADD_HINT': 'Adds a card or a bank account',
  'ACCESSIBILITY.TRADE_DEFINE_VIEW.PAYMENT_METHOD_SHEET.ADD_ACH_HINT': 'Links a US bank account',
  'ACCESSIBILITY.TRADE_DEFINE_VIEW.PAYMENT_METHOD_SHEET.SELECT_CARD_LABEL':
    '{{cardType}}, ending in {{lastFourDigits}}, expires {{month}}/{{year}}',
  'ACCESSIBILITY.TRADE_DEFINE_VIEW.PAYMENT_METHOD_SHEET.SELECT_CARD_LABEL_LIMITED':
    '{{cardType}}, ending in {{lastFourDigits}}, limit {{limit}}, expires {{month}}/{{year}}',
});
