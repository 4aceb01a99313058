/*
 * Holds the English wording of the trade cards and makes two readers of it: the hook for
 * components, and a plain `t` for code that is no component, such as the receipt's date formatter.
 * Names in double braces are filled from the values passed along, so "Amount: {{amount}}" needs a
 * value called `amount`.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { t, useTranslation } = defineTexts({
  'ORVAX_CHAT.ARTIFACT.TRADE_PREVIEW': 'Trade preview',
  'ORVAX_CHAT.ARTIFACT.AMOUNT': 'Amount: {{amount}}',
  'ORVAX_CHAT.ARTIFACT.ESTIMATED_PRICE': 'Estimated price: {{price}}',
  'ORVAX_CHAT.ARTIFACT.RISK_LEVEL': 'Risk level: {{level}}',
  'ORVAX_CHAT.ARTIFACT.RECEIPT': 'Receipt {{receiptId}}',
  'ORVAX_CHAT.TRADE_RECEIPT.AMOUNT': 'Amount',
  'ORVAX_CHAT.TRADE_RECEIPT.PRICE': 'Price',
  'ORVAX_CHAT.TRADE_RECEIPT.STATUS': 'Status',
  'ORVAX_CHAT.TRADE_RECEIPT.DATE': 'Date',
  'ORVAX_CHAT.TRADE_RECEIPT.DATE_TIME': 'Date & Time',
  'ORVAX_CHAT.TRADE_RECEIPT.ACCOUNT_OWNER': 'Account owner',
  'ORVAX_CHAT.TRADE_RECEIPT.PAID_FROM': 'Paid from',
  'ORVAX_CHAT.TRADE_RECEIPT.PAID_WITH': 'Paid with',
  'ORVAX_CHAT.TRADE_RECEIPT.TOTAL': 'Total',
  'ORVAX_CHAT.MULTI_TRADE_RECEIPT.TITLE': 'Your trades',
});
