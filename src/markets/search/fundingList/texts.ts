/*
 * Holds the English texts for the headings, column labels and button of the funding list, looked
 * up by key.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({
  'ASSET_LIST.FIAT': 'Cash',
  'ASSET_LIST.CRYPTO': 'Crypto',
  'ASSET_LIST.TOKENIZED': 'Tokenized stocks',
  'ASSET_LIST.BALANCE': 'Balance',
  'ASSET_LIST.AVAILABLE': 'Available',
  'SEARCH.MORE_CURRENCIES': 'More currencies',
});
