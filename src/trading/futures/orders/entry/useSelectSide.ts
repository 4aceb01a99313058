import { futuresOrders } from '../futuresOrders';
import { useActiveInstrument } from '../payment/orderForm';
import type { FuturesSide } from '../types';
import { findHeldPosition, keepLimits } from './heldPosition';

/** On one of the sides, the order may add to a position. */
export function useSelectSide() {
  const instrument = useActiveInstrument();
  return (side: FuturesSide) => {
    futuresOrders.actions.selectSide(side);
    const held = findHeldPosition(instrument?.symbol ?? '', side);
    if (held) keepLimits(held);
  };
}
