import { useNow } from '@frontend/hooks';
import type {
  AllocationsList,
  EarnAllocation,
  EarnPromotion,
  StrategiesList,
} from '@frontend/zweb-internal-handlers';

/** Both lists name dates, which come while an answer is still shown. */
export const useEarnClock = () => useNow('hour');

const isOver = (time: string | undefined, now: number) => Date.parse(time ?? '') <= now;

/** One that names no dates always runs. */
const isRunning = ({ start_date, end_date }: EarnPromotion, now: number) =>
  !isOver(end_date, now) && !(Date.parse(start_date ?? '') > now);

/** With the promotions that run now, so that the first of them counts. */
export const toStrategiesOfNow = ({ items, ...list }: StrategiesList, now: number) => ({
  ...list,
  items: items.map((strategy) =>
    strategy.promotions
      ? { ...strategy, promotions: strategy.promotions.filter((each) => isRunning(each, now)) }
      : strategy,
  ),
});

/** The total lists what a fixed term holds, and until when: what is free by now is taken out. */
function toAllocationOfNow(allocation: EarnAllocation, now: number): EarnAllocation {
  const { total, ...moving } = allocation.amount_allocated;
  if (!total.allocations) return allocation;
  const allocations = total.allocations.filter(({ expires }) => expires && !isOver(expires, now));
  return { ...allocation, amount_allocated: { ...moving, total: { ...total, allocations } } };
}

export const toAllocationsOfNow = ({ items, ...list }: AllocationsList, now: number) => ({
  ...list,
  items: items.map((allocation) => toAllocationOfNow(allocation, now)),
});
