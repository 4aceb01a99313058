/*
 * Holds the English wording of the amount step and hands out the useTranslation hook that looks it
 * up by key. Names in double braces are placeholders, for which the caller has to supply values of
 * the same name.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * The endings of the ERROR keys equal the states of BorrowValidationErrorState, so renaming one
 * means renaming the other. The state 'none' has no text here, and must not be turned into a key.
 */
export const { useTranslation } = defineTexts({
  'BORROW_FLOW.AMOUNT.TITLE.boost': 'How much would you like to borrow to boost your portfolio?',
  'BORROW_FLOW.AMOUNT.TITLE.expand': 'How much would you like to borrow to expand your portfolio?',
  'BORROW_FLOW.AMOUNT.LABEL': 'Amount to borrow',
  'BORROW_FLOW.AMOUNT.TYPE': 'Type the amount',
  'BORROW_FLOW.AMOUNT.DRAG': 'Choose by dragging',
  'BORROW_FLOW.AMOUNT.LESS': 'Less',
  'BORROW_FLOW.AMOUNT.MORE': 'More',
  'BORROW_FLOW.AMOUNT.UP_TO': 'Up to {{amount}}',
  'BORROW_FLOW.AMOUNT.TERM': 'Repay within',
  'BORROW_FLOW.AMOUNT.TERM_DAYS': '{{days}} days',
  'BORROW_FLOW.AMOUNT.TERM_SHORT': '{{days}}d',
  'BORROW_FLOW.AMOUNT.RATE': '{{rate}} a year',
  'BORROW_FLOW.AMOUNT.COST_TOTAL': 'Costs {{total}} over {{days}} days',
  'BORROW_FLOW.AMOUNT.COST_BREAKDOWN': '{{fee}} fee and {{interest}} interest over {{days}} days',
  'BORROW_FLOW.AMOUNT.CONTINUE': 'Continue',
  'BORROW_FLOW.AMOUNT.COST_FAILED': 'We couldn’t load what this would cost.',
  'BORROW_FLOW.AMOUNT.FETCH_ERROR': 'We couldn’t load what you can borrow.',
  'BORROW_FLOW.AMOUNT.ERROR.repay_required': 'Repay a loan first to borrow again.',
  'BORROW_FLOW.AMOUNT.ERROR.no_collateral':
    'Your holdings don’t secure a loan yet. Deposit money, or coins that do, first.',
  'BORROW_FLOW.AMOUNT.ERROR.below_min': 'You can borrow {{min}} or more.',
  'BORROW_FLOW.AMOUNT.ERROR.above_max': 'You can borrow up to {{max}}.',
  'BORROW_FLOW.AMOUNT.ERROR.insufficient_margin': 'Your holdings don’t secure this amount.',
});
