/*
 * Defines the margin call texts by key, with their English wording, and exports the translation
 * hook that is bound to them.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const marginCallTexts = defineTexts({
  'LOAN_CENTRE.MARGIN_CALL.ADD_MONEY': 'Deposit',
  'LOAN_CENTRE.MARGIN_CALL.BODY':
    'Your holdings no longer secure your loans safely. Repay a loan or deposit money, or we may have to sell some of them.',
  'LOAN_CENTRE.MARGIN_CALL.REPAY_LOAN': 'Repay loan',
  'LOAN_CENTRE.MARGIN_CALL.TITLE': 'Your loan is in margin call',
});

export const { useTranslation } = marginCallTexts;
