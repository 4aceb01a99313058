/*
 * Holds the wording of the asset search and its neighbouring screens, and turns an asset tab into
 * its label. One call binds text keys to their English sentences, and the hook and component that
 * components use for translating are taken from its result. A separate table leads from a tab to
 * one of those keys, so a label passes from tab to key to translated text.
 */
import type { AssetTab } from '@frontend/explore-content';
import { defineTexts, type Translate } from '@frontend/monorepo-intl-legacy';

/**
 * Names in double braces are filled in with values, and paired tags mark a stretch of a sentence
 * for its own styling, so both must survive a rewording with their spelling unchanged. With a
 * count of 20 and a plus sign, SHOW_MORE_COUNT reads “Show 20+ more”.
 */
export const searchTexts = defineTexts({
  'ACCESSIBILITY.SEARCH.SEARCH_BAR_HINT': 'Type the name or the code of an asset',
  'SEARCH.ALL_SEARCH_NO_RESULTS': 'No results for “{{searchTerm}}”',
  'SEARCH.ALL_SEARCH_SUGGESTIONS': 'Check the spelling of “{{searchTerm}}”, or try one of these.',
  'SEARCH.BLACKLIST.BODY':
    'What you leave out isn’t bought with a bundle. If you hold it in one, it is sold when that bundle is next rebalanced.',
  'SEARCH.BLACKLIST.EMPTY': 'Your bundles may hold every asset.',
  'SEARCH.BLACKLIST.EXCLUDED': 'Excluded',
  'SEARCH.BLACKLIST.INCLUDE': 'Allow {{asset}} in bundles again',
  'SEARCH.BLACKLIST.SAVE_FAILED': 'We couldn’t save that change. Please try again.',
  'SEARCH.BLACKLIST.TITLE': 'Leave out of bundles',
  'SEARCH.DONE': 'Done',
  'SEARCH.EMPTY': 'There is nothing to list here yet.',
  'SEARCH.EXPLORE.TITLE': 'Search',
  'SEARCH.HEADER.ON_CHAIN': 'On-chain tokens',
  'SEARCH.HEADER.RECENT_SEARCHES': 'Recent searches',
  'SEARCH.HEADER.POPULAR': 'Popular',
  'SEARCH.HEADER.WATCHLIST': 'Watchlist',
  'SEARCH.INCOMPLETE': 'Some assets couldn’t be loaded and are missing here.',
  'SEARCH.INPUT.PLACEHOLDER_SEARCH': 'Search by name or code',
  'SEARCH.NO_RESULTS_FOR': 'No results for “<SearchTerm>{{searchTerm}}</SearchTerm>”',
  'SEARCH.NO_RESULTS_POPULAR_ASSETS': 'Try one of these popular assets.',
  'SEARCH.OTHER_RESULTS.HEADER_SHORT':
    '<Primary>{{count}} result</Primary> for “{{searchTerm}}” in a wider search',
  'SEARCH.OTHER_RESULTS.HEADER_SHORT_PLURAL':
    '<Primary>{{count}} results</Primary> for “{{searchTerm}}” in a wider search',
  'SEARCH.OTHER_RESULTS.NO_RESULTS_ALL': 'No close match',
  'SEARCH.OTHER_RESULTS.NO_RESULTS_BUNDLE': 'No bundles found',
  'SEARCH.OTHER_RESULTS.NO_RESULTS_CRYPTO': 'No crypto found',
  'SEARCH.OTHER_RESULTS.NO_RESULTS_ETF': 'No ETFs found',
  'SEARCH.OTHER_RESULTS.NO_RESULTS_FOREX': 'No currencies found',
  'SEARCH.OTHER_RESULTS.NO_RESULTS_PERPS': 'No futures found',
  'SEARCH.OTHER_RESULTS.NO_RESULTS_STOCK': 'No stocks found',
  'SEARCH.OTHER_RESULTS.NO_RESULTS_TOKENIZED_ASSETS': 'No tokenized stocks found',
  'SEARCH.PRICE_ALERTS.TITLE': 'New price alert',
  'SEARCH.RECENT': 'Recent',
  'SEARCH.SELL_ONLY': 'Sell only',
  'SEARCH.SHOW_MORE_COUNT': 'Show {{count}}{{plusSign}} more',
  'SEARCH.TAB.ALL': 'All',
  'SEARCH.TAB.BUNDLES': 'Bundles',
  'SEARCH.TAB.CRYPTO': 'Crypto',
  'SEARCH.TAB.ETFS': 'ETFs',
  'SEARCH.TAB.FOREX': 'Currencies',
  'SEARCH.TAB.PERPS': 'Futures',
  'SEARCH.TAB.STOCKS': 'Stocks',
  'SEARCH.TAB.STOCKS_AND_ETFS': 'Tokenized stocks',
  'SEARCH.TABS': 'Asset types',
  'SEARCH.TAB_SEARCH_NO_RESULTS.FOUND':
    'Found <TextHighlight>{{count}}</TextHighlight> for “{{searchTerm}}” under {{assetType}}',
  'SEARCH.TAB_SEARCH_NO_RESULTS.TITLE': 'No results under {{assetType}}',
});
export const { useTranslation, Trans } = searchTexts;

/**
 * The satisfies clause makes a tab without a label fail to compile, while the const assertion
 * keeps the exact keys that the function below needs for its type. Key names don't always follow
 * the tab: tokenized_assets leads to STOCKS_AND_ETFS.
 */
const TAB_LABELS = {
  all: 'SEARCH.TAB.ALL',
  crypto: 'SEARCH.TAB.CRYPTO',
  stock: 'SEARCH.TAB.STOCKS',
  etf: 'SEARCH.TAB.ETFS',
  bundle: 'SEARCH.TAB.BUNDLES',
  forex: 'SEARCH.TAB.FOREX',
  tokenized_assets: 'SEARCH.TAB.STOCKS_AND_ETFS',
  perps: 'SEARCH.TAB.PERPS',
} as const satisfies Record<AssetTab, string>;

/**
 * Translate comes in as an argument, so this is no hook and may be called in a loop or a callback.
 * For forex it looks up SEARCH.TAB.FOREX, which reads “Currencies” in the texts above.
 */
export const assetTabToTranslatedLabel = (
  translate: Translate<(typeof TAB_LABELS)[AssetTab]>,
  tab: AssetTab,
) => translate(TAB_LABELS[tab]);
