export default {
  'ASSET_LIST.CRYPTO': 'Krypto',
  'ASSET_LIST.TOKENIZED': 'Tokenisierte Aktien',
  'SEARCH.DONE': 'Fertig',
  'SEARCH.TAB.CRYPTO': 'Krypto',
  'SEARCH.TAB.STOCKS': 'Aktien',
  'SEARCH.TAB.STOCKS_AND_ETFS': 'Tokenisierte Aktien',
  'WATCHLIST.REMOVE': '{{name}} entfernen',
};
