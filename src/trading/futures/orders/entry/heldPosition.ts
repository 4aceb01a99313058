import { useTap } from '@frontend/app-core';
import { useState } from 'react';
import { futuresPositions, useContractPosition } from '../../../../markets/futures';
import { openOrdersStore$ } from '../../ledger/openOrders';
import { getTriggerDetails } from '../../positionDetail/triggers';
import { futuresOrders } from '../futuresOrders';
import type { FuturesSide } from '../types';

/** The position to which an order would add, with the prices at which it closes by itself. */
export function findHeldPosition(symbol: string, side: FuturesSide) {
  const position = futuresPositions.positions$.peek()[symbol.toUpperCase()];
  if (position?.type !== side) return undefined;
  const triggers = openOrdersStore$.openTriggers
    .peek()
    .filter((trigger) => trigger.symbol === position.instrument);
  const { stopLossTrigger, takeProfitTrigger } = getTriggerDetails(position, triggers);
  return {
    position,
    leverage: position.maxFixedLeverage,
    stopLossPrice: stopLossTrigger?.stopPrice,
    takeProfitPrice: takeProfitTrigger?.stopPrice,
  };
}

/** The position to which an order would add: as it is, or as it was when the order was sent. */
export function useHeldPosition(symbol: string, side: FuturesSide) {
  const position = useContractPosition(symbol);
  const held = position?.type === side ? position : undefined;
  const isSent = useTap(futuresOrders.store.loading.submittingOrder);
  const [last, setLast] = useState(held);
  if (!isSent && held !== last) setLast(held);
  return isSent ? last : held;
}

type HeldPosition = NonNullable<ReturnType<typeof findHeldPosition>>;

/** An order's limits take the place of those that the whole position has. */
export function keepLimits({ stopLossPrice, takeProfitPrice }: HeldPosition): void {
  if (stopLossPrice) futuresOrders.actions.keepStopLoss(stopLossPrice);
  if (takeProfitPrice) futuresOrders.actions.aimAt(takeProfitPrice);
}
