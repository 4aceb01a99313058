/*
 * Finishes an order once it is placed: it completes the asset data, updates what is remembered
 * about the customer's trading, and opens the success view. Everything is gathered by hooks while
 * rendering, and the returned function then runs the steps in order. Navigation comes last because
 * it replaces the flow, and it receives the completed amounts, so that the offers shown afterwards
 * can judge the asset by its subclass.
 */
import { useReferrerData } from '@frontend/rewards-mobile';
import { isBundle } from '@frontend/trade-foundation';
import type { AssetAmount } from '@frontend/trading-utils';
import { useDispatch, useSelector } from 'react-redux';
import { assetsMapSelector } from '../../../base/appLoading';
import { replaceFlow, useRootNavigation } from '../../../base/navigation';

import { useAnalyticsFlowId, useCustomTradeSuccessNavigate } from '../context';
import { toStoredMethod } from '../payment/methods';
import { useSetLastUsedPaymentMethod } from '../payment/useSelectPaymentMethod';
import { resetPtlPaymentMethod } from '../ptlSlice';
import { useQuickTrades } from '../quickTrade/useQuickTrades';
import { useHasMadeFirstTrade } from '../router/useHasMadeFirstTrade';
import { useIaSuccessSheetRevampEnabled } from '../successSheet/useIaSuccessSheetRevampEnabled';
import { isScheduled } from './describeTrade';
import { useAutoEarnOffer } from './successOffers/useAutoEarnTradeUpsell';
import type { FinishedTrade, TradeSuccessParams } from './TradeSuccessParams';
import { useAddRecentlyTraded } from './tradeBookkeeping';

function useTradeSuccessNavigation() {
  const navigation = useRootNavigation();
  const { UNSAFE_handleSuccessNavigate } = useCustomTradeSuccessNavigate();
  const isRevampEnabled = useIaSuccessSheetRevampEnabled();
  const getAutoEarnOffer = useAutoEarnOffer();
  return (params: TradeSuccessParams) => {
    // The first match wins: a custom handler takes over entirely, then the new sheet, and only
    // without both does the auto-earn offer choose between whole screen and sheet.
    if (UNSAFE_handleSuccessNavigate) UNSAFE_handleSuccessNavigate(navigation as never, params);
    else if (isRevampEnabled) replaceFlow('Trade', 'SuccessSheet', { flow: 'Trade', ...params });
    else if (getAutoEarnOffer(params) === 'fullScreen')
      replaceFlow('Trade', 'TradeSuccessScreen', params);
    else replaceFlow('Trade', 'TradeSuccessSheet', params);
  };
}

/** The flow names its assets by code and class, and the offers must tell a coin from a stable one. */
function useWithSubclass() {
  // A currency that the map does not know keeps an undefined subclass, which
  // getTradeAssistantOffer treats as a coin that is not stable.
  const currencies = useSelector(assetsMapSelector);
  return (side: AssetAmount): AssetAmount =>
    side.subclass || side.asset_class !== 'currency'
      ? side
      : { ...side, subclass: currencies[side.asset]?.subclass };
}

/** For the screen that placed an order: notes the trade on the device, and leaves the flow. */
export function useTradeSuccessHandler() {
  const dispatch = useDispatch();
  const { flowId } = useAnalyticsFlowId();
  const referrerPlan = useReferrerData().data?.defaultPlan;
  const { isFirstTrade, onFirstTrade } = useHasMadeFirstTrade();
  const { addRecentTrade, clearDraft } = useQuickTrades();
  const recordRecentlyTraded = useAddRecentlyTraded();
  const setLastUsedPaymentMethod = useSetLastUsedPaymentMethod();
  const withSubclass = useWithSubclass();
  const navigateToSuccess = useTradeSuccessNavigation();

  return (trade: FinishedTrade, paymentMethod?: Parameters<typeof setLastUsedPaymentMethod>[1]) => {
    // The typed amount later overrides the one on the side where it was typed: if the customer
    // entered 250 on the spend side, the quick trade remembers 250 even where the trade's own
    // spend amount differs.
    const { type, amountAsset, typedAmount } = trade;
    const amounts = {
      spend: withSubclass(trade.amounts.spend),
      receive: withSubclass(trade.amounts.receive),
    };
    recordRecentlyTraded(type, amounts.spend, amounts.receive);
    setLastUsedPaymentMethod(type, paymentMethod);
    // The value of isFirstTrade was captured at render, so this call does not alter what
    // isFirstOrder is given below.
    onFirstTrade();
    // A regular buy of a bundle can be repeated as a single one.
    if (isScheduled(trade) && !isBundle(amounts.receive)) clearDraft();
    else
      addRecentTrade({
        ...amounts,
        [amountAsset]: { ...amounts[amountAsset], amount: typedAmount },
        amountAsset,
        orderType: trade.orderType.type === 'instant' ? 'instant' : 'other',
        tradeType: type,
        paymentMethod: type === 'buy' && paymentMethod ? toStoredMethod(paymentMethod) : undefined,
      });
    // Cleared only after the method was stored above as the last used one, so the next order does
    // not start from this choice.
    dispatch(resetPtlPaymentMethod());
    navigateToSuccess({
      ...trade,
      amounts,
      flowId,
      isFirstOrder: isFirstTrade,
      reward: referrerPlan && { referrerPlan },
    });
  };
}
