import type { EarnStrategy } from '@frontend/zweb-internal-handlers';
import { isBondedStrategy, isHybridStrategy } from '../model/predicates';
import { useListStrategies } from '../queries/useListStrategies';
import { useAutoEarnEligibility } from '../views/autoEarnSettings';

/** A kind of earning is open to the customers to whom a strategy of it is offered. */
function useIsAnyOffered(isOfKind: (strategy: EarnStrategy) => boolean) {
  const { data, isLoading } = useListStrategies();
  return { isLoading, isOffered: data?.items.some(isOfKind) ?? false };
}

export function useBondedEarnEligibility() {
  const { isLoading, isOffered } = useIsAnyOffered(isBondedStrategy);
  return { isLoading, isBondedEarnAvailableToUser: isOffered };
}

export function useHybridEarnEligibility() {
  const { isLoading, isOffered } = useIsAnyOffered(isHybridStrategy);
  return { isLoading, isHybridEarnAvailableToUser: isOffered };
}

export function useIsOnlyEligibleForBaseRewards() {
  const bonded = useBondedEarnEligibility();
  const autoEarn = useAutoEarnEligibility();
  const [type, ...others] = autoEarn.eligibleAutoEarnTypes;
  return {
    isLoading: bonded.isLoading || autoEarn.isLoading,
    isOnlyEligibleForBaseRewards:
      !bonded.isBondedEarnAvailableToUser && type === 'base_rewards' && others.length === 0,
  };
}
