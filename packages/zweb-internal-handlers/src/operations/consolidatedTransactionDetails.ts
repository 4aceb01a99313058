import type { TypeOf } from '../shape';
import * as shape from '../shape';

type Fields = Parameters<typeof shape.record>[0];

type Facts<Of extends Fields> = { [Name in keyof Of]?: TypeOf<Of[Name]> };

/** The backend leaves a fact out or sends null for it, as it pleases. */
const facts = <Of extends Fields>(fields: Of) =>
  shape.record(
    Object.fromEntries(Object.entries(fields).map(([name, fact]) => [name, shape.optional(fact)])),
  ) as unknown as shape.Shape<Facts<Of>>;

const { text, boolean, decimal } = shape;

const namedAsset = shape.record({ asset: text, class: text });
const amount = shape.record({ asset: text, class: text, amount: decimal });

export type TransactionTradeType =
  | 'buy'
  | 'sell'
  | 'convert'
  | 'recurring_buy'
  /** Of a bundle that was brought back to its weights. */
  | 'rebalance'
  | 'unspecified';

const orderCore = {
  trade_type: shape.oneOf<TransactionTradeType>(),
  order_type: text,
  /** "equity" for share trades. */
  market_type: text,
  funding_type: text,
  /** Of one unit, as it was quoted. */
  user_price: shape.record({ amount: decimal, asset: shape.optional(text) }),
  /** The part of the fee that the card or the wallet cost. */
  payment_fee: shape.record({ amount: decimal, asset: text }),
  quote_id: text,
  quote_ref_id: text,
  holdex_inventory_counterparty: text,
  bundle: shape.record({ id: shape.optional(text, 'none', ''), name: text }),
  /** The recurring or custom order that placed it. */
  scheduled_action: shape.record({
    id: shape.optional(text),
    trigger_type: text,
    interval: shape.optional(text),
  }),
  failure_reason: text,
  /** Of a margin position: "long" or "short". */
  direction: text,
  /** Of an NFT trade. */
  trade_side: shape.oneOf<'buy' | 'sell'>(),
  nft_name: text,
};

const fundingCore = {
  state: facts({ deposit: facts({ status: text }), withdrawal: text }),
  crypto_transaction_id: text,
  address_verification_eligibility_id: text,
  address_verification_status: text,
  funding_reference: text,
  hold_status: text,
  received_time: text,
  third_party_name: text,
};

const paymentCore = {
  status: text,
  side: text,
  is_cancellable: boolean,
  paylink_id: text,
  /** Of a transfer between customers, and of a payment by card. */
  metadata: facts({
    note: text,
    recipient: text,
    sender: text,
    last_4_digits: text,
    category: text,
    city: text,
    country_code: text,
    /** What was sold to cover the payment. */
    liquidated_assets: shape.list(amount),
    logo_url: text,
    /** The merchant category code. */
    mcc: text,
    merchant: text,
    state: text,
    transaction_id: text,
    transaction_source: text,
    authorization_kind: text,
    balances_used: shape.list(amount),
    /** What the merchant charged, in its own currency. */
    acquirer_spend: amount,
  }),
  /** The price of a membership, in the currency it is billed in. */
  billed_amount: amount,
};

const sharesCore = {
  trigger_asset: namedAsset,
  per_share_amount: amount,
  action_type: text,
  activity_status: text,
  split_direction: text,
  broker_name: text,
  broker_number: text,
  account_number: text,
  customer_full_name: text,
  transfer_type: shape.either(
    shape.exactly('full'),
    facts({ partial: facts({ asset_count: shape.number }) }),
  ),
};

const vaultCore = {
  vault_name: text,
  vault_balance: amount,
  transaction_hash: text,
  block_timestamp: text,
};

/** Each type of transaction fills in only its own few. */
const core = facts({ ...orderCore, ...fundingCore, ...paymentCore, ...sharesCore, ...vaultCore });

const extended = {
  /** `explorer` is the address of the transaction's page at a block explorer. */
  network_info: facts({ explorer: text, network: text, contract_address: text }),
  address_description: text,
  /** Where accounts share an address: the tag or memo that tells them apart. */
  address_tag: text,
  quote_ref_id: text,
  vault_name: text,
  total_vault_balance: text,
  transaction_hash: text,
  block_timestamp: text,
  strategy_id: text,
  funding_id: text,
};

/** The deposit or withdrawal that a transaction carries. */
const funding_transaction = facts({
  type: text,
  details: facts({ core, extended: facts(extended) }),
});

export const consolidatedTransactionDetails = facts({
  core,
  extended: facts({ ...extended, funding_transaction }),
});
export type ConsolidatedTransactionDetails = TypeOf<typeof consolidatedTransactionDetails>;
export type ConsolidatedTransactionCore = TypeOf<typeof core>;
