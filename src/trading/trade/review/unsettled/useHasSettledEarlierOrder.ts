import { useEffect, useEffectEvent, useState } from 'react';
import { toCallbackParam, useRootNavigation } from '../../../../base/navigation';
import { findUnsettledOrder } from './unsettledOrders';

/**
 * Before a new order, the customer hears how the last one ended: it may be the same one. Whoever
 * doesn't wait for that leaves the screen, and so does whoever hears that it went through.
 */
export function useHasSettledEarlierOrder(onMoved?: () => void): boolean {
  const navigation = useRootNavigation();
  const [kind, setKind] = useState(findUnsettledOrder);

  const goOn = useEffectEvent((hasMoved: boolean) => {
    if (hasMoved) onMoved?.();
    const open = findUnsettledOrder();
    if (open !== kind && !hasMoved) setKind(open);
    else if (navigation.isFocused()) navigation.goBack();
  });
  useEffect(() => {
    if (kind)
      navigation.navigate('UnsettledOrderSheet', {
        kind,
        onClosed: toCallbackParam((hasMoved: boolean) => goOn(hasMoved)),
      });
  }, [kind, navigation]);
  return kind === undefined;
}
