import { useEffect, useState } from 'react';
import { toCallbackParam, useRootNavigation } from '../../../base/navigation';
import { unsettledDexOrder } from './unsettledDexOrder';

/**
 * Before a new order, the customer hears how the last one ended: it may be the same one. Whoever
 * doesn't wait for that leaves the screen.
 */
export function useHasSettledEarlierDexOrder(): boolean {
  const navigation = useRootNavigation();
  const [isClear, setIsClear] = useState(() => unsettledDexOrder.get() === null);
  useEffect(() => {
    if (isClear) return;
    navigation.navigate('UnsettledDexOrderSheet', {
      onClosed: toCallbackParam(() => {
        if (unsettledDexOrder.get() === null) setIsClear(true);
        else if (navigation.isFocused()) navigation.goBack();
      }),
    });
  }, [isClear, navigation]);
  return isClear;
}
