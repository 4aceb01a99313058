import type { Query } from '@frontend/zweb-request';
import { DERIVATIVES, HISTORY, key, operation, query, takes } from '../operation';
import * as records from './records';

export const {
  getFuturesBalances,
  getFuturesBalancesCacheKeys,
  createGetFuturesBalancesQueryOptions,
  useGetFuturesBalances,
} = query('getFuturesBalances', {
  method: 'GET',
  path: DERIVATIVES,
  route: '/balances',
  key: () => key('GET', `${DERIVATIVES}/balances`),
  shape: records.balances,
});

export const {
  getFuturesOpenPositions,
  getFuturesOpenPositionsCacheKeys,
  createGetFuturesOpenPositionsQueryOptions,
  useGetFuturesOpenPositions,
} = query('getFuturesOpenPositions', {
  method: 'GET',
  path: DERIVATIVES,
  route: '/openpositions',
  key: () => key('GET', `${DERIVATIVES}/openpositions`),
  shape: records.openPositions,
});

export const {
  getFuturesOpenOrders,
  getFuturesOpenOrdersCacheKeys,
  createGetFuturesOpenOrdersQueryOptions,
  useGetFuturesOpenOrders,
} = query('getFuturesOpenOrders', {
  method: 'GET',
  path: DERIVATIVES,
  route: '/open-orders',
  key: () => key('GET', `${DERIVATIVES}/open-orders`),
  shape: records.openOrders,
});

export const {
  getFuturesOrdersStatus,
  getFuturesOrdersStatusCacheKeys,
  createGetFuturesOrdersStatusQueryOptions,
  useGetFuturesOrdersStatus,
} = query('getFuturesOrdersStatus', {
  method: 'POST',
  path: DERIVATIVES,
  route: '/orders/status',
  key: () => key('POST', `${DERIVATIVES}/orders/status`),
  takes: takes<{ body?: { cliOrdIds: readonly string[] } }>(),
  shape: records.orderStatuses,
});

export const { sendFuturesOrder, sendFuturesOrderCacheKeys } = operation('sendFuturesOrder', {
  method: 'POST',
  path: DERIVATIVES,
  route: '/send-order',
  key: () => key('POST', `${DERIVATIVES}/order`),
  takes: takes<{ body: records.FuturesOrder }>(),
  shape: records.sentOrder,
});

export const { sendFuturesConsumerOrderGroup, sendFuturesConsumerOrderGroupCacheKeys } = operation(
  'sendFuturesConsumerOrderGroup',
  {
    method: 'POST',
    path: DERIVATIVES,
    route: '/send-consumer-order-group',
    key: () => key('POST', `${DERIVATIVES}/send-consumer-order-group`),
    takes: takes<{ body: records.FuturesOrderGroupBody }>(),
    shape: records.sentOrder,
  },
);

export const {
  getFuturesAccountLog,
  getFuturesAccountLogCacheKeys,
  createGetFuturesAccountLogQueryOptions,
  useGetFuturesAccountLog,
} = query(
  'getFuturesAccountLog',
  {
    method: 'GET',
    path: HISTORY,
    route: '/account-log',
    emptyQuery: true,
    key: (asked?: Query) => key('GET', `${HISTORY}/account-log`, asked),
    takes: takes<{ query?: Query }>(),
    shape: records.accountLog,
  },
  ({ query: asked }) => [asked],
);

export const {
  getFuturesExecutions,
  getFuturesExecutionsCacheKeys,
  createGetFuturesExecutionsQueryOptions,
  useGetFuturesExecutions,
} = query(
  'getFuturesExecutions',
  {
    method: 'GET',
    path: HISTORY,
    route: '/executions',
    emptyQuery: true,
    key: (asked?: Query) => key('GET', `${HISTORY}/executions`, asked),
    takes: takes<{ query?: Query }>(),
  },
  ({ query: asked }) => [asked],
);

export const { transferToFuturesSpot, transferToFuturesSpotCacheKeys } = operation(
  'transferToFuturesSpot',
  {
    method: 'POST',
    path: DERIVATIVES,
    route: '/cross-exchange-transfer/out',
    key: () => key('POST', `${DERIVATIVES}/cross-exchange-transfer/out`),
    takes: takes<{ body: { amount: string; currency: string } }>(),
  },
);

export const {
  setFuturesCrossExchangeDepositDestinationWallet,
  setFuturesCrossExchangeDepositDestinationWalletCacheKeys:
    getSetFuturesCrossExchangeDepositDestinationWalletCacheKeys,
} = operation('setFuturesCrossExchangeDepositDestinationWallet', {
  method: 'POST',
  path: DERIVATIVES,
  route: '/cross-exchange-transfer/in/destination-wallet',
  key: () => key('POST', `${DERIVATIVES}/cross-exchange-transfer/in/destination-wallet`),
  takes: takes<{ body: unknown }>(),
});
