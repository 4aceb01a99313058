import { createHash } from 'node:crypto';
import type { Entry, Status } from '../features/portfolio/entries';

export interface SeedAmount {
  asset: string;
  /** Left out of what a trade brings in: that follows from the price at the time. */
  amount?: string;
  /** A part of the amount. */
  fee?: string;
}

type Facts = Pick<
  Entry,
  'type' | 'state' | 'subtype' | 'rewardType' | 'fundingType' | 'core' | 'extended' | 'loan'
>;

export interface SeedDetails extends Facts {
  status?: Status;
  spend?: SeedAmount;
  receive?: SeedAmount;
  swept?: readonly SeedAmount[];
}

export interface SeedEvent extends SeedDetails {
  daysAgo: number;
}

export const at = (daysAgo: number, details: SeedDetails): SeedEvent => ({ daysAgo, ...details });

export const every = (days: number, since: number, details: SeedDetails): SeedEvent[] =>
  Array.from({ length: Math.floor(since / days) }, (_unused, index) =>
    at(since - index * days, details),
  );

export const deposit = (asset: string, amount: string): SeedDetails => ({
  type: 'deposit',
  receive: { asset, amount },
});

export const trade = (amount: string, spend: string, receive: string): SeedDetails => ({
  type: 'simple_order',
  spend: { asset: spend, amount },
  receive: { asset: receive },
});

export const shares = (amount: string, receive: string): SeedDetails => ({
  ...trade(amount, 'USD', receive),
  type: 'trade',
});

/** By the staking of the asset, unless a strategy is named. */
const byStrategy = (strategy_id: string | undefined) =>
  strategy_id === undefined ? {} : { extended: { strategy_id } };

export const earnReward = (asset: string, amount: string, strategyId?: string): SeedDetails => ({
  type: 'earn_reward',
  receive: { asset, amount },
  ...byStrategy(strategyId),
});

export const stake = (amount: string, asset: string, strategyId?: string): SeedDetails => ({
  type: 'earn_allocation',
  spend: { asset, amount },
  ...byStrategy(strategyId),
});

export const unstake = (amount: string, asset: string, strategyId?: string): SeedDetails => ({
  type: 'earn_deallocation',
  receive: { asset, amount },
  ...byStrategy(strategyId),
});

/** Into a vault that is held on a chain, which was empty before. */
export const fillVault = (amount: string, asset: string, strategyId: string): SeedDetails => ({
  type: 'hybrid_earn_deposit',
  spend: { asset, amount },
  core: {
    vault_name: 'Balanced vault',
    vault_balance: { asset, class: 'currency', amount },
  },
  ...byStrategy(strategyId),
});

export const futuresMargin = (amount: string): SeedDetails => ({
  type: 'futures_transfer',
  spend: { asset: 'USD', amount },
});

export const futuresReturn = (amount: string): SeedDetails => ({
  type: 'futures_transfer',
  receive: { asset: 'USD', amount },
});

/** Paid in cash, or in more of the same shares. */
export const dividend = (share: string, perShare: string, receive: SeedAmount): SeedDetails => ({
  type: 'equity_dividend',
  receive,
  core: {
    trigger_asset: { asset: share, class: 'equity' },
    per_share_amount: {
      asset: receive.asset,
      class: receive.asset === share ? 'equity' : 'currency',
      amount: perShare,
    },
  },
});

/** Of dollars. The payout is less the fee, and `name` is what its repayment calls it. */
export const loan = (amount: string, termDays: number, name: string): SeedDetails => ({
  type: 'borvik_loan',
  receive: {
    asset: 'USDG',
    amount: String(Number(amount) * 0.995),
    fee: String(Number(amount) * 0.005),
  },
  loan: { rate: '0.087', termDays, requestId: name },
});

export const loanRepayment = (amount: string, name: string, earlyFee: string): SeedDetails => ({
  type: 'borvik_repayment',
  spend: { asset: 'USD', amount },
  loan: { repays: name, earlyFee },
});

export const hashOf = (text: string) => createHash('sha256').update(text).digest('hex');

/** Where a coin travelled: Bitcoin on its own chain, any other on Ethereum. */
export function onChain(asset: string, amount: string): Pick<SeedDetails, 'core' | 'extended'> {
  const hash = hashOf(`${amount} ${asset}`);
  const [network, id, explorer, address] =
    asset === 'BTC'
      ? ['Bitcoin', hash, 'https://mempool.space', `bc1q${hashOf(hash).slice(0, 38)}`]
      : ['Ethereum', `0x${hash}`, 'https://etherscan.io', `0x${hashOf(hash).slice(0, 40)}`];
  return {
    core: { crypto_transaction_id: id },
    extended: {
      network_info: { network, explorer: `${explorer}/tx/${id}` },
      address_description: address,
    },
  };
}

export const cryptoDeposit = (asset: string, amount: string): SeedDetails => ({
  ...deposit(asset, amount),
  ...onChain(asset, amount),
});
