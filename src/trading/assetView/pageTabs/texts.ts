/*
 * Supplies the wording of the tabs and of the target price sheet through one `useTranslation`.
 * `{{asset}}` is a gap that the caller fills. The endings `_price` and `_time` match the two
 * trigger types that `useOrderCreation` accepts, and the `_equity` text speaks of a schedule only,
 * not of a chosen price.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({
  'ASSET_DETAIL.ACTIVITY.EMPTY_BODY': 'What you buy, sell and move of {{asset}} shows up here.',
  'ASSET_DETAIL.ACTIVITY.EMPTY_TITLE': 'No activity yet',
  'ASSET_DETAIL.ACTIVITY.ERROR': 'We couldn’t load your activity',
  'ASSET_DETAIL.ACTIVITY.TITLE': 'Recent activity',
  'ASSET_DETAIL.CUSTOM_TARGET_PRICE_SPOTLIGHT.DESCRIPTION':
    'Choose the price at which you want to buy or sell, and your order runs when the market gets there.',
  'ASSET_DETAIL.CUSTOM_TARGET_PRICE_SPOTLIGHT.TITLE': 'Trade at your price',
  'ASSET_DETAIL.ORDERS.EMPTY_BODY':
    'Buy {{asset}} on a schedule, or trade it at a price you choose.',
  'ASSET_DETAIL.ORDERS.EMPTY_BODY_equity': 'Buy {{asset}} on a schedule.',
  'ASSET_DETAIL.ORDERS.EMPTY_TITLE': 'No open orders',
  'ASSET_DETAIL.ORDERS.ERROR': 'We couldn’t load your orders',
  'ASSET_DETAIL.ORDERS.NEW_price': 'Set a target price',
  'ASSET_DETAIL.ORDERS.NEW_time': 'Set up a recurring buy',
});
