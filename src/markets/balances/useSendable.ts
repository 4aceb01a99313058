import { queryRequestParam } from '@frontend/app-core';
import { useSpendable } from '@frontend/consumer-loans';
import { useGetWithdrawalsLimits } from '@frontend/zweb-internal-handlers';
import Decimal from 'decimal.js';

/** What of a balance can leave the account for good now, and what keeps the rest, once that is known. */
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
  // The limits of a day and the like bind withdrawals alone: what may not be withdrawn today can still be
  // transferred. So money is on hold only below all of them, and below the balance as it was with them.
  const others = [limit?.balance, daily, weekly, monthly, lifetime];
  const isOnHold =
    limit && Number(limit.limit) < Math.min(...others.map((left) => Number(left ?? Infinity)));
  const available = Decimal.min(spendable, isOnHold ? limit.limit : spendable);
  const keeper = isCappedByLoans ? ('SECURES_LOANS' as const) : ('ON_HOLD' as const);
  // The limits count what secures a loan too.
  const isHeld = isKnown && available.lt(balance);
  return { available: available.toFixed(), keeper: isHeld ? keeper : undefined };
}
