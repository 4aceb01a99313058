import type { EarnAllocation } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';

/** The states of an amount that is on its way in or out. */
const PENDING_STATUSES = ['bonding', 'unbonding', 'pending', 'exit_queue', 'deallocating'] as const;
export type PendingStatus = (typeof PENDING_STATUSES)[number];

export const isPendingStatus = (state: string): state is PendingStatus =>
  (PENDING_STATUSES as readonly string[]).includes(state);

/** The states of an amount that was asked back. */
const LEAVING_STATUSES = ['unbonding', 'exit_queue', 'deallocating'] as const;

export const isLeavingStatus = (state: string): boolean =>
  (LEAVING_STATUSES as readonly string[]).includes(state);

/** What is asked back is still allocated until it is free, but earns no more. */
export function getEarningAmounts({
  amount_allocated: amounts,
}: Pick<EarnAllocation, 'amount_allocated'>) {
  const staying = (unit: 'native' | 'converted') => {
    const leaving = LEAVING_STATUSES.map((status) => amounts[status]?.[unit] ?? 0);
    return Decimal.max(0, Decimal.sub(amounts.total[unit], Decimal.sum(...leaving))).toNumber();
  };
  return { native: staying('native'), converted: staying('converted') };
}

/** What can be taken out now: all that is allocated, less what is on its way in or out. */
export function getMaximumDeallocationAmount({
  amount_allocated: amounts,
}: Pick<EarnAllocation, 'amount_allocated'>): number {
  const moving = PENDING_STATUSES.map((status) => amounts[status]?.native ?? 0);
  return Decimal.max(0, Decimal.sub(amounts.total.native, Decimal.sum(...moving))).toNumber();
}

export const useMaxDeallocationAmount = (allocation: EarnAllocation): number =>
  getMaximumDeallocationAmount(allocation);
