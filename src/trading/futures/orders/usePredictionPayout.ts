import { useTap } from '@frontend/app-core';
import { useGetFuturesFeePercent } from '../fees/useFuturesFee';
import { getPredictAmountPayout } from '../predictions/payout';
import { triggers$ } from './futuresOrders';
import { useActiveInstrument, usePartialOrderForm } from './payment/orderForm';

/** What the stake becomes if the price gets to the target, and the profit in it. */
export function usePredictionPayout(quoteAmount: number | string) {
  const { takeProfit } = useTap(triggers$.amounts);
  const { leverage } = usePartialOrderForm();
  const { fee, loading } = useGetFuturesFeePercent({
    instrument: useActiveInstrument() ?? undefined,
  });
  const prediction = { quoteAmount, takeProfitAmount: takeProfit, leverage, fee };
  return { payout: getPredictAmountPayout(prediction), takeProfit, isLoading: loading };
}
