/*
 * Holds the texts of the contract list screen and makes the `useTranslation` that reads them.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({
  'FUTURES.CONTRACTS.TITLE': 'Futures',
  'FUTURES.CONTRACTS.SEARCH': 'Search contracts',
  'FUTURES.CONTRACTS.HISTORY': 'Futures history',
  'FUTURES.CONTRACTS.HOW_IT_WORKS': 'How futures work',
});
