/*
 * Holds the texts of the list of markets and of the positions, joined with the shared
 * `propsTexts`.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';
import { propsTexts } from '../texts';

/**
 * Some keys are put together in code, so a search for the whole key doesn't find their use:
 * `PropFavoriteButton` picks between MARK and UNMARK. The endings of the FILTER and NONE keys are
 * the values of `MARKET_FILTERS`. Names in double braces are filled in by the caller and must
 * match what it passes, such as `asset`.
 */
export const { t, useTranslation } = defineTexts(
  {
    'PROPS.MARKETS.BID': 'Sell at {{price}}',
    'PROPS.MARKETS.ASK': 'Buy at {{price}}',
    'PROPS.MARKETS.BUY': 'Buy',
    'PROPS.MARKETS.SELL': 'Sell',
    'PROPS.MARKETS.FILTER': 'Markets to show',
    'PROPS.MARKETS.FILTER.favorites': 'Favourites',
    'PROPS.MARKETS.FILTER.gainers': 'Gainers',
    'PROPS.MARKETS.FILTER.losers': 'Losers',
    'PROPS.MARKETS.FILTER.trending': 'Trending',
    'PROPS.MARKETS.MARK': 'Add {{asset}} to your favourites',
    'PROPS.MARKETS.UNMARK': 'Remove {{asset}} from your favourites',
    'PROPS.MARKETS.NONE.favorites': 'Mark a market with the star to find it here.',
    'PROPS.MARKETS.NONE.gainers': 'No market has risen in the last 24 hours.',
    'PROPS.MARKETS.NONE.losers': 'No market has fallen in the last 24 hours.',
    'PROPS.MARKETS.NONE.trending': 'No market is open right now.',
    'PROPS.MARKETS.NOT_FOUND': 'Nothing found for “{{term}}”.',
    'PROPS.MARKETS.SEARCH': 'Search markets',
    'PROPS.MARKETS.TITLE': 'Markets',
    'PROPS.POSITIONS.AMOUNT': '{{volume}} at {{leverage}}×',
    'PROPS.POSITIONS.FAILED': 'Your positions couldn’t be loaded.',
    'PROPS.POSITIONS.TITLE': 'Positions',
  },
  propsTexts,
);
