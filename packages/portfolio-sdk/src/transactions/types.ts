export const SIMPLE_ORDER_TRANSACTION_TYPES = [
  'simple_order',
  'simple_order_with_deposit',
  'conversion',
] as const;

export const RECURRING_ORDER_TRANSACTION_TYPES = [
  'recurring_simple_order',
  'recurring_simple_order_with_deposit',
] as const;

export const CUSTOM_ORDER_TRANSACTION_TYPES = [
  'custom_simple_order',
  'custom_simple_order_with_deposit',
] as const;

export const SIMPLE_ORDER_FAILED_TYPES = [
  'custom_simple_order_failed',
  'recurring_simple_order_failed',
] as const;

/** Every order that is filled at a quote, however it was placed and however it ended. */
export const QUOTED_ORDER_TYPES = [
  ...SIMPLE_ORDER_TRANSACTION_TYPES,
  ...RECURRING_ORDER_TRANSACTION_TYPES,
  ...CUSTOM_ORDER_TRANSACTION_TYPES,
  ...SIMPLE_ORDER_FAILED_TYPES,
] as const;

export const PEER_TO_PEER_TRANSACTION_TYPES = [
  'transfer_peer_to_peer',
  'paylink_transfer',
  'paytag_transfer',
  'paytag_request_transfer',
  'paylink_request_transfer',
] as const;

export const EARN_ALLOCATION_TRANSACTION_TYPES = ['earn_allocation'] as const;

export const EARN_DEALLOCATION_TRANSACTION_TYPES = ['earn_deallocation'] as const;

/** An "action" is a deposit or withdrawal that was converted on its way. */
export const FUNDING_TRANSACTION_TYPES = [
  'deposit',
  'withdrawal',
  'deposit_action',
  'withdrawal_action',
  'third_party_deposit',
  'third_party_withdrawal',
] as const;

/** The types that the app knows. The backend may send others, which must still show. */
export type KnownTransactionType =
  | (typeof QUOTED_ORDER_TYPES)[number]
  | (typeof PEER_TO_PEER_TRANSACTION_TYPES)[number]
  | (typeof EARN_ALLOCATION_TRANSACTION_TYPES)[number]
  | (typeof EARN_DEALLOCATION_TRANSACTION_TYPES)[number]
  | (typeof FUNDING_TRANSACTION_TYPES)[number]
  | 'trade'
  | 'bundle_trade'
  | 'dust_sweep'
  | 'margin'
  | 'nft_trade'
  | 'corporate_action'
  | 'equity_acats'
  | 'equity_dividend'
  | 'fpsl_reward'
  | 'borvik_loan'
  | 'borvik_repayment'
  | 'earn_reward'
  | 'reward'
  | 'hybrid_earn_deposit'
  | 'hybrid_earn_withdrawal'
  | 'hybrid_earn_ejection'
  | 'bixo_card'
  | 'futures_transfer'
  | 'prop_challenge'
  | 'subscription';

export const isOneOf = (types: readonly KnownTransactionType[], type: string) =>
  (types as readonly string[]).includes(type);

/** Reads a table by a key of the backend's, which may be any text, "constructor" too. */
export const lookUp = <Value>(table: Readonly<Record<string, Value>>, key: string) =>
  Object.hasOwn(table, key) ? table[key] : undefined;
