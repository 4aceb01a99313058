import type { ConsolidatedTransaction } from '@frontend/zweb-internal-handlers';
import type { Decimal } from 'decimal.js';
import type { Asset } from '../../seeds/assets';

/** Types of transactions, with the category and the area that lists are filtered by. */
export const ENTRY_TYPES = {
  deposit: { category: 'deposit', area: 'funding' },
  withdrawal: { category: 'withdrawal', area: 'funding' },
  simple_order: { category: 'simple_trading', area: 'simple_trading' },
  simple_order_with_deposit: { category: 'simple_trading', area: 'simple_trading' },
  recurring_simple_order: { category: 'simple_trading', area: 'simple_trading' },
  trade: { category: 'equity_trade', area: 'simple_trading' },
  equity_dividend: { category: 'equity_dividend', area: undefined },
  earn_allocation: { category: 'earn', area: undefined },
  earn_deallocation: { category: 'earn', area: undefined },
  earn_reward: { category: 'earn_rewards', area: undefined },
} as const;

export type EntryType = keyof typeof ENTRY_TYPES;
export type Status = ConsolidatedTransaction['status'];

export interface Leg {
  asset: Asset;
  /** All that moved, the fee included; never negative. */
  amount: Decimal;
  fee?: Decimal;
}

/** One line of a customer's ledger, from which everything that the customer owns follows. */
export interface Entry {
  id: string;
  type: EntryType;
  status: Status;
  time: number;
  spend?: Leg;
  receive?: Leg;
  fundingType?: string;
  quoteId?: string;
}

/** A trade that a card or a bank pays for takes nothing out of the balances. */
export const spendsBalance = ({ type }: Entry) => type !== 'simple_order_with_deposit';
