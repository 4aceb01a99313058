/*
 * Shows an approximate payout for the stake in triggers$.quoteAmount, worked out by
 * usePredictionPayout and formatted in the payment currency. A skeleton stands in while either the
 * payout or the conversion quote is loading, since a figure from half of them could be out of
 * date.
 */
import { useTap } from '@frontend/app-core';
import { Text } from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter } from '@frontend/formatting-core';
import { FUTURES_PAYMENT_CURRENCY } from '../../../../markets/futures';
import { isConversionQuoteLoading$, triggers$ } from '../futuresOrders';
import { useTranslation } from '../texts';
import { usePredictionPayout } from '../usePredictionPayout';

/** What the stake becomes if the price gets to the target. */
export function PredictAmountPayout() {
  const { t } = useTranslation();
  const { payout, takeProfit, isLoading } = usePredictionPayout(useTap(triggers$.quoteAmount));
  const isQuoteLoading = useTap(isConversionQuoteLoading$);
  const format = useAssetFormatter(FUTURES_PAYMENT_CURRENCY);
  // Returns only after the hooks have run, as React needs the same hooks on every render. The
  // empty Text takes the place of the line.
  if (takeProfit === 0) return <Text tone="neutral" type="body2" />;
  return (
    <Text skeleton={isQuoteLoading || isLoading} skeletonWidth={200} tone="neutral" type="body2">
      {'~'}
      <Text tone="positive" type="body2">
        {format(payout)}
      </Text>{' '}
      {t('FUTURES.AMOUNT_INPUT.PREDICT.PAYOUT_IF_CORRECT')}
    </Text>
  );
}
