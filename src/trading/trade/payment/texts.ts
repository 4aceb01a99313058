/*
 * Holds the English wording of the payment screens, keyed by the names that the code asks for, and
 * exports the means to read it. Components and hooks take `t` from `useTranslation`, pass it a key
 * and get back the text with its placeholders filled in. The keys are shared by method names,
 * wallet alerts, card limits and accessibility labels, so renaming one means changing its callers
 * as well.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * A name in double braces must be passed by the caller under that same name:
 * `PAYMENT_METHOD.BALANCE` with the name "USD" reads "USD balance". Some tests look for these
 * words, among them the Google Pay alerts and "bank can’t be linked here" with its curly
 * apostrophe, so a new wording has to be changed there too. The wallet texts come in variants with
 * and without credit cards, because customers without that option must not be told to add one.
 */
export const paymentTexts = defineTexts({
  'PAYMENT_METHOD.TITLE': 'Pay with',
  'PAYMENT_METHOD.SECTION.BALANCES': 'Your balances',
  'PAYMENT_METHOD.SECTION.CARDS': 'Cards and wallets',
  'PAYMENT_METHOD.SECTION.BANKS': 'Bank accounts',
  'PAYMENT_METHOD.BALANCE': '{{name}} balance',
  'PAYMENT_METHOD.CARD': 'Card',
  'PAYMENT_METHOD.BANK': 'Bank account',
  'PAYMENT_METHOD.APPLE_PAY': 'Apple Pay',
  'PAYMENT_METHOD.GOOGLE_PAY': 'Google Pay',
  'PAYMENT_METHOD.LIMIT_LEFT': 'Limit left',
  'PAYMENT_METHOD.EXPIRED': 'Expired',
  'PAYMENT_METHOD.ADD': 'Add a payment method',
  'PAYMENT_METHOD.ADD_CARD': 'Add a card',
  'PAYMENT_METHOD.ADD_BANK': 'Link a bank account',
  'PAYMENT_METHOD.NO_BANK_LINK':
    'A bank can’t be linked here. Continue in the newest version of the app on your phone.',
  'PAYMENT_METHOD.ONLY_BALANCE': 'Only your balance in {{assets}} can pay for this.',
  'PAYMENT_METHOD.WALLET_NOT_ASKED':
    'We couldn’t reach your wallet. Nothing has been paid: try again, or choose another method.',
  'PAYMENT_METHOD.PARTLY_LOADED': 'Some of your ways to pay couldn’t be loaded.',
  'PAYMENT_METHOD.CHOOSE_BANK.TITLE': 'Choose your bank',
  'PAYMENT_METHOD.CHOOSE_BANK.BODY': 'It will pay the {{spendAsset}} for your {{receiveAsset}}.',
  'PAYMENT_METHOD.CHOOSE_BANK.OTHER_METHOD': 'Pay another way',
  'PLAID_DEPOSIT_METHODS.ACCOUNTS.RELINK': 'Reconnect',
  'ACCESSIBILITY.TRADE_DEFINE_VIEW.PAYMENT_METHOD_SHEET.SELECT_BALANCE_HINT':
    'Pays from your {{assetName}} balance',
  'ACCESSIBILITY.TRADE_DEFINE_VIEW.PAYMENT_METHOD_SHEET.SELECT_BALANCE_LABEL':
    '{{assetName}}, {{amount}} available',
  'ACCESSIBILITY.TRADE_DEFINE_VIEW.PAYMENT_METHOD_SHEET.SELECT_PLAID_ACH_HINT':
    'Pays from your {{institutionName}} account ending in {{accountNumber}}',
  'ACCESSIBILITY.TRADE_DEFINE_VIEW.PAYMENT_METHOD_SHEET.SELECT_PLAID_ACH_LABEL':
    '{{institutionName}}, ending in {{accountNumber}}, limit {{limit}}',
  'ADD_CARD.ALERTS.MAX_CARDS.TITLE': 'You can’t add another card',
  'ADD_CARD.ALERTS.MAX_CARDS.BODY': 'Remove one of your cards to make room for a new one.',
  'FUNDING.ALERTS.WALLET_PAY_OPEN_SETUP.TITLE': 'Set up your wallet',
  'FUNDING.ALERTS.WALLET_PAY_OPEN_SETUP.BODY': 'Add a card to your wallet to pay with it.',
  'FUNDING.ALERTS.WALLET_PAY_OPEN_SETUP.BODY_APPLE_PAY':
    'Add a debit or credit card to Apple Pay to pay with it.',
  'FUNDING.ALERTS.WALLET_PAY_OPEN_SETUP.BODY_APPLE_PAY_NO_CREDIT_CARD':
    'Add a debit card to Apple Pay to pay with it.',
  'FUNDING.ALERTS.WALLET_PAY_OPEN_SETUP.BODY_GOOGLE_PAY':
    'Add a debit or credit card to Google Pay to pay with it.',
  'FUNDING.ALERTS.WALLET_PAY_OPEN_SETUP.BODY_GOOGLE_PAY_NO_CREDIT_CARD':
    'Add a debit card to Google Pay to pay with it.',
  'FUNDING.ALERTS.WALLET_PAY_OPEN_SETUP.CANCEL': 'Not now',
  'FUNDING.ALERTS.WALLET_PAY_OPEN_SETUP.CONTINUE': 'Open wallet',
  'FUNDING.ALERTS.WALLET_PAY_SETUP_ERROR.TITLE': 'Your wallet can’t pay yet',
  'FUNDING.ALERTS.WALLET_PAY_SETUP_ERROR.BODY': 'We found no card in it that we accept.',
  'FUNDING.ALERTS.WALLET_PAY_SETUP_ERROR.BODY_APPLE_PAY':
    'We found no card in Apple Pay that we accept.',
  'FUNDING.ALERTS.WALLET_PAY_SETUP_ERROR.BODY_GOOGLE_PAY':
    'We found no card in Google Pay that we accept.',
  'FUNDING.ALERTS.WALLET_PAY_SETUP_ERROR.CONTINUE': 'Try again',
});

/**
 * These are taken off the object and called on their own, so neither may depend on `this`. The
 * hook is for use while rendering, under React's rules for hooks.
 */
export const { t, useTranslation } = paymentTexts;
