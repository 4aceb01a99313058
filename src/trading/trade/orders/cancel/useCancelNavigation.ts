import { StackActions } from '@react-navigation/native';
import { navigationRef, useRootNavigation } from '../../../../base/navigation';

const PANEL_LEAVING_MS = 400;

/** Where the customer goes from a cancel panel once the order is gone. */
export function useCancelNavigation() {
  const navigation = useRootNavigation();
  const backToList = () =>
    navigation.popTo('ScheduledOrders', { orderType: 'price_and_market' }, { merge: true });

  return {
    close: () => navigation.goBack(),
    /** Closes the panel, and with it the order's details. */
    leaveOrder(fromSwipe: boolean) {
      if (navigation.canGoBack()) navigation.pop(fromSwipe ? 1 : 2);
      else backToList();
    },
    leavePriceOrder(remaining: number) {
      if (remaining > 1) return backToList();
      if (remaining === 1) {
        const toMore = StackActions.popTo('HomeTabs', { screen: 'More' }, { merge: true });
        return navigation.dispatch(toMore);
      }
      navigation.goBack();
      setTimeout(() => {
        if (navigationRef.current?.canGoBack()) navigationRef.current.goBack();
      }, PANEL_LEAVING_MS);
    },
  };
}
