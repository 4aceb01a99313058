/*
 * Declares the texts of the portfolio cards and exports their translation hook.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * The endings _one and _other are chosen by the count, so callers use the key without them.
 */
const portfolioCardTexts = defineTexts({
  'ORVAX_CHAT.PORTFOLIO_DISPLAY.ASSET_COUNT_one': '{{count}} asset',
  'ORVAX_CHAT.PORTFOLIO_DISPLAY.ASSET_COUNT_other': '{{count}} assets',
  'ORVAX_CHAT.PORTFOLIO_DISPLAY.DEFAULT_TITLE': 'Your portfolio',
  'ORVAX_CHAT.PORTFOLIO_DISPLAY.EARNING': 'Earning {{rate}}',
  'ORVAX_CHAT.PORTFOLIO_HOLDINGS.DEFAULT_TITLE': 'Your holdings',
});

export const { useTranslation } = portfolioCardTexts;
