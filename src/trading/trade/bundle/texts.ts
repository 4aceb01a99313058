/*
 * Holds the English wording of a bundle's order under its message keys, and gives out a
 * translation hook for it. Words in double braces are slots: a caller has to pass `amount`,
 * `name`, `symbol` or `count` under exactly that name.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const bundleOrderTexts = defineTexts({
  'BUNDLES_V2.QUOTE_DETAILS.ASSETS.BUY': 'You get',
  'BUNDLES_V2.QUOTE_DETAILS.ASSETS.SELL': 'You sell',
  'BUNDLES.DEFINE.ASSETS_COUNT_one': '{{count}} asset',
  'BUNDLES.DEFINE.ASSETS_COUNT_other': '{{count}} assets',
  'BUNDLES_V2.QUOTE_DETAILS.SUMMARY.BUY': '{{amount}} of {{name}}',
  'BUNDLES_V2.QUOTE_DETAILS.SUMMARY.SELL': '{{amount}} from {{name}}',
  'BUNDLES_V2.QUOTE_DETAILS.ORDER_DETAILS': 'Your {{symbol}} order',
  'BUNDLES_V2.QUOTE_DETAILS.RECURRING_BUY_DISCLAIMER':
    'An estimate: each buy is made at the prices of its day.',
  'BUNDLES_V2.QUOTE_DETAILS.INSTANT_BUY_DISCLAIMER':
    'All of it is traded at once, or none. Each line is shown without its fee.',
});

export const { useTranslation } = bundleOrderTexts;
