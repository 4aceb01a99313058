/*
 * Derives from the listed strategies and the auto-earn types which kinds of earning a customer can
 * use. useIsAnyOffered leaves isOffered undefined while there is no data; the bonded and hybrid
 * hooks turn that into false, whereas the base-rewards hook tells the two apart.
 */
import type { EarnStrategy } from '@frontend/zweb-internal-handlers';
import { isBondedStrategy, isHybridStrategy } from '../model/predicates';
import { useListStrategies } from '../queries/useListStrategies';
import { useAutoEarnEligibility } from '../views/autoEarnSettings';

/** A kind of earning is open to the customers to whom a strategy of it is offered, once that is known. */
function useIsAnyOffered(isOfKind: (strategy: EarnStrategy) => boolean) {
  const { data, isLoading } = useListStrategies();
  return { isLoading, isOffered: data?.items.some(isOfKind) };
}

export function useBondedEarnEligibility() {
  const { isLoading, isOffered } = useIsAnyOffered(isBondedStrategy);
  return { isLoading, isBondedEarnAvailableToUser: isOffered ?? false };
}

export function useHybridEarnEligibility() {
  const { isLoading, isOffered } = useIsAnyOffered(isHybridStrategy);
  return { isLoading, isHybridEarnAvailableToUser: isOffered ?? false };
}

export function useIsOnlyEligibleForBaseRewards() {
  // Compared with false below, so that an unknown offer is not taken for a missing one.
  const bonded = useIsAnyOffered(isBondedStrategy);
  const autoEarn = useAutoEarnEligibility();
  // Only the list ['base_rewards'] passes; an empty one or a second type doesn't.
  const [type, ...others] = autoEarn.eligibleAutoEarnTypes;
  return {
    isLoading: bonded.isLoading || autoEarn.isLoading,
    isOnlyEligibleForBaseRewards:
      bonded.isOffered === false && type === 'base_rewards' && others.length === 0,
  };
}
