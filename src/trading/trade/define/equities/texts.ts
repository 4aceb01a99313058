/*
 * Holds the English texts about tokenized and traditional stocks under their translation keys, and
 * exports a translation hook made from them.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const stockInfoTexts = defineTexts({
  'EQUITIES.HOLDEX_INFO.BODY':
    'A Holdex is a token that follows the price of one share. It also trades through the nights of the week, but it is not the share itself and carries no voting rights.',
  'EQUITIES.HOLDEX_INFO.TITLE': 'About Holdex',
  'EQUITIES.HOLDEX_INFO.TRIGGER': 'Tokenized stock',
  'EQUITIES.HOLDEX_INFO.TRIGGER_ACCESSIBILITY': 'Learn about tokenized stocks',
  'EQUITIES.TRADITIONAL_STOCKS.BODY':
    'You own the share itself, held for you in a brokerage account. It trades while the US stock market is open; an order placed at another time waits for the opening.',
  'EQUITIES.TRADITIONAL_STOCKS.TITLE': 'About traditional stocks',
  'EQUITIES.TRADITIONAL_STOCKS.TRIGGER': 'Traditional stock',
});

/**
 * The triggers in infoTriggers use this hook. MarketNotice takes the one from '../texts', as its
 * keys are not in this table.
 */
export const { useTranslation } = stockInfoTexts;
