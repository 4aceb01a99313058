/*
 * Draws the rows that sum up a futures order before it is placed: what is paid, what conversion
 * takes, the position or payout, and the fee. The margin comes in as a string, and while it is
 * empty the rows that depend on it show as loading. The rows read leverage, instrument and payment
 * method from the order form themselves, so they need that form's state around them. The payment
 * method has a row of its own, which the summary doesn't include.
 */
import { type Flow, useTap } from '@frontend/app-core';
import type { PtlQuote } from '@frontend/cts-core';
import { Badge, Layout, Text, TextTooltip } from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter } from '@frontend/formatting-core';
import { useRootNavigation } from '../../../base/navigation';
import { FUTURES_PAYMENT_CURRENCY } from '../../../markets/futures';
import { TradeAssetIcon } from '../../../markets/markets';
import { FormattedAssetDuo } from '../../trade';

import { useGetFuturesFeeEstimate } from '../fees/useFuturesFee';
import { flowType$, futuresSelectedPaymentMethod$ } from '../orders/futuresOrders';
import { useActiveInstrument, usePartialOrderForm } from '../orders/payment/orderForm';
import { INSTANT_PAY_ICONS } from '../orders/paymentMethods/FuturesPaymentMethodItem';
import { useTranslation } from '../orders/texts';
import { usePredictionPayout } from '../orders/usePredictionPayout';
import { calculateSize } from './calculateSize';
import { Row } from './Row';

interface OfMargin {
  /** The margin in dollars; empty while it isn't known. */
  quoteAmount: string;
}

interface OfQuote {
  /** What turns the payment into dollars, where it is paid in something else. */
  quote$: Flow<PtlQuote | null>;
}

function AmountRow({ quote$, quoteAmount }: OfQuote & OfMargin) {
  const { t } = useTranslation();
  const quote = useTap(quote$);
  // With a quote, this is what leaves the customer's holding, in its own asset; without one, the
  // margin itself is what is paid.
  const paid = quote?.spend ?? { asset: FUTURES_PAYMENT_CURRENCY, amount: quoteAmount };
  return (
    <Row
      label={t('FUTURES.REVIEW.AMOUNT')}
      loading={quoteAmount === ''}
      value={<FormattedAssetDuo amount={paid.amount} asset={paid.asset} type="label2" />}
    />
  );
}

/** What the payment costs before it is a margin, and what is left of it. */
function ConversionRows({ quote$, quoteAmount }: OfQuote & OfMargin) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const quote = useTap(quote$);
  // A hook can't wait for the check below, so the payment currency stands in while there is no
  // quote or no fee.
  const formatFee = useAssetFormatter(quote?.fee?.asset ?? FUTURES_PAYMENT_CURRENCY, {
    decimals: 'asset',
  });
  const formatUsd = useAssetFormatter(FUTURES_PAYMENT_CURRENCY);
  // Decides only how the fee is named: CARD_FEE for an instant method, CONVERSION_FEE for the
  // others. Both keys have to exist in the texts, as the name is put together at run time.
  const isWallet = usePartialOrderForm().paymentMethod?.instant === true;
  // No quote means no conversion to explain, and the amount row already shows the margin.
  if (!quote) return null;
  const loading = quoteAmount === '';
  return (
    <>
      {quote.fee && Number(quote.fee.amount) > 0 && (
        <Row
          label={t(`FUTURES.REVIEW.${isWallet ? 'CARD' : 'CONVERSION'}_FEE`)}
          loading={loading}
          value={formatFee(quote.fee.amount)}
        />
      )}
      <Row
        label={
          <TextTooltip
            onPress={() => navigation.navigate('FuturesConvertBottomSheet')}
            tone="neutral"
            type="body2"
          >
            {t('FUTURES.REVIEW.STAKE')}
          </TextTooltip>
        }
        loading={loading}
        value={formatUsd(quoteAmount || 0)}
      />
    </>
  );
}

/**
 * The size is margin times leverage: 100 at 10× gives 1000. An empty margin counts as 0 in the
 * sum, but the row is loading then and doesn't show it.
 */
export function PositionSizeRow({ quoteAmount }: OfMargin) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { leverage } = usePartialOrderForm();
  const format = useAssetFormatter(FUTURES_PAYMENT_CURRENCY);
  return (
    <Row
      label={
        <Layout align="center" gap={2} horizontal>
          <TextTooltip
            onPress={() => navigation.navigate('PositionSizeExplanationSheet', { leverage })}
            tone="neutral"
            type="body2"
          >
            {t('FUTURES.AMOUNT_INPUT.POSITION_SIZE')}
          </TextTooltip>
          <Badge emphasis="low" size="sm" text={`${leverage}×`} tone="neutral" />
        </Layout>
      }
      loading={quoteAmount === ''}
      value={`≈${format(calculateSize(Number(quoteAmount), leverage))}`}
    />
  );
}

/**
 * Stands in for the position size when the order is a prediction. It waits for the margin as well
 * as for the payout hook, and marks the figure as approximate.
 */
export function PredictionPayoutRow({ quoteAmount }: OfMargin) {
  const { t } = useTranslation();
  const { payout, isLoading } = usePredictionPayout(quoteAmount);
  const format = useAssetFormatter(FUTURES_PAYMENT_CURRENCY, { sign: 'never' });
  return (
    <Row
      label={t('FUTURES.REVIEW.PREDICTION_PAYOUT')}
      loading={quoteAmount === '' || isLoading}
      value={`~${format(payout)}`}
      valueTone="positive"
    />
  );
}

function FeeRow({ quoteAmount }: OfMargin) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { leverage } = usePartialOrderForm();
  const instrument = useActiveInstrument() ?? undefined;
  // The fee is asked for the whole position, not for the margin: 100 at 10× is estimated on 1000.
  // The sum has to match the one in the position size row, hence the shared function.
  const { feeEstimate, isUnknown, loading } = useGetFuturesFeeEstimate({
    amount: calculateSize(Number(quoteAmount), leverage),
    instrument,
  });
  // Rounded up, so that the fee shown isn't lower than the estimate. This makes a tiny surplus in
  // the size count: it could push the fee to the next cent, which is why the size is worked out in
  // decimals.
  const format = useAssetFormatter(FUTURES_PAYMENT_CURRENCY, { rounding: 'up' });
  return (
    <Row
      label={
        <TextTooltip
          onPress={() => navigation.navigate('FeeExplanationSheet', { variant: 'open' })}
          tone="neutral"
          type="body2"
        >
          {t('FUTURES.AMOUNT_INPUT.FEE')}
        </TextTooltip>
      }
      loading={quoteAmount === '' || loading}
      value={format(isUnknown ? undefined : feeEstimate)}
    />
  );
}

/**
 * Draws on two sources: the selected method tells whether it is instant and what is available, the
 * form tells the asset. Without a method in the form, the payment currency is shown.
 */
export function PaymentRow() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const method = useTap(futuresSelectedPaymentMethod$);
  const { asset, asset_class: assetClass } = usePartialOrderForm().paymentMethod?.asset ?? {
    asset: FUTURES_PAYMENT_CURRENCY,
    asset_class: 'currency',
  };
  const isWallet = method?.instant === true;
  // A wallet's mark needs a name beside it, because no text is shown and the name becomes the
  // accessibility label. Without a name, or without an icon for the type, the asset's icon is
  // drawn instead.
  const Mark = isWallet && method.data?.name ? INSTANT_PAY_ICONS[method.type ?? ''] : undefined;
  const label = t('FUTURES.REVIEW.PAYMENT_METHOD');
  // Of a holding that is typed in dollars, what is available is in dollars too.
  const available = isWallet ? undefined : (method?.assetBalance ?? method?.available);
  // Only a known balance makes the label a link to the collateral sheet, which gets that balance
  // as a parameter. The test is for undefined, so a balance of 0 still opens it.
  return (
    <Row
      label={
        available === undefined ? (
          label
        ) : (
          <TextTooltip
            onPress={() =>
              navigation.navigate('FuturesCollateralInfoSheet', {
                paymentMethod: { asset, available },
              })
            }
            tone="neutral"
            type="body2"
          >
            {label}
          </TextTooltip>
        )
      }
      value={
        <Layout
          accessibilityLabel={isWallet ? method.data?.name : undefined}
          align="center"
          gap={2}
          horizontal
        >
          {Mark ? <Mark /> : <TradeAssetIcon asset={asset} assetClass={assetClass} size="md" />}
          {!isWallet && (
            <Text type="label2">{t('FUTURES.REVIEW.PAYMENT_METHOD_BALANCE', { asset })}</Text>
          )}
        </Layout>
      }
    />
  );
}

/** What the order costs, and what it makes. */
export function OrderDetails({ quote$, quoteAmount }: OfQuote & OfMargin) {
  // Any flow other than a trade is shown as a prediction, with a payout in place of a size.
  const isTrade = useTap(flowType$) === 'trade';
  return (
    <Layout>
      <AmountRow quote$={quote$} quoteAmount={quoteAmount} />
      <ConversionRows quote$={quote$} quoteAmount={quoteAmount} />
      {isTrade ? (
        <PositionSizeRow quoteAmount={quoteAmount} />
      ) : (
        <PredictionPayoutRow quoteAmount={quoteAmount} />
      )}
      <FeeRow quoteAmount={quoteAmount} />
    </Layout>
  );
}
