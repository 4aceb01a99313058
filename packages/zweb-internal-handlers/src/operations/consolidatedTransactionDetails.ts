/** The backend leaves a fact out or sends null for it, as it pleases. */
type Facts<Fields> = { [Name in keyof Fields]?: Fields[Name] | null };

interface NamedAsset {
  asset: string;
  class: string;
}

interface Amount extends NamedAsset {
  amount: string;
}

export type TransactionTradeType =
  | 'buy'
  | 'sell'
  | 'convert'
  | 'recurring_buy'
  /** Of a bundle that was brought back to its weights. */
  | 'rebalance'
  | 'unspecified';

interface OrderCore {
  trade_type: TransactionTradeType;
  order_type: string;
  /** "equity" for share trades. */
  market_type: string;
  funding_type: string;
  /** Of one unit, as it was quoted. */
  user_price: { amount: string; asset?: string };
  /** The part of the fee that the card or the wallet cost. */
  payment_fee: { amount: string; asset: string };
  quote_id: string;
  quote_ref_id: string;
  holdex_inventory_counterparty: string;
  bundle: { id: string; name: string };
  /** The recurring or custom order that placed it. */
  scheduled_action: { id?: string; trigger_type: string; interval?: string };
  failure_reason: string;
  /** Of a margin position: "long" or "short". */
  direction: string;
  /** Of an NFT trade. */
  trade_side: 'buy' | 'sell';
  nft_name: string;
}

interface FundingCore {
  state: Facts<{ deposit: Facts<{ status: string }>; withdrawal: string }>;
  crypto_transaction_id: string;
  address_verification_eligibility_id: string;
  address_verification_status: string;
  funding_reference: string;
  hold_status: string;
  received_time: string;
  third_party_name: string;
}

interface TransferMetadata {
  note: string;
  recipient: string;
  sender: string;
}

export interface CardTransactionMetadata {
  last_4_digits: string;
  category: string;
  city: string;
  country_code: string;
  /** What was sold to cover the payment. */
  liquidated_assets: Amount[];
  logo_url: string;
  /** The merchant category code. */
  mcc: string;
  merchant: string;
  state: string;
  transaction_id: string;
  transaction_source: string;
  authorization_kind: string;
  balances_used: Amount[];
  /** What the merchant charged, in its own currency. */
  acquirer_spend: Amount;
}

interface PaymentCore {
  status: string;
  side: string;
  is_cancellable: boolean;
  paylink_id: string;
  metadata: Facts<TransferMetadata & CardTransactionMetadata>;
  /** The price of a membership, in the currency it is billed in. */
  billed_amount: Amount;
}

interface SharesCore {
  trigger_asset: NamedAsset;
  per_share_amount: Amount;
  action_type: string;
  activity_status: string;
  split_direction: string;
  broker_name: string;
  broker_number: string;
  account_number: string;
  customer_full_name: string;
  transfer_type: 'full' | Facts<{ partial: Facts<{ asset_count: number }> }>;
}

interface VaultCore {
  vault_name: string;
  vault_balance: Amount;
  transaction_hash: string;
  block_timestamp: string;
}

/** Each type of transaction fills in only its own few. */
export type ConsolidatedTransactionCore = Facts<
  OrderCore & FundingCore & PaymentCore & SharesCore & VaultCore
>;

export interface ConsolidatedTransactionDetails {
  core?: ConsolidatedTransactionCore | null;
  extended?: Facts<{
    /** The deposit or withdrawal that this transaction carries. */
    funding_transaction: Facts<{ type: string; details: ConsolidatedTransactionDetails }>;
    /** `explorer` is the address of the transaction's page at a block explorer. */
    network_info: Facts<{ explorer: string; network: string; contract_address: string }>;
    address_description: string;
    /** Where accounts share an address: the tag or memo that tells them apart. */
    address_tag: string;
    quote_ref_id: string;
    vault_name: string;
    total_vault_balance: string;
    transaction_hash: string;
    block_timestamp: string;
    strategy_id: string;
    funding_id: string;
  }> | null;
}
