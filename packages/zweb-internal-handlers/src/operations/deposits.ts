/*
 * Declares the calls that fund an account: finding, creating and claiming deposit addresses,
 * asking for a Lightning request, activating a method, and checking bank balances, account names
 * and exchange rates. Only the list of deposit addresses is a `query` with a hook; the rest are
 * operations that the caller starts. The two calls with `send: '2025'` unwrap their answers with
 * `dataOf`, the others with `resultOf`, so the two settings have to change together.
 */
import { operation, query } from '../operation';
import { payload } from '../row';
import { dataOf, resultOf } from '../selectors';
import type { TypeOf } from '../shape';
import * as shape from '../shape';
import { addressV1, depositAddress } from './fundingRecords';

/** The addresses of one method. */
export interface FundingAddressScope {
  /**
   * May be left out when listing claimed addresses, but claiming a new one requires it.
   */
  method_id?: string;
}

/**
 * The common part of several bodies below; a field made required here becomes required in all of
 * them.
 */
interface MethodReference {
  asset: string;
  asset_class?: string;
  method: string;
}

/**
 * Only `account_id` is certain. A missing amount means that the balance isn't known, and must not
 * be shown as zero.
 */
const plaidBalance = shape.record({
  account_id: shape.text,
  item_id: shape.optional(shape.text),
  available_amount: shape.optional(shape.numeric),
  spendable_amount: shape.optional(shape.numeric),
  refresh_after_ms: shape.optional(shape.number),
});
/**
 * The list itself may be missing, which is not the same as an empty one.
 */
const plaidBalances = shape.record({ balances: shape.optional(shape.list(plaidBalance)) });
export type PlaidAccountBalances = TypeOf<typeof plaidBalances>;

/** By the name that was asked about. */
const fundingAccountNameChecks = shape.table(shape.record({ valid: shape.boolean }));

/**
 * `fx_rate_expires_at` is text and may be missing, so parse it before comparing it with the clock.
 */
const fxRate = shape.record({
  fx_quote_id: shape.text,
  fx_base: shape.text,
  fx_quote: shape.text,
  fx_bid: shape.price,
  fx_ask: shape.price,
  fx_rate_expires_at: shape.optional(shape.text),
});

export interface DirectFundingSessionRequest {
  asset: string;
  method: string;
  direction?: 'Deposit' | 'Withdraw';
  /**
   * Typed as any object, so the compiler doesn't check its fields against the method.
   */
  payload?: object;
}

export const {
  getDepositAddresses,
  getDepositAddressesCacheKeys,
  createGetDepositAddressesQueryOptions,
  useGetDepositAddresses,
} = query('getDepositAddresses', {
  module: 'deposits',
  method: 'GET',
  route: '/deposits/addresses',
  query: ['asset', 'asset_class', 'method', 'account_id', 'preferred_asset_name'],
  required: true,
  select: resultOf(shape.list(depositAddress)),
});

/**
 * Gives one address in the shape that the list above holds. What to create goes in the body, but
 * the account goes in the query.
 */
export const { createDepositAddress, createDepositAddressCacheKeys } = operation(
  'createDepositAddress',
  {
    module: 'deposits',
    method: 'POST',
    route: '/deposits/addresses',
    query: ['account_id', 'preferred_asset_name'],
    body: payload<MethodReference>(),
    select: resultOf(depositAddress),
  },
);

/**
 * A POST although it only lists, since the scope travels in the body. `addresses` can be absent,
 * so callers need a fallback before they loop over it.
 */
export const { listFundingClaimedAddressesV1, listFundingClaimedAddressesV1CacheKeys } = operation(
  'listFundingClaimedAddressesV1',
  {
    module: 'funding',
    method: 'POST',
    route: '/funding/v1/claimed-addresses',
    body: payload<FundingAddressScope>(),
    send: '2025',
    select: dataOf(shape.record({ addresses: shape.optional(shape.list(addressV1), 'none') })),
  },
);

export const { claimFundingDepositAddressV1, claimFundingDepositAddressV1CacheKeys } = operation(
  'claimFundingDepositAddressV1',
  {
    module: 'funding',
    method: 'POST',
    route: '/funding/v1/deposit-address',
    body: payload<{ method_id: string }>(),
    send: '2025',
    select: dataOf(addressV1),
  },
);

/** A Lightning request for the amount. */
export const { encodeDepositRequest, encodeDepositRequestCacheKeys } = operation(
  'encodeDepositRequest',
  {
    module: 'deposits',
    method: 'POST',
    route: '/deposits/request',
    query: ['account_id', 'preferred_asset_name'],
    body: payload<MethodReference & { amount: string }>(),
    select: resultOf(shape.record({ deposit_request: shape.text })),
  },
);

export const { activateDepositRequest, activateDepositRequestCacheKeys } = operation(
  'activateDepositRequest',
  {
    module: 'deposits',
    method: 'POST',
    route: '/deposits/methods/activate',
    query: ['account_id', 'preferred_asset_name'],
    body: payload<MethodReference>(),
    select: resultOf(shape.record({ activation_status: shape.optional(shape.text) })),
  },
);

/**
 * Balances may lack their `item_id`, so a caller that asked for several items can't count on it to
 * tell which one a balance belongs to.
 */
export const { listPlaidAccountBalances, listPlaidAccountBalancesCacheKeys } = operation(
  'listPlaidAccountBalances',
  {
    module: 'deposits',
    method: 'POST',
    route: '/deposits/plaid/balances',
    query: ['account_id', 'preferred_asset_name'],
    body: payload<{ asset: string; item_ids: string[] }>(),
    select: resultOf(plaidBalances),
  },
);

/**
 * The answers are keyed by name, not by position: for the names "a" and "b", read `result` under
 * "a" and "b". `result` may be missing as a whole, which says nothing about whether a name is
 * valid.
 */
export const { checkFundingAccountNames, checkFundingAccountNamesCacheKeys } = operation(
  'checkFundingAccountNames',
  {
    module: 'funding',
    method: 'POST',
    route: '/funding/account-names',
    body: payload<{ method: MethodReference & { direction: string }; names: string[] }>(),
    select: resultOf(shape.record({ result: shape.optional(fundingAccountNameChecks) })),
  },
);

/**
 * Both `payload` and the `fx_rate` within it can be absent, so a rate has to be looked for at both
 * levels.
 */
export const { directFundingStartSession, directFundingStartSessionCacheKeys } = operation(
  'directFundingStartSession',
  {
    module: 'directFunding',
    method: 'POST',
    route: '/direct-funding/session',
    body: payload<DirectFundingSessionRequest>(),
    select: resultOf(
      shape.record({
        payload: shape.optional(shape.record({ fx_rate: shape.optional(fxRate, 'none') }), 'none'),
      }),
    ),
  },
);
