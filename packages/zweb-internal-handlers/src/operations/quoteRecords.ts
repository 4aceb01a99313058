import type { ApiError } from '@frontend/zweb-request';

/** An asset as quotes and orders name it. */
export type QuoteAsset = { asset: string; class: string };

export interface QuoteAmount {
  amount: string;
  asset: string;
}

/** What is traded for what. */
export interface PtlOrder {
  spend_asset: QuoteAsset;
  receive_asset: QuoteAsset;
  amount: string;
  /** The side in which `amount` is written. */
  amount_asset: 'spend' | 'receive';
}

export interface PtlQuoteRequest extends PtlOrder {
  display_asset?: QuoteAsset;
  /** The kind of payment method, on which the fee depends. */
  funding_type: string;
  metadata?: { feature?: string };
}

export interface PtlQuote {
  quote_id: string;
  /** Of one unit of the traded asset, before fees. */
  unit_price: QuoteAmount;
  /** How far the price lies from the market's: "0.5" is half a percent. */
  spread_percent: string;
  /** All that the customer gives, and all that arrives. */
  spend: QuoteAmount;
  receive: QuoteAmount;
  /** All fees. In the spent asset they are part of `spend`; in the other, already off `receive`. */
  fee: QuoteAmount;
  /** The part of `fee` that the card or the wallet costs. */
  payment_fee?: QuoteAmount;
  /** In seconds since the epoch, by the backend's clock. */
  expires_at?: number;
}

export interface BulkQuote {
  quote_id: string;
  /** Each asset that is given, with what it brings. */
  spends: (QuoteAmount & { value: string })[];
  receive: QuoteAmount;
  /** Already off `receive`. */
  fee: QuoteAmount;
  expires_at?: number;
}

export interface BulkQuoteRequest {
  /** Without an amount, all that is available. */
  spend_assets: readonly { asset: string; amount?: string }[];
  receive_assets: readonly { asset: string }[];
}

export interface DustSweepRequest {
  /** All that can be swept, where none are named. */
  assets?: readonly string[];
  receive_asset: string;
}

export interface SweepableAsset extends QuoteAmount {
  asset_class: string;
  /** In the asset that it would be swept into. */
  value: string;
}

export interface BundleQuoteLeg {
  asset: string;
  asset_class: string;
  total: string;
  in_display: { total: string; fee: string; asset: string };
}

export interface BundleQuote {
  quote_id: string;
  spends: BundleQuoteLeg[];
  receives: BundleQuoteLeg[];
  spread_percent?: string;
  expires_at?: number;
}

export interface BundleQuoteRequest {
  operation: { op: 'Buy'; funding_type?: string } | { op: 'Sell' };
  amount: { asset?: { asset: string; asset_class: string }; amount: string };
}

/** What one side of a trade may amount to. */
export interface QuoteSideLimits {
  minimum_tradable_amount: string;
  maximum: string;
  /** Number of decimals that an amount may have. */
  precision?: number;
}

export interface QuoteLimits {
  spendLimits: QuoteSideLimits;
  receiveLimits: QuoteSideLimits;
}

/** By the asset that is spent. */
export type BulkQuoteLimits = { asset_limits: Record<string, QuoteLimits> };

/** What pays for an order. */
export type PaymentData =
  | { funding_type: 'balance' }
  | { funding_type: 'creditCard'; card_id: string }
  | { funding_type: 'achPlaid'; item_id: string; account_id: string }
  | { funding_type: 'sepaDirectDebitAdyen' | 'fpsPlaid' | 'ivy'; account_id: string }
  | { funding_type: 'applePay'; version: string; data: string; signature: string; header: object }
  | {
      funding_type: 'googlePay';
      api_version: string;
      api_version_minor: string;
      payment_method_data: object;
    };

/** The second factor goes with it once the backend has asked for one. */
export type QuoteExecution = PaymentData & { tfa?: { otp: string } };

export interface QuoteStatus {
  /**
   * "QuoteOpen" until it is executed. Over once it is "OrderComplete", "CreditTransferComplete"
   * or "QuoteCancelled".
   */
  status: string;
  /** While the card's issuer waits for the customer: a page that leads to the issuer's own. */
  challenge?: { html: string };
  /** Why a quote was cancelled, where the backend says. */
  reason?: ApiError;
  /** A stock order that waits for the market to open. */
  queued_order?: { id: string; type: 'buy' | 'sell' };
}
