import { StackActions } from '@react-navigation/native';
import { navigationRef } from '../../../base/navigation';

/** Leaves the trade for the token's page, where its orders are. */
export function openDexOrders(tokenId: string): void {
  const root = navigationRef.current;
  root?.dispatch(StackActions.popTo('HomeTabs'));
  root?.dispatch(StackActions.push('DexAsset', { tokenId, tab: 'orders' }));
}
