export {
  createGetPortfolioTransactionsV2QueryOptions,
  getPortfolioTransactionsV2,
  getPortfolioTransactionsV2CacheKeys,
  useGetPortfolioTransactionsV2,
} from '@frontend/zweb-internal-handlers';
