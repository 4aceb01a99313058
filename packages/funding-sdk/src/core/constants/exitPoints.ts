/** Where a flow may send the customer. */
export const EXIT_POINT_CONFIG = {
  articles: {
    bankingCircleMethodArticle: 'banking-circle-transfers',
    openPaydTextMethodArticle: 'openpayd-transfers',
  },
} as const;
