/*
 * Binds each withdrawal route to the values it may be asked with and to the shape its answer must
 * have. Reads are built with `query`, which also yields cache keys, query options and a hook;
 * changes and the address check are built with `operation`. A withdrawal runs through several of
 * them: the fee's answer gives the `total` and `fee_token` that `createWithdrawal` sends, and the
 * `request_id` sent with it can be looked up again through `getWithdrawalStatus`. Saved addresses
 * have their own four calls, and their `id` is what a withdrawal names as `address`.
 */
import { operation, query } from '../operation';
import { payload } from '../row';
import { resultOf, withoutContent } from '../selectors';
import type { TypeOf } from '../shape';
import * as shape from '../shape';
import { answersWithdrawal } from '../truth';
import {
  acceptedTransfer,
  fundingLimits,
  fundingStatus,
  satoshiTestInfo,
  withdrawalAddress,
  withdrawalMethodV0,
} from './fundingRecords';

/** What the prompt for a second factor gave, where one was asked for. */
export interface FundingSecondFactor {
  otp?: string;
  otp_id?: string;
  step_up?: unknown;
}

/**
 * Figures travel as decimal text. If the fee's answer is fee "1", net "99" and total "100",
 * `amount` is "100": sending the net would let less arrive than the customer was shown.
 */
export interface WithdrawalRequest extends FundingSecondFactor {
  asset: string;
  asset_class?: string;
  method: string;
  /** All that leaves the balance, with its fee: the `total` of the fee's answer. */
  amount: string;
  /** The `id` of a saved address. */
  address?: string;
  /** Of the fee that the customer saw; a withdrawal that would cost more is refused. */
  fee_token?: string;
  /** Made by the app. The same id never withdraws twice, and finds the status of a lost answer. */
  request_id?: string;
  meta?: Record<string, unknown>;
}

/** With the values of the method's `fields` beside these. */
export interface WithdrawalAddressRequest extends FundingSecondFactor {
  name: string;
  asset: string;
  asset_class?: string;
  method: string;
  /**
   * Typed `unknown` because an index signature must also cover the named members, `step_up` among
   * them. The price is that a misspelt optional name such as `asset_clas` still compiles.
   */
  [field: string]: unknown;
}

/**
 * The `method` of `verification` decides what must come with it: a signature for one, the asset
 * and network for another, nothing more for self-attestation. `verification` as a whole may be
 * left out, so the classification can be sent alone.
 */
export interface AddressVerificationRequest extends FundingSecondFactor {
  user_address: string;
  user_address_classification: 'private' | 'hosted';
  verification?:
    | { method: 'self_attestation' }
    | { method: 'digital_signature'; signature: string }
    | {
        method: 'satoshi_test';
        satoshi_test_info: { asset_class: string; asset: string; network: string };
      };
}

/**
 * One figure that is missing, negative or unreadable refuses the whole answer, while a number such
 * as 5 is turned into "5". That the three add up is not part of the shape. A missing, null or
 * empty `fee_token` reads as no token.
 */
const withdrawalFee = shape.record({
  fee: shape.amount,
  /** What arrives. */
  net: shape.amount,
  /** What leaves the balance. */
  total: shape.amount,
  fee_token: shape.optional(shape.text, 'none'),
});
export type WithdrawalFee = TypeOf<typeof withdrawalFee>;

/**
 * `expires` may be any text, so whoever builds a date from it has to expect one that isn't valid.
 * An unreadable `method` is merely dropped, but an unreadable amount refuses the hold.
 */
const withdrawalHold = shape.record({
  /** In US dollars: a hold lies on the whole portfolio, whichever asset was paid in. */
  amount_usd: shape.decimal,
  expires: shape.text,
  method: shape.optional(shape.text),
});
export type WithdrawalHold = TypeOf<typeof withdrawalHold>;

/**
 * A method that doesn't fit is dropped and the others stay. If there are entries and none fits,
 * the answer fails, so an empty list does mean that no method was offered.
 */
export const {
  getWithdrawalMethods,
  getWithdrawalMethodsCacheKeys,
  createGetWithdrawalMethodsQueryOptions,
  useGetWithdrawalMethods,
} = query('getWithdrawalMethods', {
  module: 'withdrawals',
  method: 'GET',
  route: '/withdrawals/methods',
  query: ['asset_class', 'asset', 'account_id', 'preferred_asset_name'],
  select: resultOf(shape.list(withdrawalMethodV0)),
});

export const {
  getWithdrawalsLimits,
  getWithdrawalsLimitsCacheKeys,
  createGetWithdrawalsLimitsQueryOptions,
  useGetWithdrawalsLimits,
} = query('getWithdrawalsLimits', {
  module: 'withdrawals',
  method: 'GET',
  route: '/withdrawals/limits',
  query: ['asset_class', 'asset', 'full_precision', 'account_id', 'preferred_asset_name'],
  select: resultOf(fundingLimits),
});

/** `amount_type` is "total" (the default) or "net"; `fee_token` true asks for a token. */
export const {
  getWithdrawalFee,
  getWithdrawalFeeCacheKeys,
  createGetWithdrawalFeeQueryOptions,
  useGetWithdrawalFee,
} = query('getWithdrawalFee', {
  module: 'withdrawals',
  method: 'GET',
  route: '/withdrawals/fee',
  query: [
    'asset',
    'asset_class',
    'method',
    'amount',
    'amount_type',
    'fee_token',
    'account_id',
    'preferred_asset_name',
  ],
  required: true,
  select: resultOf(withdrawalFee),
  isTrue: answersWithdrawal,
});

/**
 * Complete, since with one hold dropped the rest would understate what is held. A row without
 * `query`, like this one, is taken by `routeParamsOf` to have `preferred_asset_name` alone.
 */
export const {
  listFundingWithdrawalHolds,
  listFundingWithdrawalHoldsCacheKeys,
  createListFundingWithdrawalHoldsQueryOptions,
  useListFundingWithdrawalHolds,
} = query('listFundingWithdrawalHolds', {
  module: 'withdrawals',
  method: 'GET',
  route: '/withdrawals/holds',
  select: resultOf(shape.completeList(withdrawalHold)),
});

/**
 * A missing, null or empty result reads as `[]`, so asking for a `request_id` that is unknown can
 * simply find nothing. Entries of which none can be read are still refused, and don't pass for "no
 * such withdrawal".
 */
export const {
  getWithdrawalStatus,
  getWithdrawalStatusCacheKeys,
  createGetWithdrawalStatusQueryOptions,
  useGetWithdrawalStatus,
} = query('getWithdrawalStatus', {
  module: 'withdrawals',
  method: 'GET',
  route: '/withdrawals/status',
  query: [
    'asset',
    'asset_class',
    'tx_ids',
    'request_id',
    'status',
    'limit',
    'account_id',
    'preferred_asset_name',
  ],
  select: resultOf(shape.optional(shape.list(fundingStatus), 'none', [])),
});

/**
 * The answer is checked only once the backend has acted, so a failure over its shape doesn't prove
 * that nothing was withdrawn. The account goes in the query, the rest in the body.
 */
export const { createWithdrawal, createWithdrawalCacheKeys } = operation('createWithdrawal', {
  module: 'withdrawals',
  method: 'POST',
  route: '/withdrawals',
  query: ['account_id', 'preferred_asset_name'],
  body: payload<WithdrawalRequest>(),
  select: resultOf(acceptedTransfer),
});

/**
 * An unreadable address is left out alone, so its absence here doesn't prove that it isn't saved.
 */
export const {
  listWithdrawalAddresses,
  listWithdrawalAddressesCacheKeys,
  createListWithdrawalAddressesQueryOptions,
  useListWithdrawalAddresses,
} = query('listWithdrawalAddresses', {
  module: 'withdrawals',
  method: 'GET',
  route: '/withdrawals/addresses',
  query: ['asset', 'asset_class', 'method', 'preferred_asset_name'],
  select: resultOf(shape.list(withdrawalAddress)),
});

export const { createWithdrawalAddress, createWithdrawalAddressCacheKeys } = operation(
  'createWithdrawalAddress',
  {
    module: 'withdrawals',
    method: 'POST',
    route: '/withdrawals/addresses',
    body: payload<WithdrawalAddressRequest>(),
    select: resultOf(withdrawalAddress),
  },
);

/**
 * The body has the same type as for a new address, so name, asset and method must be given again
 * even where only one of them changes.
 */
export const { updateWithdrawalAddress, updateWithdrawalAddressCacheKeys } = operation(
  'updateWithdrawalAddress',
  {
    module: 'withdrawals',
    method: 'PUT',
    route: '/withdrawals/addresses/{id}',
    body: payload<WithdrawalAddressRequest>(),
    select: resultOf(withdrawalAddress),
  },
);

/**
 * Reads nothing from the answer and gives `undefined`, so callers can tell success only by the
 * call not failing.
 */
export const { deleteWithdrawalAddress, deleteWithdrawalAddressCacheKeys } = operation(
  'deleteWithdrawalAddress',
  {
    module: 'withdrawals',
    method: 'DELETE',
    route: '/withdrawals/addresses/{id}',
    query: ['asset', 'method', 'preferred_asset_name'],
    select: withoutContent,
  },
);

/** Of a sound address there is nothing to say; `invalid` names the field that is wrong. */
export const { validateWithdrawalAddress, validateWithdrawalAddressCacheKeys } = operation(
  'validateWithdrawalAddress',
  {
    module: 'withdrawals',
    method: 'POST',
    route: '/withdrawals/addresses/validate',
    body: payload<{ asset: string; method: string; [field: string]: unknown }>(),
    select: resultOf(shape.optional(shape.unchecked<{ invalid?: string }>(), 'none', {})),
  },
);

/**
 * Both fields tell "none" by their absence, so an empty record is a valid answer, but a
 * `whitelisted` of "true" as text is refused: booleans are not converted.
 */
export const { submitAddressVerification, submitAddressVerificationCacheKeys } = operation(
  'submitAddressVerification',
  {
    module: 'travelRule',
    method: 'POST',
    route: '/travel-rule/verification',
    body: payload<AddressVerificationRequest>(),
    select: resultOf(
      shape.record({
        satoshi_test_info: shape.optional(satoshiTestInfo, 'none'),
        whitelisted: shape.optional(shape.boolean, 'none'),
      }),
    ),
  },
);
