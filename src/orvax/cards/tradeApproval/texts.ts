/*
 * English texts of the trade approval cards, for one trade or several, with the `t` and
 * `useTranslation` that read them. Some keys end in a lowercase side because useApprovalQuestion
 * puts them together at run time, from `ASK.` or `ASK.ACTION_` and the side. A search for the
 * whole key won't find that use, and renaming one breaks the lookup.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * For a single trade `amount` is what is spent and `assets` what is received, so selling 1 ETH for
 * 3,000 USD fills ASK.sell as "Sell 1 ETH for 3,000 USD?". ASK.sellAll swaps the two, as `assets`
 * then sums up the legs.
 */
export const { t, useTranslation } = defineTexts({
  'ORVAX_CHAT.TRADE_APPROVAL.BUY': 'buy',
  'ORVAX_CHAT.TRADE_APPROVAL.SELL': 'sell',
  'ORVAX_CHAT.TRADE_APPROVAL.CONVERT': 'convert',
  'ORVAX_CHAT.TRADE_APPROVAL.SWIPE_TO': 'Swipe to {{side}}',
  'ORVAX_CHAT.TRADE_APPROVAL.PROCESSING': 'Sending…',
  // An approved order can still fail: how it went is told by its receipt.
  'ORVAX_CHAT.TRADE_APPROVAL.TRANSACTION_SUCCESS': 'Approved',
  'ORVAX_CHAT.TRADE_APPROVAL.TRANSACTION_FAILURE': 'Declined',
  'ORVAX_CHAT.TRADE_APPROVAL.CLOSED': 'No longer open',
  'ORVAX_CHAT.TRADE_APPROVAL.THATS_APPROX': 'That’s about {{amount}}',
  'ORVAX_CHAT.TRADE_APPROVAL.CONVERT_ASSETS': 'Convert',
  'ORVAX_CHAT.TRADE_APPROVAL.CONVERT_SUBTITLE': '{{spend}} to {{receive}}',
  'ORVAX_CHAT.TRADE_APPROVAL.SELL_ASSETS': 'Sell',
  'ORVAX_CHAT.TRADE_APPROVAL.SELL_SUBTITLE': '{{spend}} for {{receive}}',
  'ORVAX_CHAT.TRADE_APPROVAL.YOU_PAY': 'You pay',
  'ORVAX_CHAT.TRADE_APPROVAL.YOU_RECEIVE': 'You receive',
  'ORVAX_CHAT.TRADE_APPROVAL.PRICE': 'Price',
  'ORVAX_CHAT.TRADE_APPROVAL.FEE': 'Fee',
  'ORVAX_CHAT.TRADE_APPROVAL.TOTAL': 'Total',
  'ORVAX_CHAT.TRADE_APPROVAL.NOT_NOW': 'Not now',
  'ORVAX_CHAT.TRADE_APPROVAL.ASK.buy': 'Buy {{assets}} for {{amount}}?',
  'ORVAX_CHAT.TRADE_APPROVAL.ASK.sell': 'Sell {{amount}} for {{assets}}?',
  'ORVAX_CHAT.TRADE_APPROVAL.ASK.convert': 'Convert {{amount}} to {{assets}}?',
  'ORVAX_CHAT.TRADE_APPROVAL.ASK.sellAll': 'Sell {{assets}} for {{amount}}?',
  'ORVAX_CHAT.TRADE_APPROVAL.ASK.METHOD': 'This uses your {{method}}.',
  'ORVAX_CHAT.TRADE_APPROVAL.ASK.ACTION_buy': 'Buy',
  'ORVAX_CHAT.TRADE_APPROVAL.ASK.ACTION_sell': 'Sell',
  'ORVAX_CHAT.TRADE_APPROVAL.ASK.ACTION_convert': 'Convert',
  'ORVAX_CHAT.MULTI_TRADE_APPROVAL.TITLE': 'Several assets',
  'ORVAX_CHAT.MULTI_TRADE_APPROVAL.ASSETS': 'Assets',
  'ORVAX_CHAT.MULTI_TRADE_APPROVAL.YOUR_TOTAL': 'Your total',
  'ORVAX_CHAT.MULTI_TRADE_APPROVAL.VIEW': 'View',
  'ORVAX_CHAT.MULTI_TRADE_APPROVAL.HIDE': 'Hide',
});

export type Translate = typeof t;
