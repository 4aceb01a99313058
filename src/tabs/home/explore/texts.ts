/*
 * Holds the English wording of the explore section, its banners, its empty states and the asset
 * menu spotlight, and exports the useTranslation hook through which the components read it.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';
import { filterTexts } from '../filters/texts';

/**
 * Components refer to these keys as literal strings, so a renamed key has to change at each t()
 * call as well. The filter texts are passed along as the second argument.
 */
export const { useTranslation } = defineTexts(
  {
    'ACCESSIBILITY.HOME.ASSET_ROW_HINT': 'Opens the asset. Touch and hold for quick actions.',
    'ACCESSIBILITY.HOME.NEW_WATCHLIST_BUTTON_HINT': 'Opens the list of assets to choose from',
    'HOME.ASSET_MENU_SPOTLIGHT.TEXT': 'Touch and hold an asset to trade it or set a price alert.',
    'HOME.ASSET_MENU_SPOTLIGHT.TITLE': 'A shortcut',
    'HOME.BUNDLES_INTRO_CARD_TITLE': 'Buy several assets in one go',
    'HOME.CREATE_FAVORITES': 'Add assets',
    'HOME.EMPTY_WATCHLIST_TEXT': 'Star the assets whose prices you want to follow.',
    'HOME.EMPTY_WATCHLIST_TITLE': 'Your watchlist is empty',
    'HOME.MANAGE_FAVORITES': 'Edit watchlist',
    'HOME.MARKETS.EMPTY': 'Nothing is listed here right now.',
    'HOME.MARKETS.ORDER': 'Order of the list',
    'HOME.MARKETS.PERIOD': 'Past 24 hours',
    'HOME.MARKETS.TITLE': 'Markets',
    'HOME.PERPS_INTRO_CARD_TITLE': 'How futures work',
    'HOME.SEE_MORE': 'See more',
  },
  filterTexts,
);
