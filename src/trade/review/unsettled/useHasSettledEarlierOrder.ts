import { useEffect, useState } from 'react';
import { useRootNavigation } from '../../../navigation';
import { findUnsettledOrder } from './unsettledOrders';

/**
 * Before a new order, the customer hears how the last one ended: it may be the same one. Whoever
 * doesn't wait for that leaves the screen.
 */
export function useHasSettledEarlierOrder(): boolean {
  const navigation = useRootNavigation();
  const [kind, setKind] = useState(findUnsettledOrder);

  useEffect(() => {
    if (!kind) return;
    function onClosed() {
      const open = findUnsettledOrder();
      if (open !== kind) setKind(open);
      else if (navigation.isFocused()) navigation.goBack();
    }
    navigation.navigate('UnsettledOrderSheet', { kind, onClosed });
  }, [kind, navigation]);
  return kind === undefined;
}
