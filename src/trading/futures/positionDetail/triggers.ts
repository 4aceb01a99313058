/** An order that waits for the mark price to rise above a price, or to fall below it. */
interface Trigger {
  triggerSide: 'above' | 'below';
  stopPrice: number;
}

interface PricedPosition {
  /** "buy" gains when the price rises, "sell" when it falls. */
  type: 'buy' | 'sell';
  markPrice: number;
  entryPrice: number;
}

/** The distances are fractions of the mark price; a stop-loss on the losing side has a negative one. */
export function getTriggerDetails<T extends Trigger>(
  { type, markPrice, entryPrice }: PricedPosition,
  triggers: readonly T[],
) {
  const isLong = type === 'buy';
  const onSide = (side: Trigger['triggerSide']) =>
    triggers.find(({ triggerSide }) => triggerSide === side);
  const distanceTo = (trigger: T | undefined) => {
    if (!trigger?.stopPrice) return 0;
    const rise = trigger.stopPrice - markPrice;
    return (isLong ? rise : -rise) / markPrice;
  };
  const takeProfitTrigger = onSide(isLong ? 'above' : 'below');
  const stopLossTrigger = onSide(isLong ? 'below' : 'above');
  return {
    takeProfitTrigger,
    stopLossTrigger,
    takeProfitDeltaPercentage: distanceTo(takeProfitTrigger),
    stopLossDeltaPercentage: distanceTo(stopLossTrigger),
    currentPriceDeltaPercentage: (markPrice - entryPrice) / markPrice,
  };
}
