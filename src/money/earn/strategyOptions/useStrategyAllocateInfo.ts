/*
 * Tells whether money can be added to or withdrawn from a strategy, by the strategies, allocations
 * and balances of the surrounding staking form.
 */
import {
  getMaximumDeallocationAmount,
  isRestakingStrategy,
  useStakingForm,
} from '@frontend/earn-sdk';

/** What can be done with a strategy of the form's asset now. */
export function useStrategyAllocateInfo(strategyId: string | undefined) {
  const { strategies, allocations, getAvailableAmount } = useStakingForm();
  const strategy = strategies.find(({ id }) => id === strategyId);
  const allocation = allocations.find(({ strategy_id }) => strategy_id === strategyId);
  const available = getAvailableAmount({
    selectedStrategyId: strategyId,
    selectedBalanceId: strategy && isRestakingStrategy(strategy) ? 'bonded' : 'main',
  });
  // The minimum is inclusive: with a user_min of 5, an available 5 is enough. An available 0
  // isn't, even where there is no minimum.
  return {
    canAllocate: strategy?.can_allocate === true,
    canAllocateAboveMinAllocationAmount:
      available > 0 && available >= Number(strategy?.user_min ?? 0),
    canDeallocate:
      strategy?.can_deallocate === true &&
      allocation !== undefined &&
      getMaximumDeallocationAmount(allocation) > 0,
  };
}
