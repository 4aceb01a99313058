/*
 * Declares GET queries about on-chain wallets: transaction history, user preferences, the wallets
 * themselves and the portfolio data under the `zerion` routes. They are independent of one
 * another, and each yields a request, cache keys, query options and a hook. Results stay unknown,
 * so whoever reads them must check their form first. `getV1TessivanWallet` alone lists query
 * parameters; the others declare just a route.
 */
import { query } from '../operation';
import { selectResult } from '../selectors';

/**
 * The general history. The Solana one below has a route and cache keys of its own, so clearing one
 * set of keys doesn't name the other.
 */
export const {
  getV1TessivanTransactionHistory,
  getV1TessivanTransactionHistoryCacheKeys,
  createGetV1TessivanTransactionHistoryQueryOptions,
  useGetV1TessivanTransactionHistory,
} = query(
  'getV1TessivanTransactionHistory',
  {
    module: 'transaction',
    method: 'GET',
    route: '/v1/tessivan/transaction/history',
    select: selectResult<unknown>,
  },
  'preview',
);

/**
 * Because this result is unknown as well, nothing in the types says that its entries look like
 * those of the general history. Merging the two needs a check on both sides.
 */
export const {
  getV1TessivanTransactionSolanaHistory,
  getV1TessivanTransactionSolanaHistoryCacheKeys,
  createGetV1TessivanTransactionSolanaHistoryQueryOptions,
  useGetV1TessivanTransactionSolanaHistory,
} = query(
  'getV1TessivanTransactionSolanaHistory',
  {
    module: 'transaction',
    method: 'GET',
    route: '/v1/tessivan/transaction/solana-history',
    select: selectResult<unknown>,
  },
  'preview',
);

/**
 * In the "transaction" module despite the wallet in its name, in line with its route.
 */
export const {
  getV1TessivanTransactionWalletRecent,
  getV1TessivanTransactionWalletRecentCacheKeys,
  createGetV1TessivanTransactionWalletRecentQueryOptions,
  useGetV1TessivanTransactionWalletRecent,
} = query(
  'getV1TessivanTransactionWalletRecent',
  {
    module: 'transaction',
    method: 'GET',
    route: '/v1/tessivan/transaction/wallet-recent',
    select: selectResult<unknown>,
  },
  'preview',
);

/**
 * The only query here with the module "user". It reads the preferences; no call that changes them
 * is declared beside it.
 */
export const {
  getV1TessivanUserPreferences,
  getV1TessivanUserPreferencesCacheKeys,
  createGetV1TessivanUserPreferencesQueryOptions,
  useGetV1TessivanUserPreferences,
} = query(
  'getV1TessivanUserPreferences',
  {
    module: 'user',
    method: 'GET',
    route: '/v1/tessivan/user/preferences',
    select: selectResult<unknown>,
  },
  'preview',
);

/**
 * The names in `query` are spelled as the request carries them, with an underscore in
 * `preferred_asset_name`. The parameter `addresses` is plural although the route says "wallet".
 */
export const {
  getV1TessivanWallet,
  getV1TessivanWalletCacheKeys,
  createGetV1TessivanWalletQueryOptions,
  useGetV1TessivanWallet,
} = query(
  'getV1TessivanWallet',
  {
    module: 'wallet',
    method: 'GET',
    route: '/v1/tessivan/wallet',
    query: ['addresses', 'preferred_asset_name'],
    select: selectResult<unknown>,
  },
  'preview',
);

/**
 * "names" is a fixed part of the route below `/wallet`, not the value of a placeholder.
 */
export const {
  getV1TessivanWalletNames,
  getV1TessivanWalletNamesCacheKeys,
  createGetV1TessivanWalletNamesQueryOptions,
  useGetV1TessivanWalletNames,
} = query(
  'getV1TessivanWalletNames',
  {
    module: 'wallet',
    method: 'GET',
    route: '/v1/tessivan/wallet/names',
    select: selectResult<unknown>,
  },
  'preview',
);

/**
 * Gives the chains as unknown, so a caller can't loop over them until it has made sure that they
 * are a list.
 */
export const {
  getV1TessivanWalletSupportedChains,
  getV1TessivanWalletSupportedChainsCacheKeys,
  createGetV1TessivanWalletSupportedChainsQueryOptions,
  useGetV1TessivanWalletSupportedChains,
} = query(
  'getV1TessivanWalletSupportedChains',
  {
    module: 'wallet',
    method: 'GET',
    route: '/v1/tessivan/wallet/supported-chains',
    select: selectResult<unknown>,
  },
  'preview',
);

/**
 * Watched wallets have a route apart from `getV1TessivanWallet`, and separate cache keys with it.
 */
export const {
  getV1TessivanWalletWatched,
  getV1TessivanWalletWatchedCacheKeys,
  createGetV1TessivanWalletWatchedQueryOptions,
  useGetV1TessivanWalletWatched,
} = query(
  'getV1TessivanWalletWatched',
  {
    module: 'wallet',
    method: 'GET',
    route: '/v1/tessivan/wallet/watched',
    select: selectResult<unknown>,
  },
  'preview',
);

/**
 * For details, where `getV1TessivanZerionNfts` is the plural overview. The types don't tell the
 * two results apart.
 */
export const {
  getV1TessivanZerionNftDetails,
  getV1TessivanZerionNftDetailsCacheKeys,
  createGetV1TessivanZerionNftDetailsQueryOptions,
  useGetV1TessivanZerionNftDetails,
} = query(
  'getV1TessivanZerionNftDetails',
  {
    module: 'zerion',
    method: 'GET',
    route: '/v1/tessivan/zerion/nft-details',
    select: selectResult<unknown>,
  },
  'preview',
);

/**
 * The module "zerion" matches the segment after `/v1/tessivan/`, as it does for the other queries
 * of this group.
 */
export const {
  getV1TessivanZerionNfts,
  getV1TessivanZerionNftsCacheKeys,
  createGetV1TessivanZerionNftsQueryOptions,
  useGetV1TessivanZerionNfts,
} = query(
  'getV1TessivanZerionNfts',
  {
    module: 'zerion',
    method: 'GET',
    route: '/v1/tessivan/zerion/nfts',
    select: selectResult<unknown>,
  },
  'preview',
);

/**
 * Not to be mixed up with `getV1TessivanZerionTotalPortfolio`, which has another route; both
 * results are unknown, so a mix-up compiles.
 */
export const {
  getV1TessivanZerionPortfolio,
  getV1TessivanZerionPortfolioCacheKeys,
  createGetV1TessivanZerionPortfolioQueryOptions,
  useGetV1TessivanZerionPortfolio,
} = query(
  'getV1TessivanZerionPortfolio',
  {
    module: 'zerion',
    method: 'GET',
    route: '/v1/tessivan/zerion/portfolio',
    select: selectResult<unknown>,
  },
  'preview',
);

/**
 * The route is one segment, `portfolio-balance-history`, and doesn't lie below `/portfolio`.
 */
export const {
  getV1TessivanZerionPortfolioBalanceHistory,
  getV1TessivanZerionPortfolioBalanceHistoryCacheKeys,
  createGetV1TessivanZerionPortfolioBalanceHistoryQueryOptions,
  useGetV1TessivanZerionPortfolioBalanceHistory,
} = query(
  'getV1TessivanZerionPortfolioBalanceHistory',
  {
    module: 'zerion',
    method: 'GET',
    route: '/v1/tessivan/zerion/portfolio-balance-history',
    select: selectResult<unknown>,
  },
  'preview',
);

/**
 * "Total" stands before "portfolio" in name and route, so the exports don't sort next to those of
 * the plain portfolio.
 */
export const {
  getV1TessivanZerionTotalPortfolio,
  getV1TessivanZerionTotalPortfolioCacheKeys,
  createGetV1TessivanZerionTotalPortfolioQueryOptions,
  useGetV1TessivanZerionTotalPortfolio,
} = query(
  'getV1TessivanZerionTotalPortfolio',
  {
    module: 'zerion',
    method: 'GET',
    route: '/v1/tessivan/zerion/total-portfolio',
    select: selectResult<unknown>,
  },
  'preview',
);

/**
 * The capital H of "24H" is part of the route, which is otherwise in lower case. URL paths are
 * case-sensitive, so writing it small would ask for a different path.
 */
export const {
  getV1TessivanZerionWalletChart24H,
  getV1TessivanZerionWalletChart24HCacheKeys,
  createGetV1TessivanZerionWalletChart24HQueryOptions,
  useGetV1TessivanZerionWalletChart24H,
} = query(
  'getV1TessivanZerionWalletChart24H',
  {
    module: 'zerion',
    method: 'GET',
    route: '/v1/tessivan/zerion/wallet-chart-24H',
    select: selectResult<unknown>,
  },
  'preview',
);

/**
 * Profit and loss as the backend gives it. As the type is unknown, figures have to be checked to
 * be numbers or text before any reckoning.
 */
export const {
  getV1TessivanZerionWalletPnl,
  getV1TessivanZerionWalletPnlCacheKeys,
  createGetV1TessivanZerionWalletPnlQueryOptions,
  useGetV1TessivanZerionWalletPnl,
} = query(
  'getV1TessivanZerionWalletPnl',
  {
    module: 'zerion',
    method: 'GET',
    route: '/v1/tessivan/zerion/wallet-pnl',
    select: selectResult<unknown>,
  },
  'preview',
);

/**
 * A GET, so it reads the subscription and neither creates nor ends one.
 */
export const {
  getV1TessivanZerionWebhookSubscription,
  getV1TessivanZerionWebhookSubscriptionCacheKeys,
  createGetV1TessivanZerionWebhookSubscriptionQueryOptions,
  useGetV1TessivanZerionWebhookSubscription,
} = query(
  'getV1TessivanZerionWebhookSubscription',
  {
    module: 'zerion',
    method: 'GET',
    route: '/v1/tessivan/zerion/webhook-subscription',
    select: selectResult<unknown>,
  },
  'preview',
);
