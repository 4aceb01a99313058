/*
 * Defines the English texts and derives from them the translation functions that the components
 * use.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { t, useTranslation } = defineTexts({
  'ADD_CARD.BILLING_ADDRESS.COUNTRY_SEARCH': 'Search countries',
  'ADD_CARD.BILLING_ADDRESS.COUNTRY_FIXED': 'Accounts in the United States take US cards only.',
  'DROPDOWN.NONE_FOUND': 'Nothing found',
});
