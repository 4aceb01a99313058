/** Where a flow may send the customer. */
export const EXIT_POINT_CONFIG = {
  articles: {
    bankingCircleMethodArticle: 'banking-circle-transfers',
    openPaydTextMethodArticle: 'openpayd-transfers',
  },
  externalUrls: { moneyGramLocations: 'https://locations.moneygram.example' },
} as const;
