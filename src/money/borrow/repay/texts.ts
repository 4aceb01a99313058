/*
 * Holds the wording of the loan repayment, from choosing assets through review and errors to the
 * possible endings, and exports the translation hook that defineTexts makes from it. The names in
 * double braces stand for values that come in when a text is used, so renaming one means changing
 * its callers as well.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * The ERROR keys end in the same words as the text field of a Problem in repayProblem.ts, so a
 * problem added there needs its wording here. Some texts also state what happened to the
 * customer's money and depend on how the controller behaves: SOLD.BODY says that trying again
 * sells nothing more, which holds because sellAndClose passes over a sale that has succeeded.
 * Change such a text and that step together.
 */
export const { useTranslation } = defineTexts({
  'LOAN_CENTRE.REPAY.TITLE': 'Repay loan',
  'LOAN_CENTRE.REPAY.OWED': 'You owe',
  'LOAN_CENTRE.REPAY.WITH': 'Repay with',
  'LOAN_CENTRE.REPAY.AVAILABLE_SHORT': '{{amount}} available',
  'LOAN_CENTRE.REPAY.NOT_TRADABLE': 'Can’t be sold now',
  'LOAN_CENTRE.REPAY.TOO_LITTLE': 'Too little to sell',
  'LOAN_CENTRE.REPAY.NOTHING': 'You have nothing on your account to repay with.',
  'LOAN_CENTRE.REPAY.REVIEW': 'Review',
  'LOAN_CENTRE.REPAY.MISSING': '{{amount}} is still missing',

  'LOAN_CENTRE.REPAY.REVIEW_TITLE': 'Review repayment',
  'LOAN_CENTRE.REPAY.BORROWED': 'Borrowed',
  'LOAN_CENTRE.REPAY.INTEREST': 'Interest',
  'LOAN_CENTRE.REPAY.EARLY_FEE': 'Early repayment fee',
  'LOAN_CENTRE.REPAY.TOTAL': 'Total',
  'LOAN_CENTRE.REPAY.SALE_BRINGS': 'Your sale brings',
  'LOAN_CENTRE.REPAY.SALE_FEE': 'Of it, fees',
  'LOAN_CENTRE.REPAY.LEFT_OVER': 'What is left over stays in your balance.',
  'LOAN_CENTRE.REPAY.SUBMIT': 'Repay {{amount}}',
  'LOAN_CENTRE.REPAY.SELL_AND_SUBMIT': 'Sell and repay {{amount}}',
  'LOAN_CENTRE.REPAY.NEW_PRICE': 'Get a new price',
  'LOAN_CENTRE.REPAY.CHANGE': 'Choose again',

  'LOAN_CENTRE.REPAY.ERROR.DEPTH':
    'The market can’t take this sale at once. Choose other assets to repay with.',
  'LOAN_CENTRE.REPAY.ERROR.QUOTE': 'We couldn’t get a price. Nothing was sold.',
  'LOAN_CENTRE.REPAY.ERROR.EXPIRED': 'The price has run out. Get a new one to go on.',
  'LOAN_CENTRE.REPAY.ERROR.SALE':
    'The sale didn’t go through. Nothing was sold, and the loan is open.',
  'LOAN_CENTRE.REPAY.ERROR.CLOSE': 'The loan isn’t repaid, and nothing was paid. Please try again.',
  'LOAN_CENTRE.REPAY.ERROR.SHORT':
    'Your balance doesn’t cover the loan any more. Choose again what to repay with.',

  'LOAN_CENTRE.REPAY.SOLD.TITLE': 'Sold, but not repaid yet',
  'LOAN_CENTRE.REPAY.SOLD.BODY':
    'Your sale went through, and {{amount}} is in your balance, as {{asset}}. The loan is still open. Trying again sells nothing more.',
  'LOAN_CENTRE.REPAY.SOLD.RETRY': 'Repay now',
  'LOAN_CENTRE.REPAY.SOLD.LATER': 'Not now',

  'LOAN_CENTRE.REPAY.DONE.TITLE': 'Your loan is repaid',
  'LOAN_CENTRE.REPAY.DONE.BODY': 'You paid {{amount}}, and owe nothing more on this loan.',

  'LOAN_CENTRE.REPAY.GONE.TITLE': 'This loan is repaid',
  'LOAN_CENTRE.REPAY.GONE.BODY':
    'You owe nothing more on it. Your loan history shows how it ended.',
  'LOAN_CENTRE.REPAY.GONE.LOANS': 'See your loans',

  'LOAN_CENTRE.REPAY.FUNDS.TITLE': 'Not enough to repay',
  'LOAN_CENTRE.REPAY.FUNDS.BODY':
    'What you chose doesn’t cover the loan. Choose more, or make a deposit.',
  'LOAN_CENTRE.REPAY.FUNDS.ADD': 'Deposit',
  'LOAN_CENTRE.REPAY.FUNDS.CHOOSE': 'Choose more',
});
