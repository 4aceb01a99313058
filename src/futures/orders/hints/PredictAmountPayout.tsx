/*
 * Tells a predicting customer roughly what they would get back at the target price. It takes the
 * margin in dollars and the take-profit amount from the draft's shared flows, adds the leverage
 * and the contract's fee, and leaves the sum to `getPredictAmountPayout`.
 */
import { useTap } from '@frontend/app-core';
import { Text } from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter } from '@frontend/formatting-core';
import { getPredictAmountPayout } from '../../../explore/predictions/payout';
import { useGetFuturesFeePercent } from '../../fees/useFuturesFee';
import { FUTURES_PAYMENT_CURRENCY } from '../constants';
import { isConversionQuoteLoading$, triggers$ } from '../futuresOrders';
import { useActiveInstrument, usePartialOrderForm } from '../payment/orderForm';
import { useTranslation } from '../texts';

/** What the stake becomes if the price gets to the target. */
export function PredictAmountPayout() {
  const { t } = useTranslation();
  const { takeProfit } = useTap(triggers$.amounts);
  const quoteAmount = useTap(triggers$.quoteAmount);
  const { leverage } = usePartialOrderForm();
  const isQuoteLoading = useTap(isConversionQuoteLoading$);
  const instrument = useActiveInstrument() ?? undefined;
  const { fee, loading } = useGetFuturesFeePercent({ instrument });
  const format = useAssetFormatter(FUTURES_PAYMENT_CURRENCY);
  // An empty text instead of nothing, so that the line stays in the layout. The check comes after
  // all the hooks, which must run in the same order at every render.
  if (takeProfit === 0) return <Text tone="neutral" type="body2" />;
  const payout = getPredictAmountPayout({
    quoteAmount,
    takeProfitAmount: takeProfit,
    leverage,
    fee,
  });
  // A placeholder covers the figure while the conversion quote or the fees are loading, since the
  // payout depends on both.
  return (
    <Text skeleton={isQuoteLoading || loading} skeletonWidth={200} tone="neutral" type="body2">
      {'~'}
      <Text tone="positive" type="body2">
        {format(payout)}
      </Text>{' '}
      {t('FUTURES.AMOUNT_INPUT.PREDICT.PAYOUT_IF_CORRECT')}
    </Text>
  );
}
