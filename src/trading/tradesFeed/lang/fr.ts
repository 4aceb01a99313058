/**
 * The French texts of the trades feed, with the keys of `texts.ts`. Buttons, rows and the
 * sentiment card each have their own form: "Acheter", "Achat", "Achats". French counts zero as
 * singular, but that never shows, because the card needs at least one trade with a value. The
 * apostrophes are typographic, so they don't end the quoted strings; a straight one would have to
 * be escaped.
 */
export default {
  'TRADES_FEED.FEED.EMPTY':
    'Aucune transaction reçue pour l’instant. Les nouvelles apparaissent ici en direct.',
  'TRADES_FEED.FEED.ERROR': 'Impossible de charger les transactions',
  'TRADES_FEED.FEED.FOOTER.BUY': 'Acheter',
  'TRADES_FEED.FEED.FOOTER.SELL': 'Vendre',
  'TRADES_FEED.FEED.NO_MARKET': 'Il n’y a pas de marché pour cet actif en ce moment.',
  'TRADES_FEED.FEED.TITLE': 'Transactions {{asset}}',
  'TRADES_FEED.FEED_ITEM.SIDE.BUY': 'Achat',
  'TRADES_FEED.FEED_ITEM.SIDE.SELL': 'Vente',
  'TRADES_FEED.HELP.DESCRIPTION':
    'Voici les dernières transactions sur notre plateforme, chacune dans votre devise. Une transaction compte comme un achat quand l’acheteur a pris le prix du vendeur, et comme une vente dans le cas inverse.',
  'TRADES_FEED.HELP.FEEDBACK_BUTTON': 'Dites-nous ce que vous en pensez',
  'TRADES_FEED.HELP.TITLE': 'À propos des transactions en direct',
  'TRADES_FEED.SENTIMENT.BASIS_one': 'Selon la valeur de la dernière transaction',
  'TRADES_FEED.SENTIMENT.BASIS_other': 'Selon la valeur des {{count}} dernières transactions',
  'TRADES_FEED.SENTIMENT.BUYING': 'Achats',
  'TRADES_FEED.SENTIMENT.EVEN': 'Achats et ventes s’équilibrent',
  'TRADES_FEED.SENTIMENT.MORE_BUYING': 'On achète davantage',
  'TRADES_FEED.SENTIMENT.MORE_SELLING': 'On vend davantage',
  'TRADES_FEED.SENTIMENT.SELLING': 'Ventes',
};
