import type { EarnPayout } from '@frontend/zweb-internal-handlers';
import { isAutoEarnStrategy, isBondedStrategy } from '../model/predicates';
import type { EarnStrategyWithAllocation } from '../model/records';
import { useAutoEarnStrategiesWithAllocation } from '../views/autoEarn';
import { useAllEarnStrategiesWithAllocation } from '../views/useEarnAllocation';

type Allocated = Pick<EarnStrategyWithAllocation, 'allocation'>;

const isAboveZero = (amount: string | undefined) => Number(amount) > 0;

export const hasValidPayout = ({ allocation }: Allocated): boolean =>
  allocation?.payout !== undefined &&
  (isAboveZero(allocation.amount_allocated.total.native) ||
    isAboveZero(allocation.payout.accumulated_reward?.native));

export const hasValidPayoutPeriod = ({ allocation }: Allocated): boolean =>
  Boolean(allocation?.payout?.period_start && allocation.payout.period_end);

export interface NextPayouts {
  bonded: EarnPayout | undefined;
  flex: EarnPayout | undefined;
}

export function getNextPayouts(strategies: readonly EarnStrategyWithAllocation[]): NextPayouts {
  const paying = strategies.filter(hasValidPayout).filter(hasValidPayoutPeriod);
  return {
    bonded: paying.find(isBondedStrategy)?.allocation?.payout,
    flex: paying.find(isAutoEarnStrategy)?.allocation?.payout,
  };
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
