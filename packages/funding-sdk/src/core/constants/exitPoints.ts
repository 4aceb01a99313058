/** Where a flow may send the customer. */
export const EXIT_POINT_CONFIG = {
  articles: {
    bankingCircleMethodArticle: 'banking-circle-transfers',
    openPaydTextMethodArticle: 'openpayd-transfers',
    payAmigoMethodArticle: 'pix',
    payAmigoMXNMethodArticle: 'spei',
    payAmigoARSMethodArticle: 'argentine-pesos',
  },
  externalUrls: {
    payAmigoTermsAndConditions: 'https://payamigo.example/terms',
    moneyGramLocations: 'https://locations.moneygram.example',
  },
} as const;

/** On the stablecoin that money in a currency is converted from or into. */
export const getStablecoinSupportArticleId = (fiatAssetCode: string): string | undefined =>
  ['BRL', 'MXN'].includes(fiatAssetCode)
    ? `stablecoin-conversion-${fiatAssetCode.toLowerCase()}`
    : undefined;
