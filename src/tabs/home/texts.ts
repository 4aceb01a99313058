/*
 * Defines Home's own texts together with those of the portfolio, and gives out the hook that looks
 * them up.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';
import { portfolioTexts } from '../portfolio';

export const homeTexts = defineTexts(
  {
    'HOME.ACTIONS.BUY': 'Buy',
    'HOME.ACTIONS.CONVERT': 'Convert',
    'HOME.ACTIONS.DEPOSIT': 'Deposit',
    'HOME.ACTIONS.SELL': 'Sell',
    'HOME.BALANCE_ERROR.TEXT': 'We couldn’t load your total value.',
  },
  portfolioTexts,
);

export const { useTranslation } = homeTexts;
