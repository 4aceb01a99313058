/*
 * Holds the English texts for entering, reviewing and placing a pre-order, and exports the
 * useTranslation hook that is bound to them. Components look texts up by key and pass in the
 * values for the placeholders in double braces. The German texts in lang/de.ts use the same
 * IPO_ORDER keys and placeholders, so a key that is added or renamed here has to change there too.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * IPO_ORDER.SHARES_ABOUT has no text of its own: useSharesText asks for it with a count, which
 * chooses between the _one and _other forms. The number that is displayed comes separately as
 * shares, already formatted, so a count of 1 reads "About 1 share". The other endings after an
 * underscore, as in FAILED_closed, are likewise variants of the key before them and must keep that
 * key's name as their start.
 */
export const { useTranslation } = defineTexts({
  'IPO_ORDER.AMOUNT': 'Amount',
  'IPO_ORDER.CLOSED.BODY': 'You can buy the shares once the company is listed.',
  'IPO_ORDER.CLOSED.TITLE': 'It takes no more pre-orders',
  'IPO_ORDER.CONFIRM': 'I may get fewer shares than I ask for, or none, and pay only for those.',
  'IPO_ORDER.CONFIRM_ERROR': 'Please confirm this first',
  'IPO_ORDER.ERRORS.ABOVE_BALANCE': 'You have only {{amount}}',
  'IPO_ORDER.ERRORS.BELOW_MINIMUM': 'The minimum is {{amount}}',
  'IPO_ORDER.ERRORS.NO_DOLLARS': 'Pre-orders are paid in US dollars, and you have none',
  'IPO_ORDER.FAILED': 'We couldn’t place your pre-order. Nothing was set aside.',
  'IPO_ORDER.FAILED_closed': 'It has just stopped taking pre-orders. Nothing was set aside.',
  'IPO_ORDER.FAILED_exists': 'You have a pre-order of these shares already.',
  'IPO_ORDER.FAILED_funds': 'Your balance is no longer enough. Nothing was set aside.',
  'IPO_ORDER.HELD':
    'This money is set aside until the listing. You can cancel until the price is set.',
  'IPO_ORDER.LISTING': 'Expected listing',
  'IPO_ORDER.PAY_WITH': 'Pay with',
  'IPO_ORDER.PRICE_RANGE': 'Price range',
  'IPO_ORDER.REVIEW': 'Review pre-order',
  'IPO_ORDER.SHARES': 'Shares',
  'IPO_ORDER.SHARES_ABOUT_one': 'About {{shares}} share',
  'IPO_ORDER.SHARES_ABOUT_other': 'About {{shares}} shares',
  'IPO_ORDER.SHARES_PART': 'Part of one share',
  'IPO_ORDER.SUBMIT': 'Place pre-order',
  'IPO_ORDER.TITLE': 'Pre-order {{name}}',
});
