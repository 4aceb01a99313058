import { operation, query } from '../operation';
import { payload } from '../row';
import { dataOf, resultOf, selectResult } from '../selectors';
import type { TypeOf } from '../shape';
import * as shape from '../shape';

const propAccount = shape.record({
  account_id: shape.text,
  plan_name: shape.text,
  phase: shape.oneOf<'evaluation' | 'funded'>(),
  /** An account that isn't active has ended for good. */
  status: shape.oneOf<'active' | 'passed' | 'failed'>(),
  end_reason: shape.optional(shape.oneOf<'profit_target' | 'max_loss' | 'daily_loss'>()),
  /** All money is in US dollars. */
  starting_balance: shape.decimal,
  /** Without what the open positions have gained or lost so far. */
  balance: shape.decimal,
  equity: shape.decimal,
  /** What no open position holds. */
  available_margin: shape.decimal,
  /** Of the gain. A funded account has none. */
  profit_target: shape.optional(shape.decimal, 'none'),
  max_loss: shape.decimal,
  max_daily_loss: shape.decimal,
  /** The equity with which the day began. */
  day_start_equity: shape.decimal,
  max_leverage: shape.number,
  created_at: shape.text,
  ended_at: shape.optional(shape.text),
  /** Of a passed challenge: the account that it has led to. */
  funded_account_id: shape.optional(shape.text, 'none'),
  /** Of a funded account with a profit that no position holds: all of it, and the customer's part. */
  payout: shape.optional(shape.record({ profit: shape.decimal, amount: shape.decimal }), 'none'),
});
export type PropAccount = TypeOf<typeof propAccount>;

const propAccountDetail = shape.record({
  account: propAccount,
  equity_history: shape.series(shape.record({ time: shape.unixSeconds, value: shape.decimal })),
});
export type PropAccountDetail = TypeOf<typeof propAccountDetail>;

const propPosition = shape.record({
  trade_id: shape.text,
  pair: shape.text,
  /** In units of the base; empty once nothing of it is open any more. */
  volume_open: shape.optional(shape.decimal, 'none'),
  open_price: shape.decimal,
  leverage: shape.number,
  opened_at: shape.optional(shape.text),
});
export type PropPosition = TypeOf<typeof propPosition>;

/** The account is worth what all of them are. */
const propPositionsOverview = shape.record({ positions: shape.completeList(propPosition) });
export type PropPositionsOverview = TypeOf<typeof propPositionsOverview>;

/** What a challenge costs, and its rules. */
const propPlan = shape.record({
  plan_id: shape.text,
  name: shape.text,
  price: shape.amount,
  balance: shape.decimal,
  profit_target: shape.decimal,
  max_loss: shape.decimal,
  max_daily_loss: shape.decimal,
  max_leverage: shape.number,
});
export type PropPlan = TypeOf<typeof propPlan>;

const propPurchase = shape.record({
  purchase_id: shape.text,
  status: shape.oneOf<'completed' | 'pending' | 'failed'>(),
  account_id: shape.optional(shape.text),
});
export type PropPurchase = TypeOf<typeof propPurchase>;

const propOrder = shape.record({
  client_order_id: shape.text,
  status: shape.oneOf<'filled' | 'pending' | 'rejected'>(),
  side: shape.optional(shape.oneOf<'buy' | 'sell'>()),
  pair: shape.optional(shape.text),
  /** Of what has been filled. */
  volume: shape.optional(shape.decimal),
  price: shape.optional(shape.decimal),
  fee: shape.optional(shape.decimal),
  /** Of a sale. */
  realized_pnl: shape.optional(shape.decimal),
});
export type PropOrder = TypeOf<typeof propOrder>;

const propTrade = shape.record({
  time: shape.text,
  side: shape.oneOf<'buy' | 'sell'>(),
  pair: shape.text,
  volume: shape.decimal,
  price: shape.decimal,
  fee: shape.optional(shape.decimal),
  /** Of a sale. */
  realized_pnl: shape.optional(shape.decimal, 'none'),
});
export type PropTrade = TypeOf<typeof propTrade>;

/** Oldest first. */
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
    select: resultOf(shape.ordered(shape.list(propAccount))),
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
    select: resultOf(shape.list(propPlan)),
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
    select: resultOf(propAccountDetail),
  },
  'preview',
);

export interface PropPurchaseBody {
  plan_id: string;
  /** Chosen by the customer's device, so that one purchase is never paid twice. */
  purchase_id: string;
}

export const { purchaseAscendoChallenge } = operation('purchaseAscendoChallenge', {
  module: 'ascendo',
  method: 'POST',
  route: '/ascendo/v1/purchases',
  body: payload<PropPurchaseBody>(),
  select: resultOf(propPurchase),
});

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
    select: resultOf(propPurchase),
  },
  'preview',
);

/** Opens the funded account of a passed challenge, once the customer is verified. */
export const { activateAscendoAccount } = operation('activateAscendoAccount', {
  module: 'ascendo',
  method: 'POST',
  route: '/ascendo/v1/accounts/{accountId}/activation',
  select: resultOf(propAccount),
});

const propPayout = shape.record({
  payout_id: shape.text,
  status: shape.oneOf<'completed' | 'pending' | 'failed'>(),
  amount: shape.decimal,
});
export type PropPayout = TypeOf<typeof propPayout>;

/** Pays the customer's part of a funded account's profit to their balance. */
export const { payOutAscendoProfit } = operation('payOutAscendoProfit', {
  module: 'ascendo',
  method: 'POST',
  route: '/ascendo/v1/accounts/{accountId}/payouts',
  // Its name is chosen by the customer's device, so that one payout is never made twice.
  body: payload<{ payout_id: string }>(),
  select: resultOf(propPayout),
});

export const { getAscendoPayout } = operation('getAscendoPayout', {
  module: 'ascendo',
  method: 'GET',
  route: '/ascendo/v1/payouts/{payoutId}',
  select: resultOf(propPayout),
});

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
    // In per cent of an order's value.
    select: resultOf(shape.record({ taker_fee: shape.amount })),
  },
  'preview',
);

export interface PropOrderBody {
  account_id: string;
  pair: string;
  /** In US dollars, before leverage. */
  amount: string;
  leverage: number;
  /** Chosen by the customer's device, so that one order is never carried out twice. */
  client_order_id: string;
}

export const { createAscendoOrder } = operation('createAscendoOrder', {
  module: 'ascendo',
  method: 'POST',
  route: '/ascendo/v1/orders',
  body: payload<PropOrderBody>(),
  select: resultOf(propOrder),
});

/** Closes a position, or the given volume of it. */
export const { closeAscendoPosition } = operation('closeAscendoPosition', {
  module: 'ascendo',
  method: 'POST',
  route: '/ascendo/v1/positions/{tradeId}/close',
  query: ['account_id', 'amount'],
  body: payload<Pick<PropOrderBody, 'client_order_id'>>(),
  select: resultOf(propOrder),
});

/** Tells how an order has ended whose answer was lost. */
export const { getAscendoOrder } = operation('getAscendoOrder', {
  module: 'ascendo',
  method: 'GET',
  route: '/ascendo/v1/orders/{clientOrderId}',
  select: resultOf(propOrder),
});

/** Newest first. */
export const {
  listAscendoTrades,
  listAscendoTradesCacheKeys,
  createListAscendoTradesQueryOptions,
  useListAscendoTrades,
} = query('listAscendoTrades', {
  module: 'ascendo',
  method: 'GET',
  route: '/ascendo/v1/trades',
  query: ['account_id'],
  select: resultOf(shape.ordered(shape.list(propTrade))),
});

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
    select: dataOf(propPositionsOverview),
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
