import { defineTexts } from '@frontend/monorepo-intl-legacy';
import { portfolioTexts } from '../portfolio/texts';

export const homeTexts = defineTexts(
  {
    'HOME.BALANCE_ERROR.TEXT': 'We couldn’t load your total value.',
    'HOME.MARKETS.PERIOD': 'Past 24 hours',
    'HOME.MARKETS.TITLE': 'Markets',
  },
  portfolioTexts,
);

export const { useTranslation } = homeTexts;
