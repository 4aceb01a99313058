/*
 * Gives the funding flow the hooks through which it reaches this app. Some are handed on as
 * imported; those written here tie the flow to navigation, the store and the trade callbacks. When
 * the flow names an exit point, one switch decides where the customer goes and whether the flow is
 * stopped first. A deposit begun from a purchase ends by uncovering that purchase again, instead
 * of opening a second one.
 */
import {
  useFundingMobileCanGetHigherLimits,
  useNotification,
  useOneFundingExternal,
} from '@frontend/funding-mobile';
import {
  useConnectPayPal,
  useCopyToClipboard,
  useEncodeDepositRequestMutation,
  useIdealClients,
  useIdealDeposit,
  usePlaid,
  useSelectedCryptoDepositAddress,
  useShareAddress,
  useTelemetricsPartial,
  useWorldPay,
} from '@frontend/funding-mobile/hooks';
import {
  createPreEvaluatedHookRefContext,
  createSupportArticleUrl,
  type ExitPoint,
  type OneFundingDepHooks,
} from '@frontend/funding-sdk';
import { tradingAccessSelector, useKycFundingNavigation } from '@frontend/onboarding-mobile';
import { useFocusEffect } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import { navigationRef, openRoute } from '../../../base/navigation';
import { openSupportArticle } from '../../../trading/assetView';
import {
  buildTradeRouteParams,
  type TradeRouteParams,
  useTradeCallbacks,
} from '../../../trading/trade';

import { useWithdrawalGuard } from './useWithdrawalGuard';

/** Whether a trade may open is asked with a press: so no screen renders for what that depends on. */
export const TradeExit = createPreEvaluatedHookRefContext('TradeExit', () => useTradeCallbacks());

/** The purchase that the deposit was begun for stands below, with all that was chosen. */
function isAtPurchase(asset: string | undefined): boolean {
  // The last root route is examined, so the flow has to be stopped before this is called: a flow
  // that still stood last would hide the purchase. With no navigator yet, the answer is false.
  const top = navigationRef.current?.getRootState()?.routes.at(-1);
  const trade: Partial<TradeRouteParams> = top?.state?.routes.at(-1)?.params ?? {};
  // A trade without a type counts as a purchase. With no asset given any purchase matches; with
  // 'BTC' given, one that receives 'ETH' doesn't.
  const isPurchase = top?.name === 'Trade' && (trade.tradeType ?? 'buy') === 'buy';
  return isPurchase && (!asset || trade.receiveAsset === asset);
}

/** Help and settings open over the flow, to which the customer comes back; the others end it. */
function useNavigateToExitPoint() {
  const { stopOneFunding } = useOneFundingExternal();
  // A ref, so that the callbacks are read at the press and not when this hook rendered.
  const tradeRef = TradeExit.useContextRef();
  return (exitPoint: ExitPoint) => {
    switch (exitPoint.type) {
      case 'supportArticle': {
        const url = createSupportArticleUrl(exitPoint.articleId);
        return url && openSupportArticle(url);
      }
      case 'externalUrl':
        return openSupportArticle(exitPoint.url);
      case 'support':
        return openRoute('FundingSupportPanel');
      case 'unsettledWithdrawal':
        return openRoute('UnsettledWithdrawalSheet');
      case 'unsettledDeposit':
        return openRoute('UnsettledDepositSheet');
      case 'twoFactorSetup':
        return openRoute('SecurityScreen');
      case 'markets':
        stopOneFunding();
        return openRoute('Explore');
      case 'transactions':
        stopOneFunding();
        return openRoute('TransactionsHistory', { openTransactionRefId: exitPoint.transactionId });
      default: {
        stopOneFunding();
        // Only trade exits come this far, and the flow is already stopped.
        if (exitPoint.tradeType === 'convert') return tradeRef.current.convert();
        const { asset, paidIn } = exitPoint;
        if (isAtPurchase(asset)) return;
        // A new purchase is to be paid from the balance that the deposit has just filled, in the
        // currency it was paid in.
        const options = { paymentMethod: { type: 'balance', currency: paidIn } };
        if (!asset) return tradeRef.current.buy(options);
        const receive = { asset, asset_class: 'currency' } as const;
        return openRoute('Trade', buildTradeRouteParams('buy', { receive }, options));
      }
    }
  };
}

function useGetHigherLimits() {
  // Without a flow the missing value itself is returned, not a function, so the caller can tell
  // that there is nothing to offer.
  const { flow } = useFundingMobileCanGetHigherLimits();
  const { navigateToKycFlow } = useKycFundingNavigation();
  return flow && (() => navigateToKycFlow({ flow }));
}

function useNavigateToDeposit() {
  const { startOneFunding } = useOneFundingExternal();
  return {
    isEnabled: true,
    handleNavigateToDeposit: () =>
      startOneFunding({ type: 'deposit' }, { shouldClosePreviouslyOpened: true }),
  };
}

export const oneFundingHooks: OneFundingDepHooks = {
  useConnectPayPal,
  useIdealClients,
  useIdealDeposit,
  useFocusEffect,
  useNavigateToDeposit,
  useNavigateToExitPoint,
  useCopyToClipboard,
  useEncodeDepositRequestMutation,
  useGetHigherLimits,
  // Every access state but 'coolOff' lets the customer trade, an unset one included.
  useMayTradeToday: () => useSelector(tradingAccessSelector) !== 'coolOff',
  useWithdrawalGuard,
  usePlaid,
  useSelectedCryptoDepositAddress,
  useShareAddress,
  useNotification,
  useTelemetricsPartial,
  useWorldPay,
};
