/*
 * Opens the details of an order just placed as soon as it appears in the list, if the route asked
 * for that. The effect runs again with each new list, and removing openNewestAction from the
 * params ends the wish once an order has been opened.
 */
import type { QueuedEquityOrder } from '@frontend/cts-core';
import { backendNow } from '@frontend/zweb-request';
import { useEffect } from 'react';
import { useRootNavigation } from '../../../../base/navigation';
import { parseSymbol } from '../../../../markets/markets';

import { isScheduledActionItem, type OrderItem } from '../orderItems';
import { findJustPlaced } from './newestOrder';

/**
 * A pair that can't be parsed is used whole as the asset.
 */
export const assetOfQueuedOrder = ({ details }: QueuedEquityOrder) => ({
  asset: parseSymbol(details.pair)?.base ?? details.pair,
  asset_class: 'equity',
});

/** The wish stands until the new order is in the list, which may take another reading. */
export function useOpenNewestOrder(orders: readonly OrderItem[] | undefined, isWanted: boolean) {
  const navigation = useRootNavigation();
  useEffect(() => {
    const order = isWanted && orders && findJustPlaced(orders, backendNow());
    if (!order) return;
    // Navigation waits for the next turn of the event loop, and the cleanup cancels it if the list
    // changes or the screen goes first, so an outdated order isn't opened.
    const timer = setTimeout(() => {
      // Cleared before leaving, since another reading within the same minute would open the order
      // a second time.
      navigation.setParams({ openNewestAction: undefined });
      if (isScheduledActionItem(order)) navigation.navigate('ActionDetails', { action: order });
      else {
        navigation.navigate('QueuedEquityOrderDetails', {
          order,
          asset: assetOfQueuedOrder(order),
        });
      }
    }, 0);
    return () => clearTimeout(timer);
  }, [orders, isWanted, navigation]);
}
