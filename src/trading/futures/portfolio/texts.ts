/*
 * Holds the labels for the two directions of a position.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const portfolioTexts = defineTexts({
  'FUTURES.HOLDINGS.LONG': 'Long',
  'FUTURES.HOLDINGS.SHORT': 'Short',
});

export const { useTranslation } = portfolioTexts;
