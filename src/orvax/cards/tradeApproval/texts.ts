import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { t, useTranslation } = defineTexts({
  'ORVAX_CHAT.TRADE_APPROVAL.BUY': 'buy',
  'ORVAX_CHAT.TRADE_APPROVAL.SELL': 'sell',
  'ORVAX_CHAT.TRADE_APPROVAL.CONVERT': 'convert',
  'ORVAX_CHAT.TRADE_APPROVAL.SWIPE_TO': 'Swipe to {{side}}',
  'ORVAX_CHAT.TRADE_APPROVAL.PROCESSING': 'Sending your answer',
  'ORVAX_CHAT.TRADE_APPROVAL.NOT_NOW': 'Not now',
});
