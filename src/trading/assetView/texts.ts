/*
 * Holds the English texts of the asset page around its sections: alerts, chart, footer, market
 * state, tabs and watchlist. The exports at the end give other modules access to them by key.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * Names in double braces, such as `{{price}}`, are filled in by the caller, so a rename here must
 * be made there too. The market states come in pairs, a short label and a `_DESCRIPTION`. The keys
 * under `TABS` end in lower case, spelled like the tab ids 'overview', 'orders' and 'activity'.
 */
export const assetViewTexts = defineTexts({
  'ASSET_DETAIL.ALERTS.ADD': 'Set a price alert',
  'ASSET_DETAIL.ALERTS.MANAGE': 'Your price alerts',
  'ASSET_DETAIL.CHART.ALERT_AT': 'Set an alert at {{price}}',
  'ASSET_DETAIL.CHART.DATA_PROVIDER': 'Market data by our data provider. It may be delayed.',
  'ASSET_DETAIL.CHART.LABEL': 'Price of {{asset}}',
  'ASSET_DETAIL.DISPLAY_CURRENCY': 'Prices are shown in {{asset}}, so it has no price of its own.',
  'ASSET_DETAIL.ERROR_NOTIFICATION': 'Some details couldn’t be loaded.',
  'ASSET_DETAIL.ERROR_NOTIFICATION_RELOAD': 'Reload',
  'ASSET_DETAIL.FOOTER.APPLICATION_PENDING': 'Your application is being reviewed',
  'ASSET_DETAIL.FOOTER.BUY': 'Buy',
  'ASSET_DETAIL.FOOTER.OPEN_BUNDLE': 'See bundle',
  'ASSET_DETAIL.FOOTER.SELL': 'Sell',
  'ASSET_DETAIL.FOOTER.TARGET_PRICE': 'Set price',
  'ASSET_DETAIL.FOOTER.TRANSFER_IN': 'Transfer in',
  'ASSET_DETAIL.MARKET.CLOSED': 'Market closed',
  'ASSET_DETAIL.MARKET.CLOSED_DESCRIPTION':
    'You can still place an order. It waits, and runs when the market opens.',
  'ASSET_DETAIL.MARKET.HALTED': 'Trading halted',
  'ASSET_DETAIL.MARKET.HALTED_DESCRIPTION':
    'The exchange has stopped trading in this stock for now, as it does around important news or after a sharp move.',
  'ASSET_DETAIL.MARKET.HOLIDAY': 'Market holiday',
  'ASSET_DETAIL.MARKET.HOLIDAY_DESCRIPTION':
    'The exchange is closed for a holiday. An order that you place now runs when it opens again.',
  'ASSET_DETAIL.MARKET.OPEN': 'Market open',
  'ASSET_DETAIL.MARKET.OPEN_DESCRIPTION': 'An order that you place now runs straight away.',
  'ASSET_DETAIL.NOT_FOUND.BODY': 'Nothing is listed under “{{asset}}”.',
  'ASSET_DETAIL.NOT_FOUND.TITLE': 'We don’t know this asset',
  'ASSET_DETAIL.PERFORMANCE_INDICATOR.USDG': 'Always worth <Bold>one US dollar</Bold>',
  'ASSET_DETAIL.SHARE': 'Share',
  'ASSET_DETAIL.TABS.activity': 'Activity',
  'ASSET_DETAIL.TABS.orders': 'Orders',
  'ASSET_DETAIL.TABS.overview': 'Overview',
  'ASSET_DETAIL.WATCHLIST.ADD': 'Add to watchlist',
  'ASSET_DETAIL.WATCHLIST.REMOVE': 'Remove from watchlist',
  'EQUITIES.HOLDEX_INFO.POWERED_BY_LABEL': 'Powered by',
  'SEARCH.TAB.STOCKS': 'Stocks',
});

/**
 * `Trans` is for a text with a tag in it, such as the `<Bold>` in `PERFORMANCE_INDICATOR.USDG`,
 * where the tag has to become an element and not plain characters.
 */
export const { t, useTranslation, Trans } = assetViewTexts;
