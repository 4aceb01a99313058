import type { PaymentData, TradeOutcome } from '@frontend/cts-core';
import { whileMoneyMoves } from '@frontend/money-action';
import { watchCustomer } from '@frontend/storage';
import { StackActions } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { replaceFlow, useStackNavigation } from '../../../base/navigation';
import { usePaymentData } from '../payment/paymentData';
import { useRefusalCheck } from '../router/useRefusalCheck';
import type { FinishedTrade } from '../success/TradeSuccessParams';
import { useTradeSuccessHandler } from '../success/useTradeSuccessHandler';
import { type PageEnd, toCardStepError, use3DSErrorHandler } from './cardCheck/use3DSErrorHandler';
import { toFailureStep } from './failures';
import type { OrderPlacement } from './useOrderPlacement';
import type { ReviewedOrder } from './useReviewedOrder';
import { useTradeCode } from './useTradeCode';

const FROM_BALANCE: PaymentData = { funding_type: 'balance' };

/** After the card's alert the customer is on the amount's screen, and stays there. */
const stay = () => {};

/** From the press on the button to the screen that tells the outcome. */
export function useConfirmOrder(
  { params, method, request }: ReviewedOrder,
  placement: OrderPlacement,
) {
  const navigation = useStackNavigation<'Trade'>();
  const onTradeSuccess = useTradeSuccessHandler();
  const handleCardError = use3DSErrorHandler(stay);
  const total = placement.quote?.spend.amount ?? '0';
  const getPaymentData = usePaymentData(method, total, params.spendAsset, {
    isInstant: !placement.isEstimate,
  });
  const factor = useTradeCode();
  const { checkRefusal, isChecking } = useRefusalCheck();
  const [isConfirming, setIsConfirming] = useState(false);
  const attempt = useRef<{ isRunning?: boolean; wasWarned?: boolean; pageEnd?: PageEnd }>({});

  function tell(outcome: TradeOutcome<FinishedTrade> | undefined) {
    // The customer has been signed out meanwhile, or the order is still open and the screen says so.
    if (!outcome || outcome.status === 'unknown') return;
    if (outcome.status === 'succeeded') {
      onTradeSuccess(outcome.result, method);
      return;
    }
    const { error } = outcome;
    if (error.name === 'UserLockedError') checkRefusal(() => explain(error));
    else explain(error);
  }

  function explain(error: Error) {
    const failure = toFailureStep(error, {
      fundingType: request.funding_type,
      isScheduled: placement.isEstimate,
    });
    if (failure.step === 'panel') {
      navigation.dispatch(StackActions.push(failure.name, failure.params));
    } else if (failure.step === 'cardAlert') {
      handleCardError(toCardStepError(failure.error, attempt.current.pageEnd));
    } else if (failure.step === 'askCode') {
      factor.ask(failure.refusal);
    } else if (failure.step === 'leave') {
      replaceFlow('Trade', 'InfoPanel', { message: failure.message });
    } else {
      // Whoever cancels there leaves this screen too.
      attempt.current.wasWarned = true;
      navigation.navigate('CanadianSuitabilityLimitsPanel');
    }
  }

  async function confirm() {
    // The wallet's sheet comes before the order, and must not open twice either.
    if (attempt.current.isRunning) return;
    const { wasWarned } = attempt.current;
    const hasCustomerLeft = watchCustomer();
    attempt.current = { wasWarned, isRunning: true };
    setIsConfirming(true);
    const confirmations = { ...factor.confirmation, accepts_unsuitable: wasWarned };
    // Nothing may take the screens away behind the wallet's sheet: the order would still be sent.
    const outcome = await whileMoneyMoves(async () => {
      const payment = await getPaymentData().then(
        (data) => data ?? FROM_BALANCE,
        () => undefined,
      );
      // A phone's wallet may stay open for longer than the session.
      const mayPlace = payment && !hasCustomerLeft();
      return mayPlace ? placement.place(payment, confirmations) : undefined;
    });
    attempt.current.isRunning = false;
    setIsConfirming(false);
    tell(outcome);
  }

  async function checkAgain() {
    if (attempt.current.isRunning) return;
    attempt.current.isRunning = true;
    const outcome = await placement.checkAgain();
    attempt.current.isRunning = false;
    if (outcome?.status === 'unknown') navigation.navigate('TradeFailedTransactionFetchErrorPanel');
    else tell(outcome);
  }

  function endCardCheck(end: PageEnd) {
    attempt.current.pageEnd ??= end;
    placement.endChallenge();
  }

  // Nobody leaves before they have been told how the order ended.
  const isBusy = isConfirming || isChecking;
  return { confirm, checkAgain, endCardCheck, factor, isConfirming: isBusy };
}
