import type {
  ConsolidatedTransaction,
  ConsolidatedTransactionCore,
  ConsolidatedTransactionDetails,
} from '@frontend/zweb-internal-handlers';
import type { Decimal } from 'decimal.js';
import type { Asset } from '../../seeds/assets';

interface Filing {
  category: string;
  area?: string;
  /** Brings money into the account or takes it out, where others exchange what is in it. */
  crosses?: true;
}

const TRADING = { category: 'simple_trading', area: 'simple_trading' };
const DEPOSIT = { category: 'deposit', area: 'funding', crosses: true } as const;
const WITHDRAWAL = { category: 'withdrawal', area: 'funding', crosses: true } as const;
const EARN = { category: 'earn' };
const CREDIT = { category: 'credit', crosses: true } as const;
const OTHER = { category: 'other' };
const PAYMENT = { category: 'other', crosses: true } as const;

/** Types of transactions, with the category and the area that lists are filtered by. */
const ENTRY_TYPES = {
  deposit: DEPOSIT,
  deposit_action: DEPOSIT,
  third_party_deposit: DEPOSIT,
  withdrawal: WITHDRAWAL,
  withdrawal_action: WITHDRAWAL,
  third_party_withdrawal: WITHDRAWAL,
  simple_order: TRADING,
  simple_order_with_deposit: TRADING,
  recurring_simple_order: TRADING,
  recurring_simple_order_with_deposit: TRADING,
  recurring_simple_order_failed: TRADING,
  custom_simple_order: TRADING,
  custom_simple_order_with_deposit: TRADING,
  custom_simple_order_failed: TRADING,
  bundle_trade: TRADING,
  dust_sweep: TRADING,
  conversion: { ...TRADING, category: 'conversion' },
  trade: { ...TRADING, category: 'equity_trade' },
  margin: { category: 'margin_settle' },
  nft_trade: { category: 'nft', crosses: true },
  equity_dividend: { category: 'equity_dividend' },
  equity_acats: { category: 'equity_acats', crosses: true },
  corporate_action: OTHER,
  earn_allocation: EARN,
  earn_deallocation: EARN,
  hybrid_earn_deposit: EARN,
  hybrid_earn_withdrawal: EARN,
  hybrid_earn_ejection: EARN,
  earn_reward: { category: 'earn_rewards' },
  borvik_loan: CREDIT,
  borvik_repayment: CREDIT,
  fpsl_reward: { category: 'reward' },
  reward: { category: 'reward' },
  transfer_peer_to_peer: PAYMENT,
  paylink_transfer: PAYMENT,
  paytag_transfer: PAYMENT,
  paytag_request_transfer: PAYMENT,
  paylink_request_transfer: PAYMENT,
  bixo_card: PAYMENT,
  futures_transfer: OTHER,
  subscription: { category: 'subscription', crosses: true },
  prop_challenge: PAYMENT,
  // Stands for a type that is newer than the app.
  fork_credit: { category: 'unspecified' },
} satisfies Record<string, Filing>;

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
  /** What a dust sweep or a bundle's sale took, in place of `spend`. */
  swept?: readonly Leg[];
  fundingType?: string;
  /** Of an order: units received for one unit spent, before its fee. */
  rate?: Decimal;
  /** The part of an order's fee that the way of paying cost. */
  paymentFee?: Leg;
  /** What the membership has spared, in the account's currency: the volume, and its fee. */
  feeWaiver?: { volume: Decimal; fee: Decimal };
  quoteId?: string;
  /** Of a deposit or a withdrawal: its method, the wallet at the other end, the app's id for it. */
  funding?: {
    method: string;
    address?: string;
    requestId?: string;
    bankAccountId?: string;
    paymentUrl?: string;
  };
  /** Of a loan: its terms. Of a repayment: the loan's id or request, and its fee for coming early. */
  loan?:
    | { rate: string; termDays: number; requestId?: string }
    | { repays: string; earlyFee: string };
  /** What a bundle's purchase brought, in place of `receive`. */
  bought?: readonly Leg[];
  /** Finer than `status`, where the type has such states: "settled", "expired". */
  state?: string;
  /** Of the spend: the plan of a membership. */
  subtype?: string;
  /** Of a reward: "referrals", "incentives". */
  rewardType?: string;
  /** The type's own facts, over those that follow from the legs. */
  core?: ConsolidatedTransactionCore;
  extended?: ConsolidatedTransactionDetails['extended'];
}

/** Money for a token leaves the account with it. No reward or competition counts such a trade. */
const ONCHAIN: Filing = { category: TRADING.category, crosses: true };

const isOnchain = (leg: Leg | undefined) => leg?.asset.assetClass === 'onchain_asset';

export const filingOf = ({
  type,
  spend,
  receive,
}: Pick<Entry, 'type' | 'spend' | 'receive'>): Filing =>
  isOnchain(spend) || isOnchain(receive) ? ONCHAIN : ENTRY_TYPES[type];

/** Sets a part of a balance aside, or frees it; the balance stays what it is. */
export const movesWithinBalance = (entry: Pick<Entry, 'type' | 'spend' | 'receive'>) =>
  filingOf(entry) === EARN;

/** What a card or a bank pays, and a deposit that is converted as it arrives, was never a balance. */
export const spendsBalance = ({
  type,
  fundingType = 'balance',
}: Pick<Entry, 'type' | 'fundingType'>) =>
  !type.endsWith('_with_deposit') &&
  type !== 'deposit_action' &&
  !(type === 'bundle_trade' && fundingType !== 'balance');

/** What a withdrawal is converted into leaves at once. */
export function receivedLegsOf({
  type,
  receive,
  bought = [],
}: Pick<Entry, 'type' | 'receive' | 'bought'>): readonly Leg[] {
  if (type === 'withdrawal_action') return [];
  return receive ? [receive] : bought;
}

export const spentLegsOf = ({ spend, swept = [] }: Pick<Entry, 'spend' | 'swept'>) =>
  spend ? [spend] : swept;
