import { useTap } from '@frontend/app-core';
import { useFuturesPriceInfo } from '@frontend/monorepo-websocket-legacy';
import { useEffect } from 'react';
import { futuresOrders } from '../futuresOrders';
import { useActiveInstrument, usePartialOrderForm } from '../payment/orderForm';

const { store, actions } = futuresOrders;

/** Keeps the prices of the limits with the market, for as long as an order can change. */
export function usePriceFollowing(): number | undefined {
  const price = useFuturesPriceInfo(useActiveInstrument()?.symbol ?? '')?.price;
  // Choosing a contract, be it the same again, begins the form anew and clears the prices.
  const form = usePartialOrderForm();
  const stopLoss = useTap(store.limits.stopLoss);
  const takeProfit = useTap(store.limits.takeProfit);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the prices depend on each of them
  useEffect(() => {
    if (price) actions.followPrice(price);
  }, [price, form, stopLoss, takeProfit]);
  return price;
}
