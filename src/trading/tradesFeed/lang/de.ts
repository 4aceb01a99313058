/**
 * The German texts of the trades feed, under the same keys as the English ones in `texts.ts`.
 * `{{asset}}` and `{{count}}` are filled in when shown and must keep their names. `SentimentCard`
 * puts its `SENTIMENT` keys together from the mood and the side, so a search for a full key may
 * not find its use. The row and the footer share their wording here.
 */
export default {
  'TRADES_FEED.FEED.EMPTY':
    'Das hat noch niemand gehandelt. Neue Trades erscheinen hier, sobald sie passieren.',
  'TRADES_FEED.FEED.ERROR': 'Die Trades konnten nicht geladen werden',
  'TRADES_FEED.FEED.FOOTER.BUY': 'Kaufen',
  'TRADES_FEED.FEED.FOOTER.SELL': 'Verkaufen',
  'TRADES_FEED.FEED.NO_MARKET': 'Für dieses Asset gibt es gerade keinen Markt.',
  'TRADES_FEED.FEED.TITLE': '{{asset}}-Trades',
  'TRADES_FEED.FEED_ITEM.SIDE.BUY': 'Kaufen',
  'TRADES_FEED.FEED_ITEM.SIDE.SELL': 'Verkaufen',
  'TRADES_FEED.HELP.DESCRIPTION':
    'Das sind die letzten Trades an unserer Börse, jeder in deiner Währung. Ein Trade zählt als Kauf, wenn der Preis des Verkäufers angenommen wurde, und als Verkauf, wenn es umgekehrt war.',
  'TRADES_FEED.HELP.FEEDBACK_BUTTON': 'Sag uns deine Meinung',
  'TRADES_FEED.HELP.TITLE': 'Über die Live-Trades',
  'TRADES_FEED.SENTIMENT.BASIS_one': 'Nach dem Wert des letzten Trades',
  'TRADES_FEED.SENTIMENT.BASIS_other': 'Nach dem Wert der letzten {{count}} Trades',
  'TRADES_FEED.SENTIMENT.BUYING': 'Käufe',
  'TRADES_FEED.SENTIMENT.EVEN': 'Käufe und Verkäufe halten sich die Waage',
  'TRADES_FEED.SENTIMENT.MORE_BUYING': 'Es wird mehr gekauft',
  'TRADES_FEED.SENTIMENT.MORE_SELLING': 'Es wird mehr verkauft',
  'TRADES_FEED.SENTIMENT.SELLING': 'Verkäufe',
};
