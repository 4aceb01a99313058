import type { ConsolidatedTransaction } from '@frontend/zweb-internal-handlers';
import type { Decimal } from 'decimal.js';
import type { Asset } from '../../seeds/assets';

const TRADING = { category: 'simple_trading', area: 'simple_trading' } as const;

/** Types of transactions, with the category and the area that lists are filtered by. */
export const ENTRY_TYPES = {
  deposit: { category: 'deposit', area: 'funding' },
  withdrawal: { category: 'withdrawal', area: 'funding' },
  simple_order: TRADING,
  simple_order_with_deposit: TRADING,
  recurring_simple_order: TRADING,
  recurring_simple_order_with_deposit: TRADING,
  custom_simple_order: TRADING,
  custom_simple_order_with_deposit: TRADING,
  dust_sweep: TRADING,
  trade: { category: 'equity_trade', area: 'simple_trading' },
  equity_dividend: { category: 'equity_dividend', area: undefined },
  earn_allocation: { category: 'earn', area: undefined },
  earn_deallocation: { category: 'earn', area: undefined },
  earn_reward: { category: 'earn_rewards', area: undefined },
  reward: { category: 'reward', area: undefined },
} as const;

export type EntryType = keyof typeof ENTRY_TYPES;
export type Status = ConsolidatedTransaction['status'];

export interface Leg {
  asset: Asset;
  /** All that moved, never negative: with its fee where it left, less its fee where it came. */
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
  /** What a dust sweep took, in place of `spend`. */
  swept?: readonly Leg[];
  fundingType?: string;
  quoteId?: string;
}

/** A trade that a card or a bank pays for takes nothing out of the balances. */
export const spendsBalance = ({ type }: Entry) => !type.endsWith('_with_deposit');

export const spentLegsOf = ({ spend, swept = [] }: Pick<Entry, 'spend' | 'swept'>) =>
  spend ? [spend] : swept;
