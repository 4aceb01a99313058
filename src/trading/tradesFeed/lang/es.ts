/**
 * The Spanish texts of the trades feed, with the keys of `texts.ts`. The footer uses verbs, as its
 * buttons act, while a row names what happened with a noun, and the sentiment card needs the
 * plural: "Comprar", "Compra", "Compras". The endings `_one` and `_other` are enough, because a
 * count can't pass the 70 trades that a feed holds.
 */
export default {
  'TRADES_FEED.FEED.EMPTY':
    'Aún no ha llegado ninguna operación. Las nuevas aparecen aquí en el momento.',
  'TRADES_FEED.FEED.ERROR': 'No hemos podido cargar las operaciones',
  'TRADES_FEED.FEED.FOOTER.BUY': 'Comprar',
  'TRADES_FEED.FEED.FOOTER.SELL': 'Vender',
  'TRADES_FEED.FEED.NO_MARKET': 'Ahora no hay mercado para este activo.',
  'TRADES_FEED.FEED.TITLE': 'Operaciones de {{asset}}',
  'TRADES_FEED.FEED_ITEM.SIDE.BUY': 'Compra',
  'TRADES_FEED.FEED_ITEM.SIDE.SELL': 'Venta',
  'TRADES_FEED.HELP.DESCRIPTION':
    'Son las últimas operaciones en nuestra plataforma, cada una en tu moneda. Una cuenta como compra cuando el comprador aceptó el precio del vendedor, y como venta cuando fue al revés.',
  'TRADES_FEED.HELP.FEEDBACK_BUTTON': 'Dinos qué te parece',
  'TRADES_FEED.HELP.TITLE': 'Sobre las operaciones en tiempo real',
  'TRADES_FEED.SENTIMENT.BASIS_one': 'Por el valor de la última operación',
  'TRADES_FEED.SENTIMENT.BASIS_other': 'Por el valor de las últimas {{count}} operaciones',
  'TRADES_FEED.SENTIMENT.BUYING': 'Compras',
  'TRADES_FEED.SENTIMENT.EVEN': 'Las compras y las ventas están igualadas',
  'TRADES_FEED.SENTIMENT.MORE_BUYING': 'Se compra más',
  'TRADES_FEED.SENTIMENT.MORE_SELLING': 'Se vende más',
  'TRADES_FEED.SENTIMENT.SELLING': 'Ventas',
};
