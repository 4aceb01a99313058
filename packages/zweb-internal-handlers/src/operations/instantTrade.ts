/*
 * Describes the answers of the instant trade and instant payment endpoints and builds one GET
 * query for each. An answer passes through its query's `select`, which picks out the result and,
 * for all but the prospective discounts, reads it by a shape declared here. The exported types are
 * derived from those shapes, so a field changed in a shape changes for its readers too.
 */
import { query } from '../operation';
import { resultOf, selectResult } from '../selectors';
import type { TypeOf } from '../shape';
import * as shape from '../shape';

const names = shape.list(shape.text);

const ptlAsset = shape.record({
  name: shape.text,
  /** Only "tradable" lets the asset take part in an instant trade. */
  status: shape.optional(shape.text, 'none', 'unknown'),
  decimals: shape.optional(shape.places),
  asset_class: shape.optional(shape.text, 'none'),
  /** Assets that this one may not be traded against. */
  disabled_against: shape.optional(names),
  conditional_overrides: shape.optional(
    shape.list(
      shape.record({
        other_asset_class: names,
        status: shape.optional(shape.text, 'none'),
        disabled_against: shape.optional(names, 'none'),
      }),
    ),
  ),
});
export type PtlAsset = TypeOf<typeof ptlAsset>;

/**
 * One record serves cards and bank accounts alike, so everything but `account_id` is optional and
 * has to be checked before use.
 */
const instantPayAccount = shape.record({
  account_id: shape.text,
  /** "creditCard" and the like. */
  type: shape.optional(shape.text, 'none'),
  /** "needs_update" when the link to the bank must be renewed. */
  status: shape.optional(shape.text),
  /** Of a bank account. */
  item_id: shape.optional(shape.text, 'none'),
  institution_id: shape.optional(shape.text),
  institution_name: shape.optional(shape.text),
  /** Its last digits. */
  account_number: shape.optional(shape.text),
  /** Of a card: "Visa", "Mastercard" and the like. */
  card_type: shape.optional(shape.text),
  last_four_digits: shape.optional(shape.text),
  expiration: shape.optional(shape.record({ month: shape.number, year: shape.number })),
  expired: shape.optional(shape.boolean),
  billingAddress: shape.optional(
    shape.record({
      city: shape.optional(shape.text),
      postal_code: shape.optional(shape.text),
    }),
  ),
});
export type InstantPayAccount = TypeOf<typeof instantPayAccount>;

/**
 * `quota` carries no remainder: a maximum of 500 with 120 spent leaves 380.
 */
const instantPayAsset = shape.record({
  asset: shape.text,
  accounts: shape.optional(shape.list(instantPayAccount), 'none'),
  /** The buying limit of the last seven days. */
  quota: shape.optional(shape.record({ maximum: shape.decimal, spent: shape.decimal })),
  googlePayMID: shape.optional(shape.text, 'none'),
});
export type InstantPayAsset = TypeOf<typeof instantPayAsset>;

/**
 * Accounts can sit on the method itself or under each entry of `assets`, so a search for one has
 * to look in both.
 */
const instantPayMethod = shape.record({
  method: shape.text,
  disabled: shape.optional(shape.boolean, 'none'),
  asset: shape.optional(shape.text, 'none'),
  accounts: shape.optional(shape.list(instantPayAccount), 'none'),
  add_cards: shape.optional(shape.record({ enabled: shape.boolean }), 'none'),
  google_pay_recurring_mid: shape.optional(shape.text, 'none'),
  assets: shape.optional(shape.list(instantPayAsset), 'none'),
});
export type InstantPayMethod = TypeOf<typeof instantPayMethod>;

/**
 * The stale time is in milliseconds: 300,000 is five minutes, during which a cached list may still
 * show a paused asset as tradable.
 */
export const {
  getPtlAssets,
  getPtlAssetsCacheKeys,
  createGetPtlAssetsQueryOptions,
  useGetPtlAssets,
} = query('getPtlAssets', {
  module: 'trades',
  method: 'GET',
  route: '/trades/ptl/assets/list',
  // An asset can be paused, and be back, at any time of the day.
  staleTime: 300_000,
  select: resultOf(shape.list(ptlAsset)),
});

/**
 * A missing total becomes the text '0', so readers can't tell it from a discount that really is
 * zero.
 */
export const {
  getPtlFeeDiscounts,
  getPtlFeeDiscountsCacheKeys,
  createGetPtlFeeDiscountsQueryOptions,
  useGetPtlFeeDiscounts,
} = query(
  'getPtlFeeDiscounts',
  {
    module: 'trades',
    method: 'GET',
    route: '/trades/ptl/fee-discounts',
    query: ['fromTime', 'preferred_asset_name'],
    select: resultOf(
      shape.record({ totalFeeDiscount: shape.optional(shape.decimal, 'unknown', '0') }),
    ),
  },
  'preview',
);

/**
 * No shape describes this result. It is typed `unknown`, and a caller must narrow it before
 * reading a field.
 */
export const {
  getPtlProspectiveFeeDiscounts,
  getPtlProspectiveFeeDiscountsCacheKeys,
  createGetPtlProspectiveFeeDiscountsQueryOptions,
  useGetPtlProspectiveFeeDiscounts,
} = query(
  'getPtlProspectiveFeeDiscounts',
  {
    module: 'trades',
    method: 'GET',
    route: '/trades/ptl/fee-discounts/prospective',
    select: selectResult<unknown>,
  },
  'preview',
);

/**
 * The result is a list even when `method` is given, so a caller still has to pick its entry.
 */
export const {
  instantMethods,
  instantMethodsCacheKeys,
  createInstantMethodsQueryOptions,
  useInstantMethods,
} = query('instantMethods', {
  module: 'instant',
  method: 'GET',
  route: '/instant/pay',
  query: ['method', 'local_currency', 'account_id', 'preferred_asset_name'],
  select: resultOf(shape.list(instantPayMethod)),
});
