import {
  type EarnAllocation,
  EarnMode,
  type EarnStrategy,
  isHybridStrategy,
  isRestakingStrategy,
  isTimedStrategy,
  joinAllocations,
} from '@frontend/earn-sdk';
import { getOpenStrategies, getReleasableStrategies } from '../openStrategies';
import type { EarnFlowParams } from './params';

type Entry = Pick<EarnFlowParams, 'asset' | 'mode' | 'strategyId' | 'restaking'>;

/** Those that could do what the customer wants. */
function findCandidates(
  strategies: readonly EarnStrategy[],
  allocations: readonly EarnAllocation[],
  { asset, mode, restaking }: Entry,
): EarnStrategy[] {
  const joined = joinAllocations(strategies, allocations);
  if (mode === EarnMode.deallocate) return getReleasableStrategies(asset, joined);
  return getOpenStrategies(asset, joined).filter(
    (strategy) => restaking !== false || !isRestakingStrategy(strategy),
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
  if (!first) return undefined;
  // What is taken out explains itself.
  const isPlain =
    entry.mode === EarnMode.deallocate || !(isTimedStrategy(first) || isHybridStrategy(first));
  return others.length === 0 && isPlain ? first : 'customer';
}
