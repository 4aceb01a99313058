import { useEffect, useState } from 'react';
import { useRootNavigation } from '../../../navigation';
import { findUnsettledOrder } from './unsettledOrders';

/** Before a new order, the customer hears how the last one ended: it may be the same one. */
export function useHasSettledEarlierOrder(): boolean {
  const navigation = useRootNavigation();
  const [kind, setKind] = useState(findUnsettledOrder);

  useEffect(() => {
    if (kind)
      navigation.navigate('UnsettledOrderSheet', { kind, onClosed: () => setKind(undefined) });
  }, [kind, navigation]);
  return kind === undefined;
}
