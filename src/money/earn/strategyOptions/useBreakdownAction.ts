/*
 * Carries out the option chosen on a breakdown entry: the sheet closes first, then the next route
 * opens. Vault details lead to an info sheet, while adding and withdrawing are tracked and lead on
 * with the strategy and the mode filled in.
 */
import { EarnMode, isHybridStrategy, isRestakingStrategy } from '@frontend/earn-sdk';
import { toPlainText } from '@frontend/formatting-core';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { openRoute, useCloseThen } from '../../../base/navigation';
import type { BreakdownEntry } from './breakdown';

export type BreakdownOption = 'stake' | 'unstake' | 'vault-details';

/** Closes the sheet, and goes on to what was chosen for one part of the holdings. */
export function useBreakdownAction(asset: string) {
  const closeThen = useCloseThen();

  function open(
    { strategy, allocated }: BreakdownEntry,
    option: BreakdownOption,
    isClosed: boolean,
  ) {
    if (!strategy) return;
    // Returns before the tracking call, and opens nothing for a strategy that isn't hybrid.
    if (option === 'vault-details') {
      if (isHybridStrategy(strategy)) openRoute('HybridStrategyInfoSheet', { strategy });
      return;
    }
    void trackingPlan.elementClicked({
      elementId: `Allocation Breakdown - ${option} - ${asset}`,
      displayedIn: 'Earn',
      type: 'Button',
    });
    const params = {
      mode: option === 'unstake' ? EarnMode.deallocate : EarnMode.allocate,
      asset,
      restaking: isRestakingStrategy(strategy),
      strategyId: strategy.id,
      skipMultipleInput: option === 'stake' && isHybridStrategy(strategy),
      entryPoint: 'Asset',
      // A vault that is closed to new money can only be emptied.
      ...(isClosed && { skipToReview: true, nativeAmount: toPlainText(allocated.native) ?? '0' }),
    } as const;
    // For a stake, params holds the allocate mode, so it is overridden here. The allocated amount
    // and skipToReview, which isClosed has added, go along unchanged.
    if (option === 'stake' && isClosed) {
      openRoute('EarnDefiNotAvailableSheet', { ...params, mode: EarnMode.deallocate });
    } else openRoute('EarnAmountInputFlow', params);
  }
  return (entry: BreakdownEntry, option: BreakdownOption, isClosed = false) =>
    closeThen(() => open(entry, option, isClosed));
}
