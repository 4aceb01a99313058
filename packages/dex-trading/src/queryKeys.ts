/*
 * Builds the cache keys, all under one root segment. React Query matches keys by prefix, so a key
 * without parameters reaches the entries that begin with it; the second segment must stay the same
 * in both forms. Inputs that ask for the same thing are brought to one form first.
 */
import {
  type DexOrdersQuery,
  type DexQuoteRequest,
  type DexTransactionsQuery,
  normalizePageSize,
} from './contract';

/**
 * Sorts a copy, since sort changes its array. The order of statuses doesn't matter: ['b', 'a'] and
 * ['a', 'b'] both give 'a,b'. An empty list and a missing one both mean no filter.
 */
const toStatusesKey = (statuses: DexOrdersQuery['statuses'] = []) =>
  statuses.length === 0 ? 'all' : [...statuses].sort().join(',');

/**
 * A request field left out here would let two different quotes share an entry.
 */
const keyOfQuote = (request: DexQuoteRequest) => [
  request.type,
  request.tokenId,
  request.fundingSource,
  request.amount,
  request.displayCurrency,
];

/** Whoever changes something invalidates by the keys without parameters. */
export const dexTradingQueryKeys = {
  all: ['dex-trading'],
  portfolioPositionsAll: ['dex-trading', 'portfolio-positions'],
  portfolioSummaryAll: ['dex-trading', 'portfolio-summary'],
  portfolioChartAll: ['dex-trading', 'portfolio-chart'],
  // Keys are compared by content, so a new object with equal fields finds the same entry.
  home: (list: unknown) => ['dex-trading', 'home', list],
  search: (term: string, quoteAsset: string) => [
    'dex-trading',
    'search',
    term.trim().toLowerCase(),
    quoteAsset,
  ],
  tokenById: (tokenId: string, quoteAsset: string) => ['dex-trading', 'token', tokenId, quoteAsset],
  portfolioPositions: (quoteAsset: string) => ['dex-trading', 'portfolio-positions', quoteAsset],
  portfolioSummary: (quoteAsset: string) => ['dex-trading', 'portfolio-summary', quoteAsset],
  portfolioChart: (quoteAsset: string, interval: string) => [
    'dex-trading',
    'portfolio-chart',
    quoteAsset,
    interval,
  ],
  tokenPosition: (tokenId: string, quoteAsset: string) => [
    'dex-trading',
    'token-position',
    tokenId,
    quoteAsset,
  ],
  tokenHeldBalance: (tokenId: string) => ['dex-trading', 'token-held-balance', tokenId],
  quote: (request: DexQuoteRequest) => ['dex-trading', 'quote', ...keyOfQuote(request)],
  // Has its own second segment, so that an estimate and a quote for the same request don't
  // overwrite each other.
  prospectiveQuote: (request: DexQuoteRequest) => [
    'dex-trading',
    'prospective-quote',
    ...keyOfQuote(request),
  ],
  order: (orderId: string) => ['dex-trading', 'order', orderId],
  orders: ({ tokenId, statuses, cursor, pageSize }: DexOrdersQuery) => [
    'dex-trading',
    'orders',
    tokenId,
    toStatusesKey(statuses),
    cursor ?? null,
    normalizePageSize(pageSize),
  ],
  // Only a missing bound becomes 'any'; a timestamp of 0 stays in the key.
  transactions: (query: DexTransactionsQuery) => [
    'dex-trading',
    'transactions',
    query.tokenId,
    query.fromTimestamp ?? 'any',
    query.toTimestamp ?? 'any',
    query.cursor ?? null,
    normalizePageSize(query.pageSize),
  ],
  tokenPriceHistory: (tokenId: string, quoteAsset: string, interval: string) => [
    'dex-trading',
    'token-price-history',
    tokenId,
    quoteAsset,
    interval,
  ],
};
