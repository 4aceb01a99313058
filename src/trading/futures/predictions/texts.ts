/*
 * Holds the wording of the prediction cards; the callers fill the names in double braces.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({
  'EXPLORE.PREDICT.HINT': 'Opens the order',
  'EXPLORE.PREDICT.RISK':
    'With {{leverage}}× leverage. If the price goes the other way, the whole stake can be lost.',
  // What it becomes follows.
  'EXPLORE.PREDICT.TITLE': 'Where does {{asset}} go next?',
});
