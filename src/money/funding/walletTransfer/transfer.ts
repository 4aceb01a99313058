import { parseDecimal } from '@frontend/formatting-core';
import type { Verdict } from '@frontend/money-action';
import type {
  PortfolioDetailAsset,
  WalletTransfer,
  WalletTransferRequest,
} from '@frontend/zweb-internal-handlers';

export type TransferDraft = Omit<WalletTransferRequest, 'request_id'>;

type Holding = Pick<PortfolioDetailAsset, 'asset' | 'class' | 'cash_balance' | 'avail_trade'>;

/** What is free to move, by code. The pay app holds cash and coins, and no shares of any kind. */
export const toTransferable = (holdings: readonly Holding[]): Record<string, string> =>
  Object.fromEntries(
    holdings
      .filter((held) => (held.class ?? 'currency') === 'currency')
      .map((held) => [held.asset, held.avail_trade ?? held.cash_balance] as const)
      .filter(([, free]) => parseDecimal(free)?.gt(0)),
  );

export type AmountCheck = { type: 'empty' | 'tooMuch' } | { type: 'valid'; amount: string };

export function checkAmount(typed: string, available: string): AmountCheck {
  const amount = parseDecimal(typed.replace(/\.$/, ''));
  if (!amount?.gt(0)) return { type: 'empty' };
  return amount.gt(available) ? { type: 'tooMuch' } : { type: 'valid', amount: amount.toFixed() };
}

/** An accepted one may be told of without its status. */
export function toVerdict(transfer: WalletTransfer | undefined): Verdict<WalletTransfer> {
  if (transfer?.status === 'complete') return { status: 'succeeded', result: transfer };
  if (transfer?.status !== 'failed') return { status: 'pending' };
  return { status: 'failed', error: new Error('The transfer failed') };
}
