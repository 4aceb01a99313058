import type { ApiError } from '@frontend/zweb-request';
import type { TypeOf } from '../shape';
import * as shape from '../shape';

/** An asset as quotes and orders name it. */
export const quoteAsset = shape.record({
  asset: shape.text,
  class: shape.text,
});
export type QuoteAsset = TypeOf<typeof quoteAsset>;

export const quoteAmount = shape.record({
  amount: shape.amount,
  asset: shape.text,
});
export type QuoteAmount = TypeOf<typeof quoteAmount>;

/** By the backend's clock. */
const expires_at = shape.optional(shape.unixSeconds, 'none');

export const ptlQuote = shape.record({
  quote_id: shape.text,
  /** Of one unit of the traded asset, before fees. Its `asset` is one of the two that are traded. */
  unit_price: shape.record({ amount: shape.amount, asset: shape.optional(shape.text) }),
  /** How far the price lies from the market's: "0.5" is half a percent. */
  spread_percent: shape.optional(shape.decimal, 'unknown', '0'),
  /** All that the customer gives, and all that arrives. */
  spend: quoteAmount,
  receive: quoteAmount,
  /** All fees. In the spent asset they are part of `spend`; in the other, already off `receive`. */
  fee: shape.optional(quoteAmount, 'free'),
  /** The part of `fee` that the card or the wallet costs. */
  payment_fee: shape.optional(quoteAmount, 'free'),
  /** What the membership has spared the customer: no part of `fee`. */
  fee_discount: shape.optional(quoteAmount, 'free'),
  expires_at,
});
export type PtlQuote = TypeOf<typeof ptlQuote>;

export const sweepableAsset = shape.record({
  asset: shape.text,
  asset_class: shape.text,
  amount: shape.amount,
  /** In the asset that it would be swept into. */
  value: shape.amount,
});
export type SweepableAsset = TypeOf<typeof sweepableAsset>;

export const bulkQuote = shape.record({
  quote_id: shape.text,
  /** Each asset that is given, with what it brings before the fee. */
  spends: shape.completeList(
    shape.record({ asset: shape.text, amount: shape.amount, value: shape.amount }),
  ),
  receive: quoteAmount,
  /** Already off `receive`. */
  fee: quoteAmount,
  expires_at,
});
export type BulkQuote = TypeOf<typeof bulkQuote>;

const quoteLeg = shape.record({
  asset: shape.text,
  /** All that moves: what is received is already less its fee. */
  total: shape.amount,
  fee: shape.optional(shape.amount, 'free'),
});

export const ptlQuoteV2 = shape.record({
  quote_id: shape.text,
  spends: shape.optional(shape.completeList(quoteLeg), 'none'),
  receives: shape.optional(shape.completeList(quoteLeg), 'none'),
  /** One unit of `denomination_asset` costs `unit_price` of `asset`. */
  unit_prices: shape.optional(
    shape.completeList(
      shape.record({
        denomination_asset: shape.text,
        asset: shape.text,
        unit_price: shape.amount,
      }),
    ),
    'none',
  ),
  expires_at,
});
export type PtlQuoteV2 = TypeOf<typeof ptlQuoteV2>;

const bundleQuoteLeg = shape.record({
  asset: shape.text,
  asset_class: shape.optional(shape.text, 'unknown', 'currency'),
  total: shape.amount,
  in_display: shape.record({
    total: shape.amount,
    fee: shape.optional(shape.amount, 'free', '0'),
    asset: shape.text,
  }),
});
export type BundleQuoteLeg = TypeOf<typeof bundleQuoteLeg>;

export const bundleQuote = shape.record({
  quote_id: shape.text,
  spends: shape.completeList(bundleQuoteLeg),
  receives: shape.completeList(bundleQuoteLeg),
  spread_percent: shape.optional(shape.decimal, 'unknown', '0'),
  /** The part of the fees that the way of paying costs. */
  payment_fee: shape.optional(quoteAmount, 'free'),
  /** What a member saves. Only the fees of a prospective purchase still include it. */
  fee_discount: shape.optional(quoteAmount, 'free'),
  expires_at,
});
export type BundleQuote = TypeOf<typeof bundleQuote>;

/** What one side of a trade may amount to. */
const quoteSideLimits = shape.record({
  minimum_tradable_amount: shape.amount,
  maximum: shape.amount,
  /** Number of decimals that an amount may have. */
  precision: shape.optional(shape.places),
});
export type QuoteSideLimits = TypeOf<typeof quoteSideLimits>;

export const quoteLimits = shape.record({
  spendLimits: quoteSideLimits,
  receiveLimits: quoteSideLimits,
});
export type QuoteLimits = TypeOf<typeof quoteLimits>;

/** By the asset that is spent. */
export const bulkQuoteLimits = shape.record({
  asset_limits: shape.completeTable(quoteLimits),
});
export type BulkQuoteLimits = TypeOf<typeof bulkQuoteLimits>;

export const quoteStatus = shape.record({
  /**
   * "QuoteOpen" until it is executed. Over once it is "OrderComplete", "CreditTransferComplete"
   * or "QuoteCancelled".
   */
  status: shape.text,
  /** While the card's issuer waits for the customer: a page that leads to the issuer's own. */
  challenge: shape.optional(shape.record({ html: shape.text }), 'none'),
  /** Why a quote was cancelled, where the backend says. */
  reason: shape.optional(shape.unchecked<ApiError>(), 'none'),
  /** A stock order that waits for the market to open. */
  queued_order: shape.optional(
    shape.record({ id: shape.text, type: shape.oneOf<'buy' | 'sell'>() }),
    'none',
  ),
});
export type QuoteStatus = TypeOf<typeof quoteStatus>;
