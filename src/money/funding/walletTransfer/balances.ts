import { queryRequestParam } from '@frontend/app-core';
import { useSpendable } from '@frontend/consumer-loans';
import { useAssetFormatter } from '@frontend/formatting-core';
import { useGetWithdrawalsLimits } from '@frontend/zweb-internal-handlers';
import Decimal from 'decimal.js';
import { usePortfolioDetail } from '../../../markets/markets';

import { toTransferable } from './transfer';

export const useTransferable = (accountId: string | undefined) =>
  usePortfolioDetail({
    accountId,
    select: ({ assets, currency }) => ({ currency, balances: toTransferable(assets) }),
  });

/** What of a balance can go to the pay app, and what keeps the rest: it could be spent there at once. */
export function useSendable(asset: string | undefined, balance: string, isLeaving: boolean) {
  const isAsked = isLeaving && asset !== undefined;
  const { data: limits } = useGetWithdrawalsLimits({
    params: { query: { asset, full_precision: true, ...queryRequestParam } },
    options: { enabled: isAsked },
  });
  const spendAsset = isAsked ? { asset, asset_class: 'currency' } : undefined;
  const { spendable = balance, isCappedByLoans, isKnown } = useSpendable(spendAsset, balance);
  if (!isAsked) return { available: balance };
  const { limit, daily, weekly, monthly, lifetime } = limits ?? {};
  // What the periods leave is for withdrawals alone, and a balance may have grown since. Less is on hold.
  const others = [limit?.balance, daily, weekly, monthly, lifetime];
  const isOnHold =
    limit && Number(limit.limit) < Math.min(...others.map((left) => Number(left ?? Infinity)));
  const available = Decimal.min(spendable, isOnHold ? limit.limit : spendable);
  const keeper = isCappedByLoans ? ('SECURES_LOANS' as const) : ('ON_HOLD' as const);
  // The limits count what secures a loan too.
  const isHeld = isKnown && available.lt(balance);
  return { available: available.toFixed(), keeper: isHeld ? keeper : undefined };
}

export const useAmountFormatter = (asset: string, { isOwn = false } = {}) =>
  useAssetFormatter(asset, { decimals: 'asset', rounding: 'down', isOwn });
