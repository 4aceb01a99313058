import { StackActions } from '@react-navigation/native';
import { navigationRef } from './navigationRef';
import { openRoute } from './openRoute';

/** Leaves the trade for the list in which an order would stand, or else for the balances. */
export function openOrderHistory({ isScheduled }: { isScheduled: boolean }): void {
  const list = isScheduled ? 'ScheduledOrders' : 'TransactionsHistory';
  const root = navigationRef.current;
  root?.dispatch(StackActions.popTo('HomeTabs'));
  if (root?.getRootState()?.routeNames.includes(list)) root.dispatch(StackActions.push(list));
  else openRoute('Portfolio');
}
