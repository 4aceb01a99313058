/*
 * Picks what starting a new order does for a trigger type: a weekly recurring buy for `time`, the
 * custom order panel for `price`.
 */
import { useRootNavigation } from '../../../base/navigation';
import { useScheduledActionLimit, useTradeCallbacks } from '../../trade';

import type { PageAsset } from '../params';

export function useOrderCreation(triggerType: string, asset: PageAsset) {
  const navigation = useRootNavigation();
  const { hasReachedMaxScheduledActions } = useScheduledActionLimit();
  const { buy } = useTradeCallbacks(asset);

  function createNewOrder() {
    // Checked first, so that the limit stops both kinds of order.
    if (hasReachedMaxScheduledActions) navigation.navigate('ScheduledLimitsReached');
    else if (triggerType === 'time') buy({ preselectRecurringOrderInterval: 'week' });
    else
      navigation.navigate('ActionPanel', { filterCategory: 'TRADING', orderType: 'custom', asset });
  }
  // Any other trigger type yields undefined, which tells the caller that there is nothing to
  // create.
  return { createNewOrder: ['price', 'time'].includes(triggerType) ? createNewOrder : undefined };
}
