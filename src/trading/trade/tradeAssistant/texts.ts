/*
 * Holds the English texts for selling automatically at a target price. The `tp` and `sl` parts
 * equal the values of `TradeAssistantOrderType`, and both have the same four endings, so a key can
 * be put together from the order type.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({
  'PTL.TRADE_ASSISTANT.NOTE':
    'Your order runs at the market price once the target is reached, so you may get a little more or less.',
  'PTL.TRADE_ASSISTANT.PAID': 'You paid {{price}} per {{asset}}, fees included.',
  'PTL.TRADE_ASSISTANT.TITLE': 'Sell automatically',
  'PTL.TRADE_ASSISTANT.sl.OFFER': 'Limit your losses',
  'PTL.TRADE_ASSISTANT.sl.OFFER_BODY': 'Sell automatically if {{asset}} falls',
  'PTL.TRADE_ASSISTANT.sl.QUESTION': 'Sell if the price falls to',
  'PTL.TRADE_ASSISTANT.sl.TITLE': 'Stop loss',
  'PTL.TRADE_ASSISTANT.tp.OFFER': 'Lock in your profit',
  'PTL.TRADE_ASSISTANT.tp.OFFER_BODY': 'Sell automatically if {{asset}} rises',
  'PTL.TRADE_ASSISTANT.tp.QUESTION': 'Sell if the price rises to',
  'PTL.TRADE_ASSISTANT.tp.TITLE': 'Take profit',
});
