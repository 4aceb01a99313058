/*
 * Sorts transactions into the kinds of movement a customer sees. A table gives each known type its
 * default grouping. The main function first refines that with parsed fields such as the trade side
 * or direction, and turns to the table when no refinement applies. The keys of the table also
 * serve as the list of known types.
 */
import type { TransactionTradeType } from '@frontend/zweb-internal-handlers';
import {
  isOneOf,
  type KnownTransactionType,
  lookUp,
  PEER_TO_PEER_TRANSACTION_TYPES,
  QUOTED_ORDER_TYPES,
} from './types';

/**
 * The satisfies clause makes the compiler demand an entry for each known type and reject others,
 * while as const keeps the literal values from which the grouping union below is made.
 */
const GROUPINGS = {
  trade: 'trade',
  simple_order: 'trade',
  simple_order_with_deposit: 'trade',
  recurring_simple_order: 'trade',
  recurring_simple_order_with_deposit: 'trade',
  recurring_simple_order_failed: 'trade',
  custom_simple_order: 'trade',
  custom_simple_order_with_deposit: 'trade',
  custom_simple_order_failed: 'trade',
  bundle_trade: 'trade',
  nft_trade: 'trade',
  margin: 'trade',
  conversion: 'convert',
  dust_sweep: 'convert_to',
  deposit: 'deposit',
  deposit_action: 'deposit',
  third_party_deposit: 'deposit',
  withdrawal: 'withdrawal',
  withdrawal_action: 'withdrawal',
  third_party_withdrawal: 'withdrawal',
  transfer_peer_to_peer: 'transfer',
  paylink_transfer: 'transfer',
  paytag_transfer: 'transfer',
  paytag_request_transfer: 'transfer',
  paylink_request_transfer: 'transfer',
  earn_allocation: 'earn_allocation',
  earn_deallocation: 'earn_deallocation',
  earn_reward: 'earn_reward',
  hybrid_earn_deposit: 'vault_deposit',
  hybrid_earn_withdrawal: 'vault_withdrawal',
  hybrid_earn_ejection: 'vault_ejection',
  reward: 'reward',
  fpsl_reward: 'stock_lending',
  borvik_loan: 'loan',
  borvik_repayment: 'loan_repayment',
  equity_dividend: 'dividend',
  equity_acats: 'stock_transfer',
  corporate_action: 'corporate_action',
  bixo_card: 'card',
  futures_transfer: 'futures_transfer',
  prop_challenge: 'prop_challenge',
  subscription: 'subscription',
} as const satisfies Record<KnownTransactionType, string>;

export const KNOWN_TRANSACTION_TYPES = Object.keys(GROUPINGS);

/** What kind of movement a transaction is for the customer. */
export type ConsolidatedTransactionTypeGrouping =
  | (typeof GROUPINGS)[KnownTransactionType]
  | TransactionTradeType
  | 'margin_buy'
  | 'margin_sell'
  | 'sent'
  | 'received'
  | 'nft_buy'
  | 'nft_sell'
  | 'stock_split'
  | 'bixo_card';

type Grouping = ConsolidatedTransactionTypeGrouping | undefined;

/** Nothing for a type that the app doesn't know. */
export const getTransactionGroupingFromType = (type: string): Grouping => lookUp(GROUPINGS, type);

/**
 * The least that a record must have to be grouped: its type, plus parsed fields that only some
 * types carry.
 */
export interface GroupedRecord {
  type: string;
  tradeType?: TransactionTradeType;
  direction?: string;
  side?: string;
  tradeSide?: string;
  action_type?: string;
  cardTransactionStatus?: string;
}

export function getConsolidatedTransactionTypeGrouping(record: GroupedRecord): Grouping {
  const { type, tradeType } = record;
  // Tests for the key and not the value. A record that was never parsed lacks the key and goes on
  // to the table, while a key holding undefined counts as carried.
  const carries = (field: keyof GroupedRecord) => field in record;

  if ((type === 'trade' || isOneOf(QUOTED_ORDER_TYPES, type)) && carries('tradeType')) {
    // Trade types pass through as they are, except 'unspecified', which joins the dust sweeps
    // under 'convert_to'.
    return tradeType === 'unspecified' ? 'convert_to' : tradeType;
  }
  if (type === 'bundle_trade' && carries('tradeType')) {
    // A bundle's recurring buy is grouped with one-off buys, so 'recurring_buy' becomes 'buy'.
    return tradeType === 'recurring_buy' ? 'buy' : tradeType;
  }
  if (type === 'margin' && carries('direction')) {
    // Anything other than 'long' counts as a sell. The peer-to-peer and NFT cases below work
    // alike, with 'sent' and 'nft_sell' as the remainder.
    return record.direction === 'long' ? 'margin_buy' : 'margin_sell';
  }
  if (isOneOf(PEER_TO_PEER_TRANSACTION_TYPES, type) && carries('side')) {
    return record.side === 'received' ? 'received' : 'sent';
  }
  if (type === 'nft_trade' && carries('tradeSide')) {
    return record.tradeSide === 'buy' ? 'nft_buy' : 'nft_sell';
  }
  // This case looks at the value, so corporate actions other than a split keep the table's
  // 'corporate_action'.
  if (type === 'corporate_action' && record.action_type === 'split') return 'stock_split';
  // A card record with a parsed status gets 'bixo_card', and one without it gets the table's
  // 'card'.
  if (type === 'bixo_card' && carries('cardTransactionStatus')) return 'bixo_card';
  return getTransactionGroupingFromType(type);
}
