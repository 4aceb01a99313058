/*
 * Holds the English wording for the borrow confirmation, its disclosures and its outcomes, and
 * hands it out through one translation hook. The screens look texts up by key and pass in the
 * values that go between double braces.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * Some keys are put together at run time, so a search for the full key won't find their use:
 * FAILED and the REFUSED ones come from the failure description, the DISCLOSURE ones from the
 * disclosure variant. Rename them only together with those values. Names in braces must match what
 * the caller passes: LEVERAGE_CHANGE with before '1.20' and after '1.50' reads '1.20× → 1.50×'.
 * DONE.EARLIER names no amount, because it is used where the received sum isn't known.
 */
export const { useTranslation } = defineTexts({
  'BORROW_FLOW.TITLE': 'Borrow',
  'BORROW_FLOW.CONFIRM.TITLE': 'Review your loan',
  'BORROW_FLOW.CONFIRM.BORROW': 'You borrow',
  'BORROW_FLOW.CONFIRM.RECEIVE': 'You receive now, in {{asset}}',
  'BORROW_FLOW.CONFIRM.FEE': 'Fee ({{fee}})',
  'BORROW_FLOW.CONFIRM.RATE': 'Yearly rate',
  'BORROW_FLOW.CONFIRM.INTEREST': 'Interest every 4 hours',
  'BORROW_FLOW.CONFIRM.TOTAL_COST': 'Total cost until then',
  'BORROW_FLOW.CONFIRM.DUE': 'Repay by',
  'BORROW_FLOW.CONFIRM.EARLY': 'Repaying earlier can cost a fee. Your loan always tells how much.',
  'BORROW_FLOW.CONFIRM.WITHDRAWABLE': 'You can withdraw',
  'BORROW_FLOW.CONFIRM.LEVERAGE': 'Portfolio leverage',
  'BORROW_FLOW.CONFIRM.LEVERAGE_CHANGE': '{{before}}× → {{after}}×',
  'BORROW_FLOW.CONFIRM.SECURED_BY': 'Secured by',
  'BORROW_FLOW.CONFIRM.SUBMIT': 'Borrow {{amount}}',
  'BORROW_FLOW.CONFIRM.FAILED': 'We couldn’t make the loan. You owe nothing. Please try again.',
  'BORROW_FLOW.CONFIRM.REFUSED.margin':
    'Prices have moved, and your holdings no longer secure this amount. Choose a smaller one.',
  'BORROW_FLOW.CONFIRM.REFUSED.permission': 'You can’t borrow at the moment.',
  'BORROW_FLOW.CONFIRM.CHECKING': 'Checking on your last loan',

  'BORROW_FLOW.DISCLOSURE.usdg-returning':
    'I accept the loan terms. I can lose holdings if I don’t repay or their prices fall.',
  'BORROW_FLOW.DISCLOSURE.usdg-first-time':
    'I accept the loan terms. My holdings secure this loan: if I don’t repay, or if their prices fall too far, {{APP_TITLE}} sells some of them.',
  'BORROW_FLOW.DISCLOSURE.eurc-returning':
    'I accept the loan terms. I can lose holdings if I don’t repay or their prices fall.',
  'BORROW_FLOW.DISCLOSURE.eurc-first-checkbox':
    'I have read the risk notice and accept the loan terms. My holdings secure this loan and can be sold. The loan isn’t a consumer credit, and no deposit guarantee covers it.',
  'BORROW_FLOW.DISCLOSURE.eurc-first-simple':
    'I accept the loan terms. My holdings secure this loan and can be sold if their prices fall.',

  'BORROW_FLOW.DONE.TITLE': 'The money is yours',
  'BORROW_FLOW.DONE.BODY': '{{amount}} is in your balance, as {{asset}}.',
  'BORROW_FLOW.DONE.EARLIER': 'Your last loan went through. You find it among your loans.',
  'BORROW_FLOW.DONE.LOANS': 'See your loans',
  'BORROW_FLOW.DONE.LOANS_BODY': 'Follow the interest, and repay any time',
});
