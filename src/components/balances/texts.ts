/*
 * Defines the balance components' texts and the translation hook bound to them.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({
  'PORTFOLIO.BALANCE_HIDDEN': 'Balance hidden',
  'PORTFOLIO.HIDE_BALANCES': 'Hide balances',
  'PORTFOLIO.SHOW_BALANCES': 'Show balances',
});
