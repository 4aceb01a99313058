import { operation, query } from '../operation';
import { payload } from '../row';
import { resultOf, withoutContent } from '../selectors';
import type { TypeOf } from '../shape';
import * as shape from '../shape';

const riskRating = shape.oneOf<'unknown' | 'low' | 'medium' | 'high'>();

const referenceBundle = shape.record({
  /** The bundle's symbol. */
  asset: shape.text,
  /** Only "tradable" lets it take part in an instant trade; "upgrade_pending" soon will again. */
  status: shape.optional(shape.text, 'none', 'tradable'),
  /** How often it is brought back to its weights: "day", "week", "month", "quarter" or "year". */
  rebalance_interval: shape.optional(shape.text),
  /** Of a bundle of stocks. */
  risk_rating: shape.optional(riskRating),
  allocations: shape.optional(
    shape.completeList(
      shape.record({
        asset: shape.record({
          asset: shape.text,
          asset_class: shape.text,
          /** An object for some assets, which says nothing to the app. */
          subclass: shape.optional(shape.text),
        }),
        /** Share of the bundle, in per cent. */
        weight: shape.numeric,
      }),
    ),
    'none',
    [],
  ),
});
export type ReferenceBundle = TypeOf<typeof referenceBundle>;

export const {
  getReferenceBundles,
  getReferenceBundlesCacheKeys,
  createGetReferenceBundlesQueryOptions,
  useGetReferenceBundles,
} = query('getReferenceBundles', {
  module: 'bundles',
  method: 'GET',
  route: '/referenceBundles',
  security: false,
  select: resultOf(shape.list(referenceBundle)),
});

export const {
  getReferenceBundle,
  getReferenceBundleCacheKeys,
  createGetReferenceBundleQueryOptions,
  useGetReferenceBundle,
} = query(
  'getReferenceBundle',
  {
    module: 'bundles',
    method: 'GET',
    route: '/referenceBundles/{symbol}',
    security: false,
    select: resultOf(referenceBundle),
  },
  'preview',
);

export const {
  getRecommendedReferenceBundles,
  getRecommendedReferenceBundlesCacheKeys,
  createGetRecommendedReferenceBundlesQueryOptions,
  useGetRecommendedReferenceBundles,
} = query(
  'getRecommendedReferenceBundles',
  {
    module: 'bundles',
    method: 'GET',
    route: '/recommendedReferenceBundles',
    select: resultOf(
      shape.record({
        /** Of the customer, by their own answers. */
        risk_rating: shape.optional(riskRating),
        bundles: shape.list(referenceBundle),
      }),
    ),
  },
  'preview',
);

const userBundle = shape.record({
  /** The bundle's symbol. */
  asset: shape.text,
  total_value: shape.decimal,
  /** What is in it; the values add up to the total. */
  holdings: shape.completeList(
    shape.record({
      asset: shape.text,
      asset_class: shape.text,
      balance: shape.decimal,
      value: shape.decimal,
    }),
  ),
});
export type UserBundle = TypeOf<typeof userBundle>;

export const {
  getUserBundles,
  getUserBundlesCacheKeys,
  createGetUserBundlesQueryOptions,
  useGetUserBundles,
} = query('getUserBundles', {
  module: 'bundles',
  method: 'GET',
  route: '/userBundles',
  query: ['quote_asset', 'quote_asset_class', 'preferred_asset_name'],
  required: true,
  select: resultOf(shape.list(userBundle)),
});

export const {
  getUserBundle,
  getUserBundleCacheKeys,
  createGetUserBundleQueryOptions,
  useGetUserBundle,
} = query('getUserBundle', {
  module: 'bundles',
  method: 'GET',
  route: '/userBundles/{symbol}',
  query: ['quote_asset', 'quote_asset_class', 'preferred_asset_name'],
  select: resultOf(userBundle),
});

const unbundling = shape.record({ is_done: shape.boolean });

/** Takes a bundle apart: its assets stay in the account, and count as bought one by one. */
export const { unbundle } = operation('unbundle', {
  module: 'bundles',
  method: 'POST',
  route: '/userBundles/{symbol}/unbundle',
  body: payload<{ request_id: string }>(),
  select: resultOf(unbundling),
});

/** Whether the request with that id has arrived and taken effect. */
export const { getUnbundling } = operation('getUnbundling', {
  module: 'bundles',
  method: 'GET',
  route: '/userBundles/{symbol}/unbundle/{requestId}',
  select: resultOf(unbundling),
});

export const {
  getUserAssetBlacklist,
  getUserAssetBlacklistCacheKeys,
  createGetUserAssetBlacklistQueryOptions,
  useGetUserAssetBlacklist,
} = query(
  'getUserAssetBlacklist',
  {
    module: 'bundles',
    method: 'GET',
    route: '/bundles/blacklist',
    select: resultOf(shape.record({ assets: shape.list(shape.text) })),
  },
  'preview',
);

export const { setUserAssetBlacklist } = operation('setUserAssetBlacklist', {
  module: 'bundles',
  method: 'PUT',
  route: '/bundles/blacklist',
  body: payload<{ assets: string[] }>(),
  select: withoutContent,
});
