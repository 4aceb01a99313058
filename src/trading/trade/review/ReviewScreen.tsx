/*
 * Puts the review of an order together from its hooks: `useReviewedOrder` reads the route's
 * params, `useOrderPlacement` holds the price and the state of the order, and `useConfirmOrder`
 * sends it. That state picks what is shown: the bank's card check, an unknown outcome, or the
 * review with its button. `Details` fills the upper part and falls back to a message when there is
 * no way to pay or no price.
 */
import { parseExecuteQuoteError } from '@frontend/cts-core';
import {
  Button,
  FailureMessage,
  Layout,
  Screen,
  StateMessage,
  UnknownOutcome,
} from '@frontend/design-system-ui-kit-mobile';
import { useLeaveGuard } from '@frontend/hooks';
import { isMoneyActionBusy } from '@frontend/money-action';
import { openOrderHistory, useRouteParams, useStackNavigation } from '../../../base/navigation';

import { useCustomerCheck } from '../router/useCustomerCheck';
import { CardCheck } from './cardCheck/CardCheck';
import { AutoEarnDisclaimers, useIsAutoEarning } from './disclaimers/AutoEarnDisclaimers';
import { useAskForCertification } from './disclaimers/certification';
import { TradeDisclaimers } from './disclaimers/TradeDisclaimers';
import { ExpiredQuoteButton } from './ExpiredQuoteButton';
import { OrderDetails } from './OrderDetails';
import { OrderProgress } from './OrderProgress';
import { tradedAssetOf } from './orderPlan';
import { TradeCodeField } from './SecondFactor';
import { TradeConfirmScreen } from './TradeConfirmScreen';
import { useTranslation } from './texts';
import { useHasSettledEarlierOrder } from './unsettled/useHasSettledEarlierOrder';
import { useConfirmOrder } from './useConfirmOrder';
import { type OrderPlacement, useOrderPlacement } from './useOrderPlacement';
import { type ReviewedOrder, useReviewedOrder } from './useReviewedOrder';

function Details({ order, placement }: { order: ReviewedOrder; placement: OrderPlacement }) {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'Trade'>();
  const { quote, query } = placement;
  const isEstimate = placement.isEstimate || order.isMarketUnavailable;
  // A list of methods that is still loading is not taken for an empty one, so the message doesn't
  // flash up on opening.
  if (order.lacksMethod && !order.areMethodsPending) {
    const { spendAsset, receiveAsset } = order.params;
    // The panel is told what is bought and that just the spent asset is allowed. For ADA bought
    // with USD that is `buying: 'ADA'` and `allowedAssets: ['USD']`.
    const rules = { buying: receiveAsset.asset, allowedAssets: [spendAsset.asset] };
    return (
      <StateMessage
        action={{
          text: t('PTL.CONFIRM.NO_METHOD.BUTTON'),
          onPress: () => navigation.navigate('PaymentMethodPanel', rules),
        }}
        title={t('PTL.CONFIRM.NO_METHOD.TITLE')}
      />
    );
  }
  // A quote that is already there outweighs a failed refetch, so its figures stay on screen. A
  // paused query, as when the device is offline, counts as a failure here because it would
  // otherwise load without end.
  if (!quote && (query.isError || query.isPaused)) {
    const reason = parseExecuteQuoteError(query.error) ?? query.error;
    return (
      <FailureMessage
        body={t('PTL.CONFIRM.NO_QUOTE.BODY', { context: reason?.name })}
        isRetrying={query.isFetching}
        onRetry={() => void query.refetch()}
        title={t('PTL.CONFIRM.NO_QUOTE.TITLE')}
      />
    );
  }
  return (
    <>
      <OrderDetails isEstimate={isEstimate} order={order} parts={placement.parts} quote={quote} />
      <OrderProgress isEstimate={isEstimate} placement={placement} />
    </>
  );
}

/**
 * Picks the ending of the button's text key; the first match wins. An edited order is `edit`
 * whatever its schedule, a weekly order keeps its scheduled type even in a closed market, and a
 * plain buy is `queued` when the market is unavailable and `buy` otherwise.
 */
function submitKindOf({ params, scheduledOrderType, isMarketUnavailable }: ReviewedOrder) {
  if (params.editingScheduledOrderSession) return 'edit';
  return scheduledOrderType ?? (isMarketUnavailable ? 'queued' : params.tradeType);
}

export function ReviewScreen() {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'Trade'>();
  const params = useRouteParams<'Review'>();
  const order = useReviewedOrder(params);
  const hasSettledEarlierOrder = useHasSettledEarlierOrder();
  // No price is asked for until an earlier order has been settled and the state of the market is
  // known.
  const placement = useOrderPlacement(order, {
    enabled: hasSettledEarlierOrder && !order.isMarketPending,
  });
  const { confirm, checkAgain, endCardCheck, factor, isConfirming } = useConfirmOrder(
    order,
    placement,
  );
  useAskForCertification(params.tradeType !== 'sell');
  const mayTrade = useCustomerCheck();
  const isAutoEarning = useIsAutoEarning(params.receiveAsset);
  const openHistory = () => openOrderHistory({ isScheduled: placement.isEstimate });
  const { quote, query, state, challenge } = placement;
  // Covers the confirming as well as the order's own busy states, but not success: the guard
  // against leaving is lifted then, while `isBusy` below keeps the button loading.
  const isMoving = isConfirming || isMoneyActionBusy(state);
  // During a card check, going back ends the check with `left` and doesn't leave the review.
  useLeaveGuard({ isBusy: isMoving, onBack: challenge && (() => endCardCheck('left')) });

  // The early returns stand below all hooks, since React needs the same hooks in the same order on
  // each render.
  if (challenge) return <CardCheck html={challenge.html} onEnd={endCardCheck} />;
  if (state.status === 'unknown') {
    return (
      <Screen header={<Screen.NavBar onBack={navigation.goBack} />} testID="ReviewScreen">
        <UnknownOutcome
          onCheckAgain={checkAgain}
          onOpenHistory={openHistory}
          wasAccepted={state.wasAccepted}
        />
      </Screen>
    );
  }

  const isBusy = isMoving || state.status === 'succeeded';
  // For a stock, the button stays disabled while a failed price is being fetched again, even if an
  // older quote is still there.
  const isRetryingStock = order.isEquity && query.isFetching && query.isError;
  const label = t(`PTL.CONFIRM.SUBMIT.${submitKindOf(order)}`);

  return (
    <TradeConfirmScreen
      Details={<Details order={order} placement={placement} />}
      Disclaimers={
        <Layout gap={2} grow justify="between">
          <TradeDisclaimers
            asset={tradedAssetOf(params)}
            isMarketUnavailable={order.isMarketUnavailable}
            paymentMethod={order.legacyMethod}
            scheduledOrderType={order.scheduledOrderType}
            tradeAssistantOrderType={params.tradeAssistantOrderType}
            tradeType={params.tradeType}
          />
          {isAutoEarning && <AutoEarnDisclaimers />}
        </Layout>
      }
      onBack={isBusy ? undefined : navigation.goBack}
      onSubmit={() => mayTrade() && void confirm()}
      Prompt={<TradeCodeField factor={factor} isBusy={isBusy} />}
      Submit={
        placement.isExpired && !isBusy ? (
          <ExpiredQuoteButton
            isLoading={query.isFetching}
            onRefresh={() => query.refetch({ throwOnError: true })}
          />
        ) : (
          <Button
            accessibilityHint={t('ACCESSIBILITY.TRADE_DEFINE_VIEW.SUBMIT_BUTTON_HINT')}
            accessibilityLabel={label}
            disabled={!quote || order.lacksMethod || isRetryingStock || factor.isMissing}
            loading={isBusy}
            size="xxl"
            testID="SubmitOrder"
            text={label}
            tone="brand"
          />
        )
      }
    />
  );
}
