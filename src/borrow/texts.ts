import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({
  'LOAN_CENTRE.MARGIN_CALL.ADD_MONEY': 'Add money',
  'LOAN_CENTRE.MARGIN_CALL.BODY':
    'Your collateral no longer covers your loan safely. Repay part of it or add money, or we may have to sell some of your assets.',
  'LOAN_CENTRE.MARGIN_CALL.REPAY_LOAN': 'Repay loan',
  'LOAN_CENTRE.MARGIN_CALL.TITLE': 'Your loan is in margin call',
});
