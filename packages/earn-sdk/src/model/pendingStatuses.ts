import type { EarnAllocation, EarnAmount, EarnBucket } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';

/** The states of an amount that is on its way in or out. */
const PENDING_STATUSES = ['bonding', 'unbonding', 'pending', 'exit_queue', 'deallocating'] as const;
export type PendingStatus = (typeof PENDING_STATUSES)[number];

export const isPendingStatus = (state: string): state is PendingStatus =>
  (PENDING_STATUSES as readonly string[]).includes(state);

const ARRIVING_STATUSES = ['pending', 'bonding'] as const;
const LEAVING_STATUSES = ['unbonding', 'exit_queue', 'deallocating'] as const;

/** Of an amount that was asked back. */
export const isLeavingStatus = (state: string): boolean =>
  (LEAVING_STATUSES as readonly string[]).includes(state);

type Allocation = Pick<EarnAllocation, 'amount_allocated'>;

const sumOf = (
  { amount_allocated: amounts }: Allocation,
  statuses: readonly PendingStatus[],
  unit: keyof EarnAmount = 'native',
) => Decimal.sum(0, ...statuses.map((status) => amounts[status]?.[unit] ?? 0));

const getStaying = (allocation: Allocation, unit: keyof EarnAmount): number =>
  Decimal.max(
    0,
    Decimal.sub(allocation.amount_allocated.total[unit], sumOf(allocation, LEAVING_STATUSES, unit)),
  ).toNumber();

/** What is asked back is still allocated until it is free, but earns no more. */
export const getEarningAmounts = (allocation: Allocation) => ({
  native: getStaying(allocation, 'native'),
  converted: getStaying(allocation, 'converted'),
});

export const isEarning = (allocation: Allocation) => getStaying(allocation, 'native') > 0;

/** A part of an allocation that can't be taken out now, and until when, where that is known. */
export interface HeldAmount {
  /** "locked": by a fixed term. */
  status: PendingStatus | 'locked';
  amount: EarnAmount;
  until?: string;
  since?: string;
}

const toHeldAmounts = (
  status: HeldAmount['status'],
  { native, converted, allocations }: EarnBucket,
): HeldAmount[] =>
  allocations?.map(({ created_at: since, expires: until, ...part }) => ({
    status,
    amount: { native: part.native, converted: part.converted },
    since,
    until,
  })) ?? [{ status, amount: { native, converted } }];

const getMovingAmounts = (
  { amount_allocated: amounts }: Allocation,
  statuses: readonly PendingStatus[],
): HeldAmount[] =>
  statuses
    .flatMap((status) => (amounts[status] ? toHeldAmounts(status, amounts[status]) : []))
    .filter(({ amount }) => Number(amount.native) > 0);

export function getHeldAmounts(allocation: Allocation): HeldAmount[] {
  const { total } = allocation.amount_allocated;
  if (!total.allocations?.length) return getMovingAmounts(allocation, PENDING_STATUSES);
  // A fixed term holds already what is still on its way into it.
  return [...toHeldAmounts('locked', total), ...getMovingAmounts(allocation, LEAVING_STATUSES)];
}

/** What can be taken out now: all that is allocated, less what is on its way or in a fixed term. */
export function getMaximumDeallocationAmount(allocation: Allocation): number {
  const { total } = allocation.amount_allocated;
  const locked = Decimal.sum(0, ...(total.allocations ?? []).map(({ native }) => native));
  const held = Decimal.max(sumOf(allocation, ARRIVING_STATUSES), locked);
  const leaving = sumOf(allocation, LEAVING_STATUSES);
  return Decimal.max(0, Decimal.sub(total.native, held).minus(leaving)).toNumber();
}

export const useMaxDeallocationAmount = (allocation: EarnAllocation): number =>
  getMaximumDeallocationAmount(allocation);

/** When some of it can be taken out, where nothing can be now; in milliseconds since the epoch. */
export function getFirstRelease(allocation: Allocation): number | undefined {
  if (getMaximumDeallocationAmount(allocation) > 0) return undefined;
  const ends = getHeldAmounts(allocation)
    .filter(({ status }) => !isLeavingStatus(status))
    .map(({ until }) => Date.parse(until ?? ''))
    .filter(Number.isFinite);
  return ends.length > 0 ? Math.min(...ends) : undefined;
}
