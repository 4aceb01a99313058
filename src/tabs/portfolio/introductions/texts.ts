/*
 * Texts of the introduction sheets, with a useTranslation bound to them. The panels build the
 * TITLE and BODY keys from a panel's name, so a search for such a full key finds no use of it,
 * though it is needed.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({
  'INTRO_PANEL.FUTURES.BODY':
    'Take a position on a price going up or down, without owning the asset. Leverage multiplies losses as well as gains.',
  'INTRO_PANEL.FUTURES.EXPLAIN': 'How it works',
  'INTRO_PANEL.FUTURES.TITLE': 'Futures are here',
  'INTRO_PANEL.IPOS.BODY':
    'Pre-order shares of a company before its first day of trading. You may get fewer than you asked for, and pay only for those.',
  'INTRO_PANEL.IPOS.SEE_ALL': 'See coming listings',
  'INTRO_PANEL.IPOS.TITLE': 'Invest in new listings',
  'INTRO_PANEL.UNIFIED_EQUITIES.APPLY': 'Open a stock account',
  'INTRO_PANEL.UNIFIED_EQUITIES.BODY':
    'A stock and its tokenized version now share one page, so you find both in the same place.',
  'INTRO_PANEL.UNIFIED_EQUITIES.TITLE': 'Stocks, all in one place',
});
