import { useFuturesInstrument } from '../../../markets/futures';
import { useOpenOrder } from '../positionDetail/useOpenOrder';
import type { PriceTarget } from './targets';

/** To the order that gains if the price gets there. Nothing where there is no such contract. */
export function useOpenPrediction(asset: string) {
  const openOrder = useOpenOrder(useFuturesInstrument(asset));
  return (
    openOrder &&
    (({ direction, target }: PriceTarget) =>
      openOrder({ side: direction === 'up' ? 'buy' : 'sell', target }))
  );
}
