/*
 * Finds the next payout of the bonded and of the auto-earn strategies. Strategies must have
 * something allocated or accrued and a complete period; those of each kind then pass through
 * `getNextPayout` and are sorted by the end of their period. `useUpcomingPayout` goes another way:
 * it takes the first auto-earn strategy in list order whose expected reward is above zero.
 */
import type { EarnPayout } from '@frontend/zweb-internal-handlers';
import { isEarning } from '../model/pendingStatuses';
import { isAutoEarnStrategy, isBondedStrategy } from '../model/predicates';
import type { EarnStrategyWithAllocation } from '../model/records';
import { useAutoEarnStrategiesWithAllocation } from '../views/autoEarn';
import { useAllEarnStrategiesWithAllocation } from '../views/useEarnAllocation';

type Allocated = Pick<EarnStrategyWithAllocation, 'allocation'>;

/**
 * A missing amount becomes NaN, which is not above zero, so it needs no check of its own.
 */
const isAboveZero = (amount: string | undefined) => Number(amount) > 0;

/**
 * An accrued reward is enough by itself: with a total of 0 and 0.5 accumulated, the payout still
 * counts.
 */
export const hasValidPayout = ({ allocation }: Allocated): boolean =>
  allocation?.payout !== undefined &&
  (isAboveZero(allocation.amount_allocated.total.native) ||
    isAboveZero(allocation.payout.accumulated_reward?.native));

export const hasValidPayoutPeriod = ({ allocation }: Allocated): boolean =>
  Boolean(allocation?.payout?.period_start && allocation.payout.period_end);

/** Nothing for a period that ends before a fresh stake has bonded, nor for what was paid to the end. */
export function getNextPayout({ allocation }: Allocated): EarnPayout | undefined {
  const payout = allocation?.payout;
  if (!payout || !hasValidPayout({ allocation })) return undefined;
  const { accumulated_reward: earned, accumulated_and_estimated_reward: expected } = payout;
  // An expected figure decides when there is one; only without it does it matter whether the
  // allocation is earning. With 0 expected and 0.1 accrued the payout is still returned, with 0
  // for both it is not.
  const isPaid = expected ? isAboveZero(expected.native) : isEarning(allocation);
  return isPaid || isAboveZero(earned?.native) ? payout : undefined;
}

export interface NextPayouts {
  bonded: EarnPayout | undefined;
  flex: EarnPayout | undefined;
}

/**
 * A missing end would give NaN, which can't be ordered, so `hasValidPayoutPeriod` has to filter
 * before the sort.
 */
const endOf = ({ period_end }: EarnPayout) => Date.parse(period_end ?? '');

/** Of each kind, the one that comes first: every strategy pays on days of its own. */
export function getNextPayouts(strategies: readonly EarnStrategyWithAllocation[]): NextPayouts {
  const paying = strategies.filter(hasValidPayout).filter(hasValidPayoutPeriod);
  // Strategies without a next payout drop out as empty lists; if none is left, the result is
  // undefined.
  const findFor = (isOfKind: typeof isBondedStrategy) =>
    paying
      .filter(isOfKind)
      .flatMap((strategy) => getNextPayout(strategy) ?? [])
      .toSorted((one, other) => endOf(one) - endOf(other))[0];
  return { bonded: findFor(isBondedStrategy), flex: findFor(isAutoEarnStrategy) };
}

export function useNextPayouts() {
  const { strategies, isLoading, refetch } = useAllEarnStrategiesWithAllocation();
  return { ...getNextPayouts(strategies), isLoading, refetch };
}

/** The period of the first auto-earn strategy that is about to pay something. */
export function useUpcomingPayout() {
  const { data, isLoading, mutate } = useAutoEarnStrategiesWithAllocation();
  const payout = data.items
    .map(({ allocation }) => allocation.payout)
    .find((each) => isAboveZero(each?.accumulated_and_estimated_reward?.native));
  return {
    data: payout && { startDate: payout.period_start, endDate: payout.period_end },
    isLoading,
    mutate,
  };
}
