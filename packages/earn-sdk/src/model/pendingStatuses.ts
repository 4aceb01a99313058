import type { EarnAllocation } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';

/** The states of an amount that is on its way in or out. */
const PENDING_STATUSES = ['bonding', 'unbonding', 'pending', 'exit_queue', 'deallocating'] as const;
export type PendingStatus = (typeof PENDING_STATUSES)[number];

export const isPendingStatus = (state: string): state is PendingStatus =>
  (PENDING_STATUSES as readonly string[]).includes(state);

/** What can be taken out now: all that is allocated, less what is on its way in or out. */
export function getMaximumDeallocationAmount({
  amount_allocated: amounts,
}: Pick<EarnAllocation, 'amount_allocated'>): number {
  const moving = PENDING_STATUSES.map((status) => amounts[status]?.native ?? 0);
  return Decimal.max(0, Decimal.sub(amounts.total.native, Decimal.sum(...moving))).toNumber();
}

export const useMaxDeallocationAmount = (allocation: EarnAllocation): number =>
  getMaximumDeallocationAmount(allocation);
