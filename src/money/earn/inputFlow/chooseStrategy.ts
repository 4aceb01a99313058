import {
  type EarnAllocation,
  EarnMode,
  type EarnStrategy,
  getMaximumDeallocationAmount,
  isAutoEarnStrategy,
} from '@frontend/earn-sdk';

interface Entry {
  mode: EarnMode;
  strategyId?: string;
}

/** The one that was asked for, or else the first that takes what the customer wants to do. */
export function chooseStrategy(
  strategies: readonly EarnStrategy[],
  allocations: readonly EarnAllocation[],
  { mode, strategyId }: Entry,
): EarnStrategy | undefined {
  if (strategyId !== undefined) return strategies.find(({ id }) => id === strategyId);
  const holds = ({ id }: EarnStrategy) =>
    allocations.some(
      (allocation) => allocation.strategy_id === id && getMaximumDeallocationAmount(allocation) > 0,
    );
  // Auto-earn follows the balance by itself.
  return strategies
    .filter((strategy) => !isAutoEarnStrategy(strategy))
    .find((strategy) =>
      mode === EarnMode.allocate
        ? strategy.can_allocate
        : strategy.can_deallocate && holds(strategy),
    );
}
