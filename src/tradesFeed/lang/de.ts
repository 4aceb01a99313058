/**
 * Maps the feed's buy and sell labels to German.
 */
export default {
  'TRADES_FEED.FEED.FOOTER.BUY': 'Kaufen',
  'TRADES_FEED.FEED.FOOTER.SELL': 'Verkaufen',
  'TRADES_FEED.FEED_ITEM.SIDE.BUY': 'Kaufen',
  'TRADES_FEED.FEED_ITEM.SIDE.SELL': 'Verkaufen',
};
