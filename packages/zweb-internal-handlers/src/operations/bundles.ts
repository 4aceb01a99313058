import { query } from '../operation';
import { selectResult } from '../selectors';

export interface ReferenceBundle {
  /** The bundle's symbol. */
  asset: string;
  /** Only "tradable" lets it take part in an instant trade. */
  status?: string;
  allocations: {
    asset: { asset: string; asset_class: string; subclass?: unknown };
    /** Share of the bundle. */
    weight: number | string;
  }[];
}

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
  select: selectResult<ReferenceBundle[]>,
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
    select: selectResult<ReferenceBundle>,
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
    select: selectResult<unknown>,
  },
  'preview',
);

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
  select: selectResult<unknown[]>,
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
  select: selectResult<unknown>,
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
    select: selectResult<{ assets: string[] }>,
  },
  'preview',
);
