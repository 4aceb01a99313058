/*
 * Holds the English texts of the trades feed and makes the `useTranslation` hook that its
 * components share. The files in `lang` repeat these keys, so a key that is added or renamed here
 * has to follow there. `count` chooses between `BASIS_one`, which spells out no number, and
 * `BASIS_other`, which does.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * The `SENTIMENT` endings have to match the moods of `getSentiment` and the side names in
 * `SentimentCard`.
 */
export const { useTranslation } = defineTexts({
  'TRADES_FEED.FEED.EMPTY': 'No trades have come in yet. New ones show up here as they happen.',
  'TRADES_FEED.FEED.ERROR': 'We couldn’t load the trades',
  'TRADES_FEED.FEED.FOOTER.BUY': 'Buy',
  'TRADES_FEED.FEED.FOOTER.SELL': 'Sell',
  'TRADES_FEED.FEED.NO_MARKET': 'There is no market for this asset right now.',
  'TRADES_FEED.FEED.TITLE': '{{asset}} trades',
  'TRADES_FEED.FEED_ITEM.SIDE.BUY': 'Buy',
  'TRADES_FEED.FEED_ITEM.SIDE.SELL': 'Sell',
  'TRADES_FEED.HELP.DESCRIPTION':
    'These are the latest trades on our exchange, each in your currency. One counts as a buy when the buyer took the seller’s price, and as a sell when it was the other way round.',
  'TRADES_FEED.HELP.FEEDBACK_BUTTON': 'Tell us what you think',
  'TRADES_FEED.HELP.TITLE': 'About live trades',
  'TRADES_FEED.SENTIMENT.BASIS_one': 'By the value of the last trade',
  'TRADES_FEED.SENTIMENT.BASIS_other': 'By the value of the last {{count}} trades',
  'TRADES_FEED.SENTIMENT.BUYING': 'Buying',
  'TRADES_FEED.SENTIMENT.EVEN': 'Buying and selling are even',
  'TRADES_FEED.SENTIMENT.MORE_BUYING': 'More is being bought',
  'TRADES_FEED.SENTIMENT.MORE_SELLING': 'More is being sold',
  'TRADES_FEED.SENTIMENT.SELLING': 'Selling',
});
