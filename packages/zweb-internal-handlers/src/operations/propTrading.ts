import { query } from '../operation';
import { selectData, selectResult } from '../selectors';

export const {
  listAscendoAccounts,
  listAscendoAccountsCacheKeys,
  createListAscendoAccountsQueryOptions,
  useListAscendoAccounts,
} = query(
  'listAscendoAccounts',
  {
    module: 'ascendo',
    method: 'GET',
    route: '/ascendo/v1/accounts',
    select: selectResult<unknown>,
  },
  'preview',
);

export const {
  listAscendoPlans,
  listAscendoPlansCacheKeys,
  createListAscendoPlansQueryOptions,
  useListAscendoPlans,
} = query(
  'listAscendoPlans',
  {
    module: 'ascendo',
    method: 'GET',
    route: '/ascendo/v1/plans',
    select: selectResult<unknown>,
  },
  'preview',
);

export const {
  getAscendoAccount,
  getAscendoAccountCacheKeys,
  createGetAscendoAccountQueryOptions,
  useGetAscendoAccount,
} = query(
  'getAscendoAccount',
  {
    module: 'ascendo',
    method: 'GET',
    route: '/ascendo/v1/account',
    query: ['account_id', 'preferred_asset_name'],
    select: selectResult<unknown>,
  },
  'preview',
);

export const {
  getAscendoPurchase,
  getAscendoPurchaseCacheKeys,
  createGetAscendoPurchaseQueryOptions,
  useGetAscendoPurchase,
} = query(
  'getAscendoPurchase',
  {
    module: 'ascendo',
    method: 'GET',
    route: '/ascendo/v1/purchases/{purchaseId}',
    select: selectResult<unknown>,
  },
  'preview',
);

export const {
  getAscendoTradingFees,
  getAscendoTradingFeesCacheKeys,
  createGetAscendoTradingFeesQueryOptions,
  useGetAscendoTradingFees,
} = query(
  'getAscendoTradingFees',
  {
    module: 'ascendo',
    method: 'GET',
    route: '/ascendo/v1/trading-fees',
    select: selectResult<unknown>,
  },
  'preview',
);

export const {
  getPropPositionsOverview,
  getPropPositionsOverviewCacheKeys,
  createGetPropPositionsOverviewQueryOptions,
  useGetPropPositionsOverview,
} = query(
  'getPropPositionsOverview',
  {
    module: 'propTrading',
    method: 'GET',
    route: '/prop-trading/v1/positions/overview',
    query: ['account_id', 'preferred_asset_name'],
    send: '2025',
    select: selectData<unknown>,
  },
  'preview',
);

export const {
  getPropTradingStatus,
  getPropTradingStatusCacheKeys,
  createGetPropTradingStatusQueryOptions,
  useGetPropTradingStatus,
} = query(
  'getPropTradingStatus',
  {
    module: 'propTrading',
    method: 'GET',
    route: '/prop-trading/v1/status',
    select: selectResult<unknown>,
  },
  'preview',
);
