import { operation, query } from '../operation';
import { selectResult } from '../selectors';
import type {
  BulkQuote,
  BulkQuoteLimits,
  BundleQuote,
  PtlQuote,
  QuoteLimits,
  QuoteStatus,
  SweepableAsset,
} from './quoteRecords';

export const {
  getPtlQuoteLimits,
  getPtlQuoteLimitsCacheKeys,
  createGetPtlQuoteLimitsQueryOptions,
  useGetPtlQuoteLimits,
} = query('getPtlQuoteLimits', {
  module: 'instant',
  method: 'GET',
  route: '/instant/quote/limits',
  query: [
    'spend_asset',
    'receive_asset',
    'display_asset',
    'funding_type',
    'funding_method_id',
    'user_balance',
    'preferred_asset_name',
  ],
  required: true,
  select: selectResult<QuoteLimits>,
});

/** Limits of several assets at once. */
export const { getPtlQuoteLimitsV2, getPtlQuoteLimitsV2CacheKeys } = operation(
  'getPtlQuoteLimitsV2',
  {
    module: 'instant',
    method: 'POST',
    route: '/instant/quote/limits/v2',
    body: true,
    select: selectResult<{ asset_limits: Record<string, QuoteLimits> }>,
  },
);

/** Only tells the price: nobody can execute it. */
export const {
  getProspectivePtlQuote,
  getProspectivePtlQuoteCacheKeys,
  createGetProspectivePtlQuoteQueryOptions,
  useGetProspectivePtlQuote,
} = query('getProspectivePtlQuote', {
  module: 'instant',
  method: 'POST',
  route: '/instant/quote/prospective',
  body: true,
  select: selectResult<PtlQuote>,
});

export const { newPtlQuote, newPtlQuoteCacheKeys } = operation('newPtlQuote', {
  module: 'instant',
  method: 'POST',
  route: '/instant/quote',
  body: true,
  select: selectResult<PtlQuote>,
});

export const { executePtlQuote, executePtlQuoteCacheKeys } = operation('executePtlQuote', {
  module: 'instant',
  method: 'POST',
  route: '/instant/quote/{quoteId}',
  body: true,
  select: selectResult<QuoteStatus>,
});

export const {
  statusPtlQuoteV2,
  statusPtlQuoteV2CacheKeys,
  createStatusPtlQuoteV2QueryOptions,
  useStatusPtlQuoteV2,
} = query('statusPtlQuoteV2', {
  module: 'instant',
  method: 'GET',
  route: '/instant/quote/{quoteId}',
  select: selectResult<QuoteStatus>,
});

/** Ends a quote of any kind unless its order is placed, and tells how it stands then. */
export const { cancelPtlQuote, cancelPtlQuoteCacheKeys } = operation('cancelPtlQuote', {
  module: 'instant',
  method: 'DELETE',
  route: '/instant/quote/{quoteId}',
  select: selectResult<QuoteStatus>,
});

export const {
  getBulkPtlQuoteLimits,
  getBulkPtlQuoteLimitsCacheKeys,
  createGetBulkPtlQuoteLimitsQueryOptions,
  useGetBulkPtlQuoteLimits,
} = query('getBulkPtlQuoteLimits', {
  module: 'instant',
  method: 'POST',
  route: '/instant/quote/bulk/limits',
  body: true,
  select: selectResult<BulkQuoteLimits>,
});

/** One quote for turning several assets into another. */
export const { newBulkPtlQuote, newBulkPtlQuoteCacheKeys } = operation('newBulkPtlQuote', {
  module: 'instant',
  method: 'POST',
  route: '/instant/quote/bulk',
  body: true,
  select: selectResult<BulkQuote>,
});

export const { executeBulkPtlQuote, executeBulkPtlQuoteCacheKeys } = operation(
  'executeBulkPtlQuote',
  {
    module: 'instant',
    method: 'POST',
    route: '/instant/quote/bulk/{quoteId}',
    body: true,
    select: selectResult<QuoteStatus>,
  },
);

export const {
  statusBulkPtlQuote,
  statusBulkPtlQuoteCacheKeys,
  createStatusBulkPtlQuoteQueryOptions,
  useStatusBulkPtlQuote,
} = query('statusBulkPtlQuote', {
  module: 'instant',
  method: 'GET',
  route: '/instant/quote/bulk/{quoteId}',
  select: selectResult<QuoteStatus>,
});

/** The balances that are too small to be traded. */
export const {
  getSweepableAssets,
  getSweepableAssetsCacheKeys,
  createGetSweepableAssetsQueryOptions,
  useGetSweepableAssets,
} = query('getSweepableAssets', {
  module: 'instant',
  method: 'GET',
  route: '/instant/dust',
  query: ['receive_asset', 'preferred_asset_name'],
  required: true,
  select: selectResult<SweepableAsset[]>,
});

/** Executed and followed like any bulk quote. */
export const { newDustSweepQuote, newDustSweepQuoteCacheKeys } = operation('newDustSweepQuote', {
  module: 'instant',
  method: 'POST',
  route: '/instant/dust/quote',
  body: true,
  select: selectResult<BulkQuote>,
});

export const {
  getBundleQuoteLimits,
  getBundleQuoteLimitsCacheKeys,
  createGetBundleQuoteLimitsQueryOptions,
  useGetBundleQuoteLimits,
} = query('getBundleQuoteLimits', {
  module: 'instant',
  method: 'POST',
  route: '/instant/bundles/{symbol}/limits',
  body: true,
  select: selectResult<QuoteLimits>,
});

export const {
  getProspectiveBundleQuote,
  getProspectiveBundleQuoteCacheKeys,
  createGetProspectiveBundleQuoteQueryOptions,
  useGetProspectiveBundleQuote,
} = query('getProspectiveBundleQuote', {
  module: 'instant',
  method: 'POST',
  route: '/instant/bundles/{symbol}/prospective',
  body: true,
  select: selectResult<BundleQuote>,
});

/** Executed and followed like the quote of one asset. */
export const { newBundleQuote, newBundleQuoteCacheKeys } = operation('newBundleQuote', {
  module: 'instant',
  method: 'POST',
  route: '/instant/bundles/{symbol}/quote',
  body: true,
  select: selectResult<BundleQuote>,
});
