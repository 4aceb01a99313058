/*
 * Defines the English texts of the position card and its badge; `{{target}}` takes the already
 * formatted take-profit price.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({
  'FUTURES.POSITION.CARD.TITLE': 'Your futures position',
  'FUTURES.POSITION.CARD.CLOSE': 'Close',
  'FUTURES.POSITION.CARD.HINT': 'Opens the position',
  'FUTURES.POSITION.CARD.TARGET': 'Target {{target}}',
  'FUTURES.PRICE_RISE': 'Price rises',
  'FUTURES.PRICE_FALL': 'Price falls',
});
