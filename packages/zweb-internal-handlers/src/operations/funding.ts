/*
 * Declares the reading calls for funding: limits, methods, status, networks, addresses, assets and
 * fees. `query` hands back four names for each call (the call, its cache keys, a factory of query
 * options and a hook), all built on the name in its first argument, so a rename has to change the
 * string and the destructured names together. There are two generations: the `/funding/v1` routes
 * pass `send: '2025'` and unwrap their answer with `dataOf`, while the others leave `send` out and
 * go through the result selectors. Both reuse the shapes of `fundingRecords`, so changing one of
 * those can reach calls of either generation.
 */
import { operation, query } from '../operation';
import { dataOf, resultOf, selectResult } from '../selectors';
import * as shape from '../shape';
import {
  addressV1,
  depositMethodV0,
  fundingLimits,
  fundingStatus,
  methodV1,
  networkInfo,
  transferFee,
  travelRuleEligibility,
} from './fundingRecords';

/**
 * Reads the same `fundingLimits` as the two v1 limit calls, but through `resultOf`. Only this one
 * takes `account_id` and `full_precision`.
 */
export const {
  getDepositsLimits,
  getDepositsLimitsCacheKeys,
  createGetDepositsLimitsQueryOptions,
  useGetDepositsLimits,
} = query('getDepositsLimits', {
  module: 'deposits',
  method: 'GET',
  route: '/deposits/limits',
  query: ['asset_class', 'asset', 'full_precision', 'preferred_asset_name', 'account_id'],
  required: true,
  select: resultOf(fundingLimits),
});

/**
 * The answer is the list itself, not a record with `items` as in `listFundingMethodsV1`, and its
 * entries have another shape, so the two can't be swapped without changing their readers.
 */
export const {
  getDepositMethods,
  getDepositMethodsCacheKeys,
  createGetDepositMethodsQueryOptions,
  useGetDepositMethods,
} = query('getDepositMethods', {
  module: 'deposits',
  method: 'GET',
  route: '/deposits/methods',
  query: [
    'asset_class',
    'asset',
    'asset_type',
    'category',
    'skip_session_data',
    'preferred_asset_name',
    'tags',
    'rebase_multiplier',
    'account_id',
  ],
  headerParams: true,
  select: resultOf(shape.list(depositMethodV0)),
});

/**
 * Can be narrowed by `request_id`, `tx_ids` or `status`. `listFundingDepositsV1` yields the same
 * `fundingStatus` entries but declares no parameters, so looking up one particular deposit has to
 * go through here.
 */
export const {
  listDepositStatus,
  listDepositStatusCacheKeys,
  createListDepositStatusQueryOptions,
  useListDepositStatus,
} = query('listDepositStatus', {
  module: 'deposits',
  method: 'GET',
  route: '/deposits/status',
  query: [
    'request_id',
    'tx_ids',
    'asset',
    'asset_class',
    'status',
    'limit',
    'account_id',
    'preferred_asset_name',
  ],
  select: resultOf(shape.list(fundingStatus)),
});

/**
 * Built with `operation` rather than `query`, so there is no hook and no options factory to take
 * from it. The answer is typed `unknown`: a caller has to check its form before using any of it.
 */
export const { getPlaidInstitutionLogos, getPlaidInstitutionLogosCacheKeys } = operation(
  'getPlaidInstitutionLogos',
  {
    module: 'deposits',
    method: 'GET',
    route: '/deposits/plaid/institution/logos',
    query: ['asset', 'institution_ids', 'method', 'page', 'preferred_asset_name'],
    headerParams: true,
    required: true,
    select: selectResult<unknown>,
  },
  'early',
);

export const {
  getTravelRuleEligibility,
  getTravelRuleEligibilityCacheKeys,
  createGetTravelRuleEligibilityQueryOptions,
  useGetTravelRuleEligibility,
} = query('getTravelRuleEligibility', {
  module: 'travelRule',
  method: 'GET',
  route: '/travel-rule/eligibility',
  query: [
    'eligibility_id',
    'amount',
    'address',
    'network',
    'asset',
    'asset_class',
    'preferred_asset_name',
  ],
  select: resultOf(travelRuleEligibility),
});

/**
 * `items` may be missing and no default list is given, so a reader has to allow for undefined
 * before looping over it.
 */
export const {
  listFundingNetworksV1,
  listFundingNetworksV1CacheKeys,
  createListFundingNetworksV1QueryOptions,
  useListFundingNetworksV1,
} = query(
  'listFundingNetworksV1',
  {
    module: 'funding',
    method: 'GET',
    route: '/funding/v1/networks',
    send: '2025',
    select: dataOf(shape.record({ items: shape.optional(shape.list(networkInfo)) })),
  },
  'preview',
);

export const {
  listFundingAddressesV1,
  listFundingAddressesV1CacheKeys,
  createListFundingAddressesV1QueryOptions,
  useListFundingAddressesV1,
} = query(
  'listFundingAddressesV1',
  {
    module: 'funding',
    method: 'GET',
    route: '/funding/v1/addresses',
    query: ['address_scope', 'limit', 'preferred_asset_name'],
    send: '2025',
    select: dataOf(shape.record({ items: shape.optional(shape.list(addressV1), 'none') })),
  },
  'preview',
);

/**
 * `{direction}` is part of the path, not of `query`, so it has to be given for the route to be
 * complete. Unlike its neighbours this answer has no `items`: it is a table whose values are
 * lists, and of each asset only `name` is declared.
 */
export const {
  listFundingAssetsV1,
  listFundingAssetsV1CacheKeys,
  createListFundingAssetsV1QueryOptions,
  useListFundingAssetsV1,
} = query(
  'listFundingAssetsV1',
  {
    module: 'funding',
    method: 'GET',
    route: '/funding/v1/{direction}/assets',
    query: ['asset_class', 'preferred_asset_name'],
    send: '2025',
    select: dataOf(shape.table(shape.list(shape.record({ name: shape.text })))),
  },
  'preview',
);

/**
 * Takes `{direction}` in the path as `listFundingAssetsV1` does, but answers with `items`, and can
 * be narrowed to one `asset`.
 */
export const {
  listFundingMethodsV1,
  listFundingMethodsV1CacheKeys,
  createListFundingMethodsV1QueryOptions,
  useListFundingMethodsV1,
} = query(
  'listFundingMethodsV1',
  {
    module: 'funding',
    method: 'GET',
    route: '/funding/v1/{direction}/methods',
    query: ['asset', 'asset_class', 'preferred_asset_name'],
    send: '2025',
    select: dataOf(shape.record({ items: shape.optional(shape.list(methodV1), 'none') })),
  },
  'preview',
);

export const {
  listFundingDepositsV1,
  listFundingDepositsV1CacheKeys,
  createListFundingDepositsV1QueryOptions,
  useListFundingDepositsV1,
} = query(
  'listFundingDepositsV1',
  {
    module: 'funding',
    method: 'GET',
    route: '/funding/v1/deposits',
    send: '2025',
    select: dataOf(shape.record({ items: shape.optional(shape.list(fundingStatus)) })),
  },
  'preview',
);

/**
 * Differs from `listFundingWithdrawalLimitsV1` in name and route alone; a change to the parameters
 * or the shape of one most likely belongs in both.
 */
export const {
  listFundingDepositLimitsV1,
  listFundingDepositLimitsV1CacheKeys,
  createListFundingDepositLimitsV1QueryOptions,
  useListFundingDepositLimitsV1,
} = query(
  'listFundingDepositLimitsV1',
  {
    module: 'funding',
    method: 'GET',
    route: '/funding/v1/deposit-limits',
    query: ['asset', 'asset_class', 'preferred_asset_name'],
    send: '2025',
    required: true,
    select: dataOf(fundingLimits),
  },
  'preview',
);

export const {
  listFundingWithdrawalLimitsV1,
  listFundingWithdrawalLimitsV1CacheKeys,
  createListFundingWithdrawalLimitsV1QueryOptions,
  useListFundingWithdrawalLimitsV1,
} = query(
  'listFundingWithdrawalLimitsV1',
  {
    module: 'funding',
    method: 'GET',
    route: '/funding/v1/withdrawal-limits',
    query: ['asset', 'asset_class', 'preferred_asset_name'],
    send: '2025',
    required: true,
    select: dataOf(fundingLimits),
  },
  'preview',
);

/**
 * Although it calculates, this is a GET without a body: `amount` and `method_id` travel in the
 * query string, so a fee holds just for the amount and method it was asked with.
 */
export const {
  calculateFundingFeesV1,
  calculateFundingFeesV1CacheKeys,
  createCalculateFundingFeesV1QueryOptions,
  useCalculateFundingFeesV1,
} = query(
  'calculateFundingFeesV1',
  {
    module: 'funding',
    method: 'GET',
    route: '/funding/v1/fees',
    query: ['asset', 'amount', 'method_id', 'preferred_asset_name'],
    send: '2025',
    required: true,
    select: dataOf(transferFee),
  },
  'preview',
);
