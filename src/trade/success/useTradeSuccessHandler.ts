/*
 * Finishes a placed trade: the handler records it on the device, then replaces the trade flow with
 * a success screen. The amounts first get their subclass, and these completed amounts go to the
 * recently traded list, the recent trades and the success screen alike. Which success screen opens
 * is decided in `useTradeSuccessNavigation`, which hands the trade's parameters to
 * `replaceTradeFlow` unless the flow has a handler of its own.
 */
import { useReferrerData } from '@frontend/rewards-core';
import { lifecyclePreferencesCacheKeys } from '@frontend/user-preferences';
import { CommonActions } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { useDispatch, useSelector } from 'react-redux';
import { assetsMapSelector } from '../../markets/assetsSlice';
import { navigationRef, useRootNavigation } from '../../navigation';
import { useIaSuccessSheetRevampEnabled } from '../../successSheet/useIaSuccessSheetRevampEnabled';
import { useAnalyticsFlowId, useCustomTradeSuccessNavigate } from '../context';
import { toStoredMethod } from '../payment/methods';
import { useSetLastUsedPaymentMethod } from '../payment/useSelectPaymentMethod';
import { resetPtlPaymentMethod } from '../ptlSlice';
import { useQuickTrades } from '../quickTrade/useQuickTrades';
import { isScheduled } from './describeTrade';
import { useAutoEarnOffer } from './successOffers/useAutoEarnTradeUpsell';
import type { FinishedTrade, TradeSuccessAmount, TradeSuccessParams } from './TradeSuccessParams';
import { useAddRecentlyTraded } from './tradeBookkeeping';
import { useFirstTradeOfAccount } from './useFirstTradeOfAccount';

/** With the flow go the sheets that stand over it, so that no way leads back to the order. */
function replaceTradeFlow(name: string, params: object) {
  const state = navigationRef.current?.getRootState();
  if (!state) return;
  // The last 'Trade' route is cut along with all that lies above it: Home, Trade, InfoPanel leaves
  // Home, and the new screen gets index 1. Without a 'Trade' route the whole stack stays and the
  // new screen goes on top.
  const flow = state.routes.findLastIndex((route) => route.name === 'Trade');
  const kept = flow < 0 ? state.routes : state.routes.slice(0, flow);
  const routes = [...kept, { name, params }];
  // The key of the root state aims the reset at the root navigator, whose routes were just
  // rebuilt, and not at a nested one.
  navigationRef.current?.dispatch({
    ...CommonActions.reset({ index: kept.length, routes: routes as never }),
    target: state.key,
  });
}

export function useTradeSuccessNavigation() {
  const navigation = useRootNavigation();
  const { UNSAFE_handleSuccessNavigate } = useCustomTradeSuccessNavigate();
  const isRevampEnabled = useIaSuccessSheetRevampEnabled();
  const getAutoEarnOffer = useAutoEarnOffer();
  return (params: TradeSuccessParams) => {
    // The order sets the precedence: the flow's own handler beats the revamped sheet, and the
    // auto-earn offer is consulted only when neither applies.
    if (UNSAFE_handleSuccessNavigate) UNSAFE_handleSuccessNavigate(navigation as never, params);
    else if (isRevampEnabled) replaceTradeFlow('SuccessSheet', { flow: 'Trade', ...params });
    else if (getAutoEarnOffer(params) === 'fullScreen')
      replaceTradeFlow('TradeSuccessScreen', params);
    else replaceTradeFlow('TradeSuccessSheet', params);
  };
}

/** The flow names its assets by code and class, and the offers must tell a coin from a stable one. */
function useWithSubclass() {
  const currencies = useSelector(assetsMapSelector);
  // A side that already has a subclass, or is no currency, is returned as it came. A code that the
  // map lacks gets an undefined subclass.
  return (side: TradeSuccessAmount): TradeSuccessAmount =>
    side.subclass || side.asset_class !== 'currency'
      ? side
      : { ...side, subclass: currencies[side.asset]?.subclass };
}

/** For the screen that placed an order: notes the trade on the device, and leaves the flow. */
export function useTradeSuccessHandler() {
  const dispatch = useDispatch();
  const queryClient = useQueryClient();
  const { flowId } = useAnalyticsFlowId();
  const referrerPlan = useReferrerData().data?.defaultPlan;
  const { isFirstTrade, onFirstTrade } = useFirstTradeOfAccount();
  const { addRecentTrade, clearDraft } = useQuickTrades();
  const recordRecentlyTraded = useAddRecentlyTraded();
  const setLastUsedPaymentMethod = useSetLastUsedPaymentMethod();
  const withSubclass = useWithSubclass();
  const navigateToSuccess = useTradeSuccessNavigation();

  return (trade: FinishedTrade, paymentMethod?: Parameters<typeof setLastUsedPaymentMethod>[1]) => {
    const { type, amountAsset } = trade;
    const amounts = {
      spend: withSubclass(trade.amounts.spend),
      receive: withSubclass(trade.amounts.receive),
    };
    recordRecentlyTraded(type, amounts.spend, amounts.receive);
    setLastUsedPaymentMethod(type, paymentMethod);
    // `isFirstTrade` was read at render, so this call doesn't change the value used below for the
    // refetch and for `isFirstOrder`.
    onFirstTrade();
    // Or Home goes on asking for a first trade: nothing else reads these facts again.
    if (isFirstTrade) {
      // The type 'all' also refetches queries that no mounted screen is using. Nothing waits for
      // the result, so the success screen isn't held up.
      void queryClient.invalidateQueries({
        queryKey: lifecyclePreferencesCacheKeys,
        refetchType: 'all',
      });
    }
    // A scheduled order only clears the draft; it is not added to the recent trades. For the
    // others, the payment method is kept only with a buy.
    if (isScheduled(trade)) clearDraft();
    else
      addRecentTrade({
        ...amounts,
        amountAsset,
        tradeType: type,
        paymentMethod: type === 'buy' && paymentMethod ? toStoredMethod(paymentMethod) : undefined,
      });
    dispatch(resetPtlPaymentMethod());
    // Comes last, because replacing the flow takes away the screen that placed the order.
    navigateToSuccess({
      ...trade,
      amounts,
      flowId,
      isFirstOrder: isFirstTrade,
      reward: referrerPlan && { referrerPlan },
    });
  };
}
