/*
 * Covers the life of a quote for one asset, several assets or a bundle: read the limits, ask for a
 * price, create the quote, execute it by its `quote_id`, then follow its status until it is over.
 * The operations that return a price also pass a check from `truth` as `isTrue`, chosen to fit
 * their request. Execution, status and cancelling share the record `quoteStatus`.
 */
import { operation, query } from '../operation';
import { payload } from '../row';
import { resultOf } from '../selectors';
import * as shape from '../shape';
import * as truth from '../truth';
import {
  bulkQuote,
  bulkQuoteLimits,
  bundleQuote,
  ptlQuote,
  ptlQuoteV2,
  quoteLimits,
  quoteStatus,
  sweepableAsset,
} from './quoteRecords';
import type {
  BulkQuoteRequest,
  BundleLimitsRequest,
  BundleQuoteRequest,
  DustSweepRequest,
  ProspectiveQuoteRequest,
  PtlQuoteLimitsV2Payload,
  PtlQuoteRequest,
  PtlQuoteV2Request,
  QuoteExecution,
} from './quoteRequests';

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
  select: resultOf(quoteLimits),
});

/** Limits of several assets at once. */
export const { getPtlQuoteLimitsV2, getPtlQuoteLimitsV2CacheKeys } = operation(
  'getPtlQuoteLimitsV2',
  {
    module: 'instant',
    method: 'POST',
    route: '/instant/quote/limits/v2',
    body: payload<PtlQuoteLimitsV2Payload>(),
    select: resultOf(bulkQuoteLimits),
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
  body: payload<ProspectiveQuoteRequest>(),
  select: resultOf(ptlQuote),
  isTrue: truth.answersOrder,
});

/**
 * `amount` counts on the side that `amount_asset` names: "50" with "receive" asks for 50 of the
 * received asset, and `spend` in the answer tells what that takes.
 */
export const { newPtlQuote, newPtlQuoteCacheKeys } = operation('newPtlQuote', {
  module: 'instant',
  method: 'POST',
  route: '/instant/quote',
  body: payload<PtlQuoteRequest>(),
  select: resultOf(ptlQuote),
  isTrue: truth.answersOrder,
});

/**
 * An answer doesn't mean that the trade is done: it can carry a `challenge` that the customer must
 * complete first, so go on with `statusPtlQuoteV2`. Confirmations stand beside the payment data in
 * the body, not nested under it.
 */
export const { executePtlQuote, executePtlQuoteCacheKeys } = operation('executePtlQuote', {
  module: 'instant',
  method: 'POST',
  route: '/instant/quote/{quoteId}',
  body: payload<QuoteExecution>(),
  select: resultOf(quoteStatus),
});

/**
 * Shares its route with executing and cancelling; only the HTTP method tells the three apart.
 */
export const {
  statusPtlQuoteV2,
  statusPtlQuoteV2CacheKeys,
  createStatusPtlQuoteV2QueryOptions,
  useStatusPtlQuoteV2,
} = query('statusPtlQuoteV2', {
  module: 'instant',
  method: 'GET',
  route: '/instant/quote/{quoteId}',
  select: resultOf(quoteStatus),
});

/** Ends a quote of any kind unless its order is placed, and tells how it stands then. */
export const { cancelPtlQuote, cancelPtlQuoteCacheKeys } = operation('cancelPtlQuote', {
  module: 'instant',
  method: 'DELETE',
  route: '/instant/quote/{quoteId}',
  select: resultOf(quoteStatus),
});

/**
 * The answer is a table by spent asset, so a request that spends two assets needs a lookup for
 * each.
 */
export const {
  getBulkPtlQuoteLimits,
  getBulkPtlQuoteLimitsCacheKeys,
  createGetBulkPtlQuoteLimitsQueryOptions,
  useGetBulkPtlQuoteLimits,
} = query('getBulkPtlQuoteLimits', {
  module: 'instant',
  method: 'POST',
  route: '/instant/quote/bulk/limits',
  body: payload<BulkQuoteRequest>(),
  select: resultOf(bulkQuoteLimits),
});

/** One quote for turning several assets into another. */
export const { newBulkPtlQuote, newBulkPtlQuoteCacheKeys } = operation('newBulkPtlQuote', {
  module: 'instant',
  method: 'POST',
  route: '/instant/quote/bulk',
  body: payload<BulkQuoteRequest>(),
  select: resultOf(bulkQuote),
  isTrue: truth.answersBulkOrder,
});

/**
 * Shared by the two operations below, so a change here reaches both. The route is that of
 * `newBulkPtlQuote`, but body, record and check differ and can't be swapped. `as const` keeps
 * `method` the literal "POST" instead of widening it to `string`.
 */
const quoteV2 = {
  module: 'instant',
  method: 'POST',
  route: '/instant/quote/bulk',
  query: ['account_id', 'preferred_asset_name'],
  body: payload<PtlQuoteV2Request>(),
  select: resultOf(ptlQuoteV2),
  isTrue: truth.answersOrderV2,
} as const;

/** The same in the newer form. Executed and followed like the quote of one asset. */
export const { newPtlQuoteV2, newPtlQuoteV2CacheKeys } = operation('newPtlQuoteV2', quoteV2);

/** Pays for an allocation to a vault, which executes it. */
export const { hybridQuoteConversion, hybridQuoteConversionCacheKeys } = operation(
  'hybridQuoteConversion',
  quoteV2,
);

/**
 * For quotes from `newBulkPtlQuote` and `newDustSweepQuote`. One from `newPtlQuoteV2` goes to
 * `executePtlQuote`, although it was created under the bulk route.
 */
export const { executeBulkPtlQuote, executeBulkPtlQuoteCacheKeys } = operation(
  'executeBulkPtlQuote',
  {
    module: 'instant',
    method: 'POST',
    route: '/instant/quote/bulk/{quoteId}',
    body: payload<QuoteExecution>(),
    select: resultOf(quoteStatus),
  },
);

/**
 * Gives the same record as `statusPtlQuoteV2`, so one way of judging a status serves both.
 * Cancelling has no bulk route of its own.
 */
export const {
  statusBulkPtlQuote,
  statusBulkPtlQuoteCacheKeys,
  createStatusBulkPtlQuoteQueryOptions,
  useStatusBulkPtlQuote,
} = query('statusBulkPtlQuote', {
  module: 'instant',
  method: 'GET',
  route: '/instant/quote/bulk/{quoteId}',
  select: resultOf(quoteStatus),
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
  select: resultOf(shape.completeList(sweepableAsset)),
});

/** Executed and followed like any bulk quote. */
export const { newDustSweepQuote, newDustSweepQuoteCacheKeys } = operation('newDustSweepQuote', {
  module: 'instant',
  method: 'POST',
  route: '/instant/dust/quote',
  body: payload<DustSweepRequest>(),
  select: resultOf(bulkQuote),
  isTrue: truth.isSweepTrue,
});

/**
 * One pair of sides, as for a single asset, and not a table. Only a purchase can name a
 * `funding_type`.
 */
export const {
  getBundleQuoteLimits,
  getBundleQuoteLimitsCacheKeys,
  createGetBundleQuoteLimitsQueryOptions,
  useGetBundleQuoteLimits,
} = query('getBundleQuoteLimits', {
  module: 'instant',
  method: 'POST',
  route: '/instant/bundles/{symbol}/limits',
  body: payload<BundleLimitsRequest>(),
  select: resultOf(quoteLimits),
});

/**
 * Takes the same body as `newBundleQuote`, but the fees of a purchase still include `fee_discount`
 * here. With fees of 3 and a discount of 1 in the same asset, the member pays 2; a quote from
 * `newBundleQuote` would already show 2, so subtracting there would count the discount twice.
 */
export const {
  getProspectiveBundleQuote,
  getProspectiveBundleQuoteCacheKeys,
  createGetProspectiveBundleQuoteQueryOptions,
  useGetProspectiveBundleQuote,
} = query('getProspectiveBundleQuote', {
  module: 'instant',
  method: 'POST',
  route: '/instant/bundles/{symbol}/prospective',
  body: payload<BundleQuoteRequest>(),
  select: resultOf(bundleQuote),
  isTrue: truth.answersBundleOrder,
});

/** Executed and followed like the quote of one asset. */
export const { newBundleQuote, newBundleQuoteCacheKeys } = operation('newBundleQuote', {
  module: 'instant',
  method: 'POST',
  route: '/instant/bundles/{symbol}/quote',
  body: payload<BundleQuoteRequest>(),
  select: resultOf(bundleQuote),
  isTrue: truth.answersBundleOrder,
});
