/*
 * Holds the English texts of the watchlist screens and gives them a typed-by-key useTranslation.
 * Names in double braces are filled from the values passed to t.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';
import { searchTexts } from '../../../markets/search';

/**
 * Keys used here but not listed, such as SEARCH.DONE, come from searchTexts.
 */
export const { useTranslation } = defineTexts(
  {
    'LAUNCHPAD.WATCHLIST.SEARCH_PLACEHOLDER': 'Search for assets to follow',
    'SMART_LIST.WATCHLIST.SUBTITLE': 'Star the assets that you want to see on your home screen.',
    'WATCHLIST.ADDED': '{{asset}} is on your watchlist.',
    'WATCHLIST.BUILD': 'Build your watchlist',
    'WATCHLIST.MOVE': 'Move {{name}}',
    'WATCHLIST.MOVE_HINT': 'Drag it, or use the up and down keys',
    'WATCHLIST.POSITION': '{{position}} of {{total}}',
    'WATCHLIST.REMOVE': 'Remove {{name}}',
    'WATCHLIST.REORDER': 'Reorder',
    'WATCHLIST.REORDER_HINT': 'Hold and drag an asset to move it.',
  },
  searchTexts,
);
