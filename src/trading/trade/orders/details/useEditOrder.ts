/*
 * Turns a scheduled order into a press handler that leads to the trade form, filled with the
 * order's type and both of its assets, or to the notice about the limit. The handler uses the
 * limit as it was at the last render, not at the press.
 */
import type { SanitizedScheduledAction } from '@frontend/cts-core';
import { useRootNavigation } from '../../../../base/navigation';
import { useScheduledActionLimit } from '../useScheduledActionLimit';

/** Opens the amount screen on an order. Saving a paused one resumes it, which needs a free place. */
export function useEditOrder(action: SanitizedScheduledAction) {
  const navigation = useRootNavigation();
  const { hasReachedMaxScheduledActions } = useScheduledActionLimit();
  const { type, status, spendAsset, receiveAsset, parentQuote } = action;
  return () => {
    // An active order already has its place, so it can be edited even at the limit.
    if (status === 'paused' && hasReachedMaxScheduledActions) {
      return navigation.navigate('ScheduledLimitsReached');
    }
    navigation.navigate('Trade', {
      screen: receiveAsset.asset_class === 'bundle' ? 'BundleDefine' : 'Define',
      params: {
        tradeType: type,
        spendAsset: spendAsset.asset,
        spendAssetClass: spendAsset.asset_class,
        receiveAsset: receiveAsset.asset,
        receiveAssetClass: receiveAsset.asset_class,
        editingScheduledOrderSession: { action, parentQuote },
      },
    });
  };
}
