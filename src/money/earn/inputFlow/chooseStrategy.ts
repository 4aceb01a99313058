import {
  type EarnAllocation,
  EarnMode,
  type EarnStrategy,
  getMaximumDeallocationAmount,
  isAutoEarnStrategy,
  isHybridStrategy,
  isRestakingStrategy,
  isTimedStrategy,
  joinAllocations,
} from '@frontend/earn-sdk';
import { getOpenStrategies } from '../openStrategies';
import type { EarnFlowParams } from './params';

type Entry = Pick<EarnFlowParams, 'asset' | 'mode' | 'strategyId' | 'restaking'>;

/** Those that could do what the customer wants. Auto-earn follows the balance by itself. */
function findCandidates(
  strategies: readonly EarnStrategy[],
  allocations: readonly EarnAllocation[],
  { asset, mode, restaking }: Entry,
): EarnStrategy[] {
  const joined = joinAllocations(strategies, allocations);
  if (mode === EarnMode.allocate) {
    return getOpenStrategies(asset, joined).filter(
      (strategy) => restaking !== false || !isRestakingStrategy(strategy),
    );
  }
  return joined.filter(
    (strategy) =>
      !isAutoEarnStrategy(strategy) &&
      strategy.can_deallocate &&
      strategy.allocation !== undefined &&
      getMaximumDeallocationAmount(strategy.allocation) > 0,
  );
}

/**
 * The one that was asked for, or else the only one. Where there are several, or where it has to be
 * said first what it is, the customer chooses.
 */
export function chooseStrategy(
  strategies: readonly EarnStrategy[],
  allocations: readonly EarnAllocation[],
  entry: Entry,
): EarnStrategy | 'customer' | undefined {
  if (entry.strategyId !== undefined) return strategies.find(({ id }) => id === entry.strategyId);
  const [first, ...others] = findCandidates(strategies, allocations, entry);
  if (!first || entry.mode === EarnMode.deallocate) return first;
  const isPlain = !isTimedStrategy(first) && !isHybridStrategy(first);
  return others.length === 0 && isPlain ? first : 'customer';
}
