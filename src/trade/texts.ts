import { defineTexts } from '@frontend/monorepo-intl-legacy';

/** What several of the trade screens say. Each folder has a table for its own texts. */
export const tradeTexts = defineTexts({
  'TRADE.TYPE.buy': 'Buy',
  'TRADE.TYPE.sell': 'Sell',
  'TRADE.TYPE.convert': 'Convert',
});
export const { t, useTranslation } = tradeTexts;
