import type { QuoteAsset } from './quoteRecords';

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

export interface BulkQuoteRequest {
  /** Without an amount, all that is available. */
  spend_assets: readonly { asset: string; amount?: string }[];
  receive_assets: readonly { asset: string }[];
}

/** For "sell", `amounts` is what is given. An amount of the quoted asset itself is left alone. */
export interface PtlQuoteV2Request {
  amounts: readonly { asset: string; asset_class?: string; amount: string }[];
  quotes: readonly { asset: string; asset_class?: string; weight?: string }[];
  quote_type: string;
  display_asset?: string;
  display_asset_class?: string;
  funding_type?: string;
  metadata?: { feature?: string };
}

export interface DustSweepRequest {
  /** All that can be swept, where none are named. */
  assets?: readonly string[];
  receive_asset: string;
}

export interface BundleQuoteRequest {
  operation: { op: 'Buy'; funding_type?: string } | { op: 'Sell' };
  amount: { asset?: { asset: string; asset_class: string }; amount: string };
}

export interface ProspectiveQuoteRequest extends PtlQuoteRequest {
  /** An order that runs later has a price while its market is closed. */
  scheduled_order_type?: string;
}

export interface PtlQuoteLimitsV2Payload {
  amounts: readonly { asset: string; asset_class?: string; amount?: string }[];
  quotes: readonly { asset?: string; weight: string | number }[];
  quote_type: string;
  funding_type: string;
  user_balances: readonly { amount: string; asset: string }[];
}

export interface BundleLimitsRequest {
  operation: BundleQuoteRequest['operation'];
  asset: BundleQuoteRequest['amount']['asset'];
  /** What the balance is to count as, for an order that runs later. */
  user_balance?: string;
}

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

/** Each goes with an execution once the backend has asked for it. */
export interface QuoteConfirmations {
  tfa?: { otp: string };
  /** The customer has been warned that the order is over their suitability limit. */
  accepts_unsuitable?: boolean;
}

export type QuoteExecution = PaymentData & QuoteConfirmations;
