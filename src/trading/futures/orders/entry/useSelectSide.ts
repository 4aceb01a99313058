import { useGetMaxLeverage } from '../../useGetMaxLeverage';
import { futuresOrders } from '../futuresOrders';
import { useActiveInstrument } from '../payment/orderForm';
import type { FuturesSide } from '../types';
import { findHeldPosition, keepLimits } from './heldPosition';
import { listLeverages, toOfferedLeverage } from './leverages';

const { actions } = futuresOrders;

/** On one of the sides, the order may add to a position. */
export function useSelectSide() {
  const instrument = useActiveInstrument();
  const highest = useGetMaxLeverage({ instrument: instrument ?? undefined });
  return (side: FuturesSide) => {
    actions.selectSide(side);
    const held = findHeldPosition(instrument?.symbol ?? '', side);
    if (!held) return;
    const offered = listLeverages(instrument, highest);
    if (held.leverage) actions.selectLeverage(toOfferedLeverage(held.leverage, offered));
    keepLimits(held);
  };
}
