/*
 * Tells a screen whether the customer has time-based scheduled orders and gives it a way to start
 * a weekly buy. The query runs only for a signed-in customer.
 */
import { useScheduledActions } from '@frontend/cts-core';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { useSelector } from 'react-redux';
import { useRootNavigation } from '../../../base/navigation';

export function useRecurringBuy() {
  const navigation = useRootNavigation();
  const { scheduledSanitizedActions, isLoading } = useScheduledActions(
    { orderType: 'time' },
    { enabled: useSelector(isAuthenticatedSelector) },
  );
  // An empty list reads as false here, so check the loading flag before taking that as a final no.
  return {
    hasRecurringItems: scheduledSanitizedActions.length > 0,
    isLoadingScheduledActions: isLoading,
    navigateToRecurring({ displayedIn }: { displayedIn: string }) {
      trackingPlan.recurringBuyOpened({ displayedIn });
      navigation.navigate('Trade', { tradeType: 'buy', preselectRecurringOrderInterval: 'week' });
    },
  };
}
