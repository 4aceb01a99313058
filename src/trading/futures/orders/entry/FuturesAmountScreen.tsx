/*
 * Collects the side, the amount and the way to pay for an order, and leads on to its review. The
 * hooks build on each other: the payment method sets the limits, their maximum goes into the
 * amount entry, and the typed amount is held against the minimum to decide whether a failed quote
 * counts. The results are then handed to the places of NumberInputLayout, with the keyboard below
 * it. The price is followed in the header alone, so that ticks don't render the rest.
 */
import { useTap } from '@frontend/app-core';
import { useIsDense } from '@frontend/design-system-core';
import {
  FailureMessage,
  Layout,
  Notification,
  Screen,
  SegmentedControl,
} from '@frontend/design-system-ui-kit-mobile';
import { usePriceFormatter } from '@frontend/formatting-core';
import { useRootNavigation, useStackNavigation } from '../../../../base/navigation';
import { FUTURES_PAYMENT_CURRENCY } from '../../../../markets/futures';
import { useAssetListState } from '../../../../markets/search';

import { StatusNotice } from '../../status/StatusNotice';
import { isTradingDisabled$ } from '../../status/statusStore';
import { FuturesAmountInputFooter, NumberInputLayout } from '../amount';
import { futuresOrders, hasOppositePosition$ } from '../futuresOrders';
import { LeverageAndBalanceSection } from '../hints/LeverageAndBalanceSection';
import { PaymentMethodAndSubmit } from '../hints/PaymentMethodAndSubmit';
import { useAmountEntry } from '../limits/useAmountEntry';
import { useOrderLimits } from '../limits/useOrderLimits';
import { usePaymentMethodSetup } from '../limits/usePaymentMethodSetup';
import { areHoldingsMissing$, reloadHoldings } from '../payment/availablePaymentMethods';
import { useIsInstantPaymentMethodsEnabled } from '../payment/instantPayments';
import { useActiveInstrument, usePartialOrderForm } from '../payment/orderForm';
import { useCtsSegmentation } from '../payment/useCtsSegmentation';
import { useDraftQuote } from '../payment/useDraftQuote';
import { useFuturesHadEligibleFiatOrStableCoinMethods } from '../payment/useFuturesHadEligibleFiatOrStableCoinMethods';
import { useFuturesOrderDraftController } from '../payment/useFuturesOrderDraftController';
import { useIsPayerMarketClosed } from '../paymentMethods/groups';
import { useTranslation } from '../texts';
import { usePriceFollowing } from './usePriceFollowing';
import { useSelectSide } from './useSelectSide';

const { store } = futuresOrders;

/** A tick renders this, and nothing else of the screen. */
function Header({ asset }: { asset: string }) {
  const { t } = useTranslation();
  const root = useRootNavigation();
  const price = usePriceFollowing();
  const format = usePriceFormatter(FUTURES_PAYMENT_CURRENCY, { like: price });
  // Until there is a price, a non-breaking space keeps the subtitle's line from being empty, so
  // the title needn't move when the price comes.
  return (
    <Screen.NavBar
      onClose={root.goBack}
      subtitle={price ? t('FUTURES.AMOUNT_INPUT.PRICE', { asset, price: format(price) }) : '\u00a0'}
      title={t('FUTURES.AMOUNT_INPUT.TITLE', { asset })}
    />
  );
}

/** Long or short, how much, how many times, and paid with what. */
export function FuturesAmountScreen() {
  const { t } = useTranslation();
  const root = useRootNavigation();
  const navigation = useStackNavigation<'FuturesOrderEntry'>();
  const instrument = useActiveInstrument();
  const asset = instrument?.base ?? '';
  // In a flow other than "trade", the switch between long and short is left out, so the side can't
  // be changed there.
  const { side, flowType } = usePartialOrderForm();
  const selectSide = useSelectSide();
  // Handed to the submit part only; an amount can still be typed while trading is disabled.
  const isTradingDisabled = useTap(isTradingDisabled$);
  const hasOppositePosition = useTap(hasOppositePosition$);
  const areHoldingsMissing = useTap(areHoldingsMissing$);
  // Serves as a sign as well as a function: where a retry is offered and no way to pay is there,
  // the failure message shows.
  const { retry: reloadAssets } = useAssetListState();
  // This hook and the three after it are called for what they do while the screen is mounted.
  // Their results are not used, so removing one would raise no type error here.
  useIsInstantPaymentMethodsEnabled();
  useFuturesOrderDraftController();
  useFuturesHadEligibleFiatOrStableCoinMethods();
  useCtsSegmentation();
  // This is the state of the request, with its error and loading flag; the quote itself is read
  // from the store on the next line.
  const price = useDraftQuote();
  const quote = useTap(store.conversionQuote);
  const { paymentMethod, maxDecimals } = usePaymentMethodSetup();
  // The maximum goes to the amount entry, and the error into hasFailed. The remaining limits are
  // spread into the hints, which get hasFailed under the name isPTLError and so treat a closed
  // market or a failed quote in the same way.
  const { maxAmount, isPTLError, ...limits } = useOrderLimits(paymentMethod);
  // Needs the maximum from the limits, so it has to come after them. Its one amount serves the
  // large figure, the hints and the keyboard.
  const entry = useAmountEntry({ paymentMethod, maxDecimals, maxAmount });
  // A closed market counts as a failure at any amount, unlike a failed quote: with a minimum of
  // 10, a quote error is passed over at 5 and counts from 10 on.
  const isMarketClosed = useIsPayerMarketClosed();
  // Too small an amount has no price, and is told by the minimum.
  const hasFailed =
    isPTLError ||
    isMarketClosed ||
    (price.error !== null && Number(entry.amount) >= limits.minOrderSize);

  // The failure message about payment shows only while there is no method to pay with. If both the
  // assets and the holdings are missing, its button reloads the assets, as that retry goes first.
  // useIsDense is called within the markup further down; being a hook, it must stay outside any
  // condition there.
  return (
    <Screen
      bottomPadding={false}
      hasSafeArea
      header={<Header asset={asset} />}
      testID="FuturesAmountScreen"
    >
      <NumberInputLayout
        bannerSlot={
          <Layout gap={3} spacingHorizontal={5} spacingTop={3}>
            {flowType === 'trade' && (
              <SegmentedControl
                accessibilityLabel={t('FUTURES.AMOUNT_INPUT.SIDE')}
                emphasis="high"
                items={[
                  { id: 'buy', label: t('FUTURES.AMOUNT_INPUT.LONG') },
                  { id: 'sell', label: t('FUTURES.AMOUNT_INPUT.SHORT') },
                ]}
                onChange={(next) => selectSide(next === 'sell' ? 'sell' : 'buy')}
                value={side}
              />
            )}
            <StatusNotice isInset ticker={instrument?.symbol} />
            {hasOppositePosition && instrument && (
              <Notification
                buttonPropsList={[
                  {
                    // The closing sheet opens through the root navigation, while the review
                    // belongs to the order entry's own stack. The check for an instrument above
                    // makes sure that there is a ticker to pass.
                    onPress: () =>
                      root.navigate('FuturesClosePositionSheet', { ticker: instrument.symbol }),
                    text: t('FUTURES.CLOSE.CONFIRM'),
                  },
                ]}
                direction="stacked"
                size="sm"
                text={t('FUTURES.REVIEW.REASON.OPPOSITE')}
                tone="warning"
              />
            )}
            {!paymentMethod && (areHoldingsMissing || reloadAssets) && (
              <FailureMessage
                body={t('FUTURES.PAYMENT.NOT_LOADED')}
                onRetry={reloadAssets ?? reloadHoldings}
              />
            )}
          </Layout>
        }
        helperTextSlot={
          <LeverageAndBalanceSection
            {...limits}
            amount={entry.amount}
            asset={asset}
            conversionQuoteToShow={quote?.receive}
            isPTLError={hasFailed}
            isQuoteLoading={price.isLoading}
            onMaxAmountPress={entry.onMaxAmountPress}
            paymentMethod={paymentMethod}
          />
        }
        numberInputSlot={
          <NumberInputLayout.NumberInput
            {...entry.inputProps}
            asset={paymentMethod?.inputAsset ?? FUTURES_PAYMENT_CURRENCY}
          />
        }
        submitButtonSlot={
          <Layout flex spacingBottom={4} spacingHorizontal={5}>
            <PaymentMethodAndSubmit
              isPTLError={hasFailed}
              isQuoteLoading={price.isLoading}
              isTradingDisabled={isTradingDisabled}
              onSubmit={() => navigation.navigate('FuturesReview')}
            />
          </Layout>
        }
      />
      <Layout spacingBottom={useIsDense() ? 3 : 0}>
        <FuturesAmountInputFooter
          keyboardProps={entry.keyboardProps}
          onQuickAmountPress={entry.onQuickAmountPress}
        />
      </Layout>
    </Screen>
  );
}
