/*
 * Picks the screen that follows when a customer wants to allocate an asset, without opening it. A
 * closed allocation is looked at first and outweighs any strategies passed along.
 */
import { type EarnAllocation, EarnMode, type EarnStrategy } from '@frontend/earn-sdk';
import type { RootParamList } from '../../../base/navigation';

type TargetRoute =
  'EarnDefiNotAvailableSheet' | 'EarnStrategySelectionScreen' | 'EarnAmountInputFlow';

/** Where the customer goes on. */
export type AllocateTarget = {
  /**
   * A union of name and params pairs, so a route can't be combined with the parameters of another.
   */
  [Name in TargetRoute]: { name: Name; params: RootParamList[Name] };
}[TargetRoute];

interface AllocateFacts {
  asset: string;
  strategies: readonly Pick<EarnStrategy, 'id'>[];
  /** Of a vault that is closed to new money: it can only be emptied. */
  closedAllocation?: Pick<EarnAllocation, 'strategy_id' | 'amount_allocated'>;
}

export function getAllocateTarget({
  asset,
  strategies,
  closedAllocation,
}: AllocateFacts): AllocateTarget | undefined {
  if (closedAllocation) {
    const { strategy_id: strategyId, amount_allocated } = closedAllocation;
    const nativeAmount = amount_allocated.total.native;
    const params = { asset, mode: EarnMode.deallocate, strategyId, skipToReview: true };
    return { name: 'EarnDefiNotAvailableSheet', params: { ...params, nativeAmount } };
  }
  const [strategy, ...others] = strategies;
  // With nothing to allocate to, the caller gets no target and must handle that.
  if (!strategy) return undefined;
  const params = { asset, mode: EarnMode.allocate, entryPoint: 'Asset' } as const;
  // One strategy leads straight to the amount; from two on, the customer chooses first.
  return others.length > 0
    ? { name: 'EarnStrategySelectionScreen', params }
    : { name: 'EarnAmountInputFlow', params: { ...params, strategyId: strategy.id } };
}
