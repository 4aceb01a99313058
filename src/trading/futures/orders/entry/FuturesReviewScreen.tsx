/*
 * Prices the drafted order, shows what it would lead to and sends it at one press.
 * useInstantOrderExecution carries the payment and the order; its quoteAmount and the market price
 * go through usePositionForecast into the limits, the liquidation price and the warnings. The
 * draft, the limits and the last error live in the futuresOrders store, which other screens of the
 * flow share. Review is mounted only when no earlier order stands in the way, and success replaces
 * the whole flow and resets the draft.
 */
import { useTap } from '@frontend/app-core';
import { useIsDense } from '@frontend/design-system-core';
import {
  Actions,
  Container,
  ErrorNotice,
  FailureMessage,
  KeyboardAwareScreen,
  Layout,
  ListItem,
  Notification,
  Screen,
  Text,
  ToastService,
  UnknownOutcome,
} from '@frontend/design-system-ui-kit-mobile';
import {
  useAssetFormatter,
  usePercentFormatter,
  usePriceFormatter,
} from '@frontend/formatting-core';
import { useLeaveGuard } from '@frontend/hooks';
import { useHoldMoneyMoving } from '@frontend/money-action';
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import {
  openOrderHistory,
  replaceFlow,
  useRootNavigation,
  useStackNavigation,
} from '../../../../base/navigation';
import {
  FUTURES_PAYMENT_CURRENCY,
  futuresStore$,
  MINIMUM_ORDER_AMOUNT,
} from '../../../../markets/futures';
import { isEEAUserSelector } from '../../../../markets/markets';
import {
  CardCheck,
  ExpiredQuoteButton,
  TradeCodeField,
  useHasSettledEarlierOrder,
} from '../../../trade';

import { useFuturesFtue } from '../../ftue/useFuturesFtue';
import { EEADisclaimer } from '../../infoSheets/EEADisclaimer';
import { calculateSize } from '../../review/calculateSize';
import { OrderDetails, PaymentRow } from '../../review/OrderDetails';
import { Row } from '../../review/Row';
import { StatusNotice } from '../../status/StatusNotice';
import { isTradingDisabled$ } from '../../status/statusStore';
import { SUBMIT_BUTTON_TEST_ID, SubmitButton } from '../amount/NumberInputLayout';
import { isReached } from '../forecast';
import { futuresOrders } from '../futuresOrders';
import { toOrderErrorMessage, toReasonKey } from '../payment/orderErrors';
import { useActiveInstrument, usePartialOrderForm } from '../payment/orderForm';
import { useCtsSegmentation } from '../payment/useCtsSegmentation';
import { DOLLARS, useInstantOrderExecution } from '../payment/useInstantOrderExecution';
import { hasNoOpenOrder } from '../placement';
import { t, useTranslation } from '../texts';
import { usePositionForecast } from '../usePositionForecast';
import { EarlierOrder } from './EarlierOrder';
import { useHeldPosition } from './heldPosition';
import { usePriceFollowing } from './usePriceFollowing';

const { store, actions } = futuresOrders;

/**
 * May be undefined. Dangers therefore demands one that is there, while LimitRows does without it
 * and shows the bare percentages.
 */
type Forecast = ReturnType<typeof usePositionForecast>;

/** What costs the stake sooner than the customer would think. */
function Dangers({ forecast }: { forecast: NonNullable<Forecast> }) {
  const { t } = useTranslation();
  const { side } = usePartialOrderForm();
  const stopLossPrice = useTap(store.limits.stopLossPrice);
  const formatUsd = useAssetFormatter(FUTURES_PAYMENT_CURRENCY);
  const formatPrice = usePriceFormatter(FUTURES_PAYMENT_CURRENCY);
  const { slippage, liquidationPrice } = forecast;
  // A long that is liquidated at 60,000 never gets to a stop at 58,000, since the falling price
  // meets the liquidation first; for a short it is the other way round, hence the side. Without a
  // stop or a liquidation price there is nothing to compare and no warning.
  const isStopTooFar =
    liquidationPrice !== undefined &&
    stopLossPrice !== null &&
    isReached(liquidationPrice, stopLossPrice, side);
  return (
    <>
      {slippage > 0 && (
        <Notification
          size="sm"
          text={t('FUTURES.REVIEW.FEW_OFFERS', { amount: formatUsd(slippage) })}
          tone="warning"
        />
      )}
      {isStopTooFar && (
        <Notification
          size="sm"
          text={t('FUTURES.REVIEW.STOP_TOO_FAR', { price: formatPrice(liquidationPrice) })}
          tone="warning"
        />
      )}
    </>
  );
}

/** Where the position closes by itself. A press edits both limits. */
function LimitRows({ forecast, isFixed }: { forecast: Forecast; isFixed: boolean }) {
  const { t } = useTranslation();
  const limits = useTap(store.limits);
  const isDense = useIsDense();
  const navigation = useRootNavigation();
  const formatPrice = usePriceFormatter(FUTURES_PAYMENT_CURRENCY);
  const formatResult = useAssetFormatter(FUTURES_PAYMENT_CURRENCY, { sign: 'always' });
  const formatMove = usePercentFormatter({ sign: 'exceptZero' });
  // The move is a percentage of the price. The formatter wants a fraction, so −5 goes in as −0.05,
  // while resultAt takes the −5 as it is.
  const row = (name: 'STOP_LOSS' | 'TAKE_PROFIT', move: number | null) => {
    // A limit that is null, NaN or infinite is shown as no limit, and its result is left out, so
    // the forecast isn't asked about a move that can't be reckoned with.
    const isSet = move !== null && Number.isFinite(move);
    return (
      <ListItem
        accessibilityHint={t('FUTURES.REVIEW.EDIT_LIMITS')}
        onPress={isFixed ? undefined : () => navigation.navigate('FuturesLimitsEditSheet')}
        showNavigationHint={!isFixed}
        testID={`FuturesLimit-${name}`}
        verticalPaddingSize={isDense ? 'sm' : 'md'}
      >
        <ListItem.Left>
          <Text tone="neutral" type="body2">
            {t(`FUTURES.REVIEW.${name}`)}
          </Text>
        </ListItem.Left>
        <ListItem.Right>
          <Text type="label2">{isSet ? formatMove(move / 100) : t('FUTURES.REVIEW.NO_LIMIT')}</Text>
          {isSet && forecast && (
            <Text tone="neutral" type="body3">{`≈${formatResult(forecast.resultAt(move))}`}</Text>
          )}
        </ListItem.Right>
      </ListItem>
    );
  };
  return (
    <Layout>
      {row('STOP_LOSS', limits.stopLoss)}
      {row('TAKE_PROFIT', limits.takeProfit)}
      {forecast?.liquidationPrice !== undefined && (
        <Row
          label={t('FUTURES.REVIEW.LIQUIDATION')}
          value={`≈${formatPrice(forecast.liquidationPrice)}`}
        />
      )}
    </Layout>
  );
}

/** A trade that went through unseen may have turned the payment into dollars. */
function chooseAnew() {
  // Both the payment and the amount are set anew: the old pair described money that may already be
  // spent, and sending it again would trade a second time. With '0' the customer has to enter an
  // amount before there is an order again.
  actions.selectPaymentMethod(DOLLARS);
  actions.enterAmount('0');
  // "Your last order went through" may sound as if there were a position.
  ToastService.show({ text: t('FUTURES.REVIEW.ONLY_TRADED') });
}

/** All that is about to happen, and the one button that makes it happen. */
function Review() {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'FuturesOrderEntry'>();
  const instrument = useActiveInstrument();
  const { side, leverage } = usePartialOrderForm();
  const asset = instrument?.base ?? '';
  const formatUsd = useAssetFormatter(FUTURES_PAYMENT_CURRENCY);
  const isTradingDisabled = useTap(isTradingDisabled$);
  const reason = useTap(store.errors.orderSubmission);
  const isEEA = useSelector(isEEAUserSelector);
  // While the order is being submitted useHeldPosition goes on returning the position as it was
  // before. Otherwise the position that this order opens would make the order look like an
  // addition to itself.
  const isAddition = useHeldPosition(instrument?.symbol ?? '', side) !== undefined;
  // Until this is true the confirm button stays disabled, so no new trade starts while the fate of
  // the earlier one is open.
  const isClear = useHasSettledEarlierOrder(chooseAnew);
  const marketPrice = usePriceFollowing();
  useCtsSegmentation();
  // What went wrong here says nothing of the next review.
  useEffect(() => () => store.errors.orderSubmission.set(null), []);
  const isConnected = useTap(futuresStore$.isSignedIn);
  // Runs when the sign-in state changes and on mount, but clears only when signed in. Losing the
  // session leaves the reason on the screen.
  useEffect(() => {
    // A lost session may have been what stood in the way.
    if (isConnected) store.errors.orderSubmission.set(null);
  }, [isConnected]);
  const { markFtueAsSeen } = useFuturesFtue();
  const order = useInstantOrderExecution({
    onOpened(payer) {
      // The position's page may not know of it yet, and would begin with the introduction.
      markFtueAsSeen();
      // Taken from the store at the moment of success, without subscribing to it, and before the
      // reset below. A stake of 100 at 10× is told as a position of $1,000.00.
      const { initialMargin } = store.activeForm.peek();
      const usdAmount = formatUsd(calculateSize(Number(initialMargin), leverage));
      const ticker = instrument?.symbol ?? '';
      replaceFlow('FuturesOrderEntry', 'SuccessSheet', {
        flow: 'Futures',
        usdAmount,
        asset,
        paymentAsset: payer,
        side,
        ticker,
      });
      // Comes last: the values for the success sheet are read from the draft, and
      // FuturesOrderEntry shows its stack only as long as the drafted contract is the one of its
      // route.
      actions.reset();
    },
  });
  const { price, quoteAmount, isRunning, moved, secondFactor } = order;
  const { challenge, endChallenge } = order.purchase.execute;
  const forecast = usePositionForecast(quoteAmount, marketPrice);
  // While moved is set, the money has already changed into another asset although no position is
  // open yet, so the hold lasts beyond the run itself.
  useHoldMoneyMoving(moved !== undefined);
  // During a card check, going back ends the check; without one there is no such handler, and
  // onBack is undefined.
  useLeaveGuard({ isBusy: isRunning, onBack: challenge && endChallenge });

  // The hooks all stand above this line, because React needs them in the same order at each render
  // and the returns from here on are conditional. The card check goes before everything else, as
  // the order waits for its end.
  if (challenge) return <CardCheck html={challenge.html} onEnd={endChallenge} />;
  // An unknown outcome takes the place of the review and its confirm button. Checking again calls
  // submit too, and since that sets isRunning, the review with its progress line is back for as
  // long as the check takes.
  if (order.unknown && !isRunning) {
    return (
      <Screen header={<Screen.NavBar onBack={navigation.goBack} />} testID="FuturesReview">
        <UnknownOutcome
          onCheckAgain={() => void order.submit()}
          onOpenHistory={() => openOrderHistory({ isScheduled: false })}
          wasAccepted={order.unknown.wasAccepted}
        />
      </Screen>
    );
  }

  const way = side === 'buy' ? 'LONG' : 'SHORT';
  // The firm price may bring less than the amount that was typed.
  const isTooSmall = quoteAmount !== '' && Number(quoteAmount) < MINIMUM_ORDER_AMOUNT;
  // So few offers that it would be liquidated as soon as it is open.
  const isTooThin =
    forecast?.liquidationPrice !== undefined &&
    forecast.slippage > 0 &&
    isReached(forecast.liquidationPrice, marketPrice ?? 0, side);
  // The first that applies is told. What the present price rules out goes before the stored error,
  // which belongs to an earlier attempt. An empty quoteAmount isn't too small, though Number('')
  // is 0: it means that there is no price yet, and the button is disabled for that by itself.
  const problem =
    (isTooSmall && 'Order:Below minimum') ||
    (isTooThin && 'Order:Insufficient liquidity') ||
    reason;
  // While the order runs, an expired price doesn't swap the button for a refresh, the limits can't
  // be edited and the bar has no way back, so the terms stay as they were sent. A price that fails
  // to load takes the place of the details only if there is no earlier quoteAmount to show.
  return (
    <KeyboardAwareScreen
      footer={
        <Actions>
          <ErrorNotice text={problem && !isRunning ? t(toReasonKey(problem)) : undefined} />
          {isRunning && (
            <Text accessibilityRole="alert" textAlign="center" tone="neutral" type="body3">
              {t(`FUTURES.REVIEW.STEP.${order.step}`)}
            </Text>
          )}
          <TradeCodeField factor={secondFactor} isBusy={isRunning} />
          {price.isExpired && !isRunning ? (
            <ExpiredQuoteButton isLoading={price.isLoading} onRefresh={price.refresh} />
          ) : (
            <SubmitButton
              disabled={
                quoteAmount === '' ||
                isTooSmall ||
                isTooThin ||
                secondFactor.isMissing ||
                price.isLoading ||
                isTradingDisabled ||
                !isClear ||
                order.isSubmissionBlockedAfterError
              }
              loading={isRunning}
              onPress={() => void order.submit()}
              size="xxl"
              testID={SUBMIT_BUTTON_TEST_ID}
              text={t(`FUTURES.REVIEW.CONFIRM.${way}`)}
              tone="brand"
            />
          )}
        </Actions>
      }
      header={<Screen.NavBar onBack={isRunning ? undefined : navigation.goBack} />}
      scrollable
      spacingHorizontal={5}
      testID="FuturesReview"
    >
      <Screen.ScrollView keyboardShouldPersistTaps="handled">
        <Layout gap={5} spacingBottom={5} spacingTop={3}>
          <Text accessibilityRole="header" type="editorial4">
            {t(`FUTURES.REVIEW.TITLE.${way}`, { asset, leverage })}
          </Text>
          <StatusNotice isInset ticker={instrument?.symbol} />
          {isAddition && (
            <Notification size="sm" text={t('FUTURES.REVIEW.ADDITION', { asset })} tone="neutral" />
          )}
          {moved && !isRunning && (
            <Notification
              size="sm"
              text={t('FUTURES.REVIEW.MOVED.BODY', { asset: moved.asset })}
              title={t('FUTURES.REVIEW.MOVED.TITLE')}
              tone="warning"
            />
          )}
          {forecast && !isRunning && <Dangers forecast={forecast} />}
          {price.error && quoteAmount === '' ? (
            <FailureMessage
              body={t(toReasonKey(toOrderErrorMessage(price.error)))}
              isRetrying={price.isLoading}
              onRetry={() => void price.refresh().catch(() => undefined)}
              title={t('FUTURES.REVIEW.NO_PRICE')}
            />
          ) : (
            <Container horizontalPaddingSize="md" verticalPaddingSize="sm">
              <OrderDetails quote$={order.quote$} quoteAmount={quoteAmount} />
              <PaymentRow />
              <LimitRows forecast={forecast} isFixed={isRunning} />
            </Container>
          )}
          <Text tone="neutral" type="body3">
            {t('FUTURES.REVIEW.RISK')}
          </Text>
          {isEEA && <EEADisclaimer />}
        </Layout>
      </Screen.ScrollView>
    </KeyboardAwareScreen>
  );
}

/** Whoever went back from an order that is still open must not send a second one unawares. */
export function FuturesReviewScreen() {
  const navigation = useStackNavigation<'FuturesOrderEntry'>();
  // React calls hasNoOpenOrder once, for the first render. An order that this very review sends
  // therefore doesn't bring up EarlierOrder in its place.
  const [isClear, setIsClear] = useState(hasNoOpenOrder);
  // If the earlier order came to nothing, the draft is still wanted and the review opens with it.
  // If it succeeded, the amount goes to '0' and the customer lands on the screen before.
  function goOn(hasSucceeded: boolean) {
    if (!hasSucceeded) return setIsClear(true);
    // The draft is the order that went through: one more tap would double the position.
    actions.enterAmount('0');
    navigation.goBack();
  }
  // Review isn't mounted before it is clear, so its hooks ask for no price and start no trade
  // behind EarlierOrder.
  return isClear ? <Review /> : <EarlierOrder onContinue={goOn} />;
}
