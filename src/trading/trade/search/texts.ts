/*
 * Declares the texts of the trade search and joins them with those of the shared market search.
 * Components here take useTranslation from this module, so one t serves both sets. The placeholder
 * assetName has to keep its name, because the holding row fills it in by that key.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';
import { searchTexts } from '../../../markets/search';

export const { useTranslation } = defineTexts(
  {
    'ACCESSIBILITY.TRADE.ROW_BUY_HINT': 'Chooses {{assetName}}',
    'SEARCH.BUY.TITLE': 'Buy',
    'SEARCH.CONVERT_FROM.EMPTY': 'Nothing to convert yet',
    'SEARCH.CONVERT_FROM.TITLE': 'Convert from',
    'SEARCH.CONVERT_TO.TITLE': 'Convert to',
    'SEARCH.HOLDINGS.EMPTY_ACTION': 'Buy an asset',
    'SEARCH.HOLDINGS.EMPTY_BODY': 'What you buy or deposit shows up here.',
    'SEARCH.SELL.DAY_TRADES':
      'You have no day trades left, so your stocks can’t be sold at the moment.',
    'SEARCH.SELL.EMPTY': 'Nothing to sell yet',
    'SEARCH.SELL.EMPTY_AT_PRICE': 'Nothing to sell at a target price yet',
    'SEARCH.SELL.TITLE': 'Sell',
  },
  searchTexts,
);
