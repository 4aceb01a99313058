export { useAdjustedAssetBreakdown } from './bundle/adjustedBreakdown';
export {
  separateSpendsAndReceives,
  sortBreakdownAssetsByDisplayAmountOrWeight,
  toHeldBreakdown,
  useBundleQuoteToAssetBreakdownMapper,
} from './bundle/breakdown';
export { areProspectiveQuoteParamsEqual, toBundleOrder } from './bundle/bundleOrder';
export type {
  AssetBreakdownEntry,
  BundleBreakdownParams,
  BundleCompositionParams,
  BundleQuoteDetailsParams,
} from './bundle/panelParams';
export { bundleOrderTexts } from './bundle/texts';
export { useBundleProspectiveQuote } from './bundle/useBundleProspectiveQuote';
export { useBundleQuoteDetails } from './bundle/useBundleQuoteDetails';
export { useReferenceBundle } from './bundle/useReferenceBundle';
export { AnalyticsFlowIdProvider } from './context/analyticsFlowId';
export { useIsSearchApiInTradeEnabled } from './context/selectors';
export { useDexOnboarding } from './context/useDexOnboarding';
export { PaidOutNote } from './define/amountFeedback/PaidOutNote';
export { useDelayedMinimumAmountFeedback } from './define/amountFeedback/useDelayedMinimumAmountFeedback';
export { namedAsset, tradeTypeOf } from './define/chooseDefineView';
export { HoldexInfoTrigger, TraditionalStocksInfoTrigger } from './define/equities/infoTriggers';
export { useIsTradeKitNumericKeyboardEnabled } from './define/experiments';
export { AmountFrame, AmountNoteFrame } from './define/form/AmountFrame';
export { FigureSkeleton } from './define/form/FigureSkeleton';
export { useMoneyOfOrder, useOrderAmount, useOrderInput } from './define/form/orderAmount';
export { SelectorCard, SelectorRow } from './define/form/SelectorRow';
export { TypedAmount } from './define/form/TypedAmount';
export { asCurrency } from './define/form/trade';
export { useHeldAmount } from './define/form/useHeldAmount';
export { useDecimals } from './define/form/useTradeLimits';
export { QuickAmountOptions } from './define/KeyboardOptions/QuickAmountOptions';
export { decideSubmit, toReviewParams } from './define/onDefineSubmit';
export { PaymentMethodButton } from './define/PaymentMethodButton';
export { getQuickBuyAmounts } from './define/quickBuyAmounts';
export {
  intervalTextKey,
  type RecurringIntervalPanelParams,
  RecurringIntervalVariants,
} from './define/schedule/params';
export {
  RecurringIntervalSelector,
  useOpenIntervalPanel,
} from './define/schedule/RecurringIntervalSelector';
export { useSchedule } from './define/schedule/useSchedule';
export { defineViewTexts } from './define/texts';
export { usePayment } from './define/usePayment';
export { DustSweepEntry } from './dust/DustSweepEntry';
export { useDustBalances, useSweepCooldownExpirationTime } from './dust/useDustBalances';
export { useIposService, useIsIposEnabled } from './ipos/iposService';
export {
  isIpoAcceptingPreOrders,
  isIpoOngoing,
  isIpoPreOrderCancellationAllowed,
  isIpoPreOrderLive,
} from './ipos/rules';
export type { IpoPreOrder, UpcomingIpo } from './ipos/types';
export {
  useResolveIpoIdBySymbol,
  useUpcomingIpoDetails,
  useUpcomingIpos,
} from './ipos/useUpcomingIpos';
export { useUserIpoPreOrder, useUserIpoPreOrders } from './ipos/useUserIpoPreOrders';
export { assetOfQueuedOrder } from './orders/list/useOpenNewestOrder';
export { OrdersLeftShort } from './orders/OrdersLeftShort';
export { isIpoPreOrderItem, isScheduledActionItem, type OrderItem } from './orders/orderItems';
export { QueuedEquityOrderItem } from './orders/rows/QueuedEquityOrderItem';
export { ScheduledActionItem } from './orders/rows/ScheduledActionItem';
export { aWeekAfter, getNextExecutingScheduledAction } from './orders/schedule';
export { useLastTrade } from './orders/useLastTrade';
export { useOrderDescription } from './orders/useOrderDescription';
export { useRecurringBuy } from './orders/useRecurringBuy';
export { useScheduledActionLimit } from './orders/useScheduledActionLimit';
export { useScheduledOrders } from './orders/useScheduledOrders';
export { InfoNote } from './panels/InfoNote';
export { SecuresLoansNote } from './panels/SecuresLoansNote';
export { useRelinkBank } from './payment/banks';
export {
  canAddCreditCardSelector,
  creditCardsAvailableSelector,
  useAddCreditOrDebitCard,
} from './payment/cards';
export {
  addCreditCard,
  clearNewCard,
  confirmCreditCardChallenge,
  deleteCreditCard,
  deleteCreditCardSuccess,
  type NewCard,
  type NewCardAddress,
  setCreditCardChallenge,
  setCreditCardError,
  setNewCardAddress,
  setNewCardCountry,
  setNewCardExpiry,
  setNewCardId,
  setNewCardName,
  setNewCardPostcode,
  setNewCardSecurityCode,
  setNewCardVaultTokenId,
} from './payment/creditCardActions';
export { currencyOf } from './payment/methods';
export { PaymentMethodIcon } from './payment/PaymentMethodIcon';
export { ApplePayMark, GooglePayMark } from './payment/PaymentMethodMarks';
export { chooseWallet } from './payment/PaymentMethodPanel/chooseWallet';
export { MethodRow, Row } from './payment/PaymentMethodPanel/MethodRow';
export { getPaymentData, usePaymentData } from './payment/paymentData';
export { chooseDefaultMethod } from './payment/paymentRules';
export { useCashCurrency } from './payment/useCashCurrency';
export { useDepositCurrency } from './payment/useDepositCurrency';
export { maskNumber, usePaymentMethodName } from './payment/usePaymentMethodName';
export { usePlaidLink } from './payment/usePlaidLink';
export { useDefaultPaymentMethod, useSelectPaymentMethod } from './payment/useSelectPaymentMethod';
export { useSupportedScheduledOrdersPaymentMethods } from './payment/useSupportedScheduledOrdersPaymentMethods';
export { walletPayService } from './payment/WalletPayService';
export { WALLET_TYPE } from './payment/wallet/deviceWallet';
export {
  getPtlMethods,
  getPtlMethodsWithDelay,
  ptlLastUsedPaymentMethodSelector,
  setPtlLastUsedPaymentMethod,
  setPtlPaymentMethod,
} from './ptlSlice';
export {
  getRecentTradeKey,
  isValidDate,
  type QuickTradeDraft,
  type RecentInstantTrade,
} from './quickTrade/records';
export { useQuickTrades } from './quickTrade/useQuickTrades';
export { CallbackWebView } from './review/cardCheck/CallbackWebView';
export { CardCheck } from './review/cardCheck/CardCheck';
export { isEEAEarnCountry } from './review/disclaimers/AutoEarnDisclaimers';
export { ExpiredQuoteButton } from './review/ExpiredQuoteButton';
export { PriceHold } from './review/OrderProgress';
export { useEquityFees } from './review/rows/fees';
export { ConfirmTableSkeleton, TextRow } from './review/rows/SimpleTableRow';
export { TradeCodeField } from './review/SecondFactor';
export { toShownPrice } from './review/shownPrice';
export { findUnsettledOrder } from './review/unsettled/unsettledOrders';
export { useHasSettledEarlierOrder } from './review/unsettled/useHasSettledEarlierOrder';
export { useTradeCode } from './review/useTradeCode';
export { isConvertDefineSupportedAsset, type TradeEntryAsset } from './router/entryChecks';
export {
  buildTradeRouteParams,
  type DefineRouteParams,
  type TradeOptions,
  type TradeRouteParams,
} from './router/params';
export { PrefetchPortfolio, useTradeRouterPrefetches } from './router/prefetches';
export { useIsLowPerfMode, useLongPressEnabled } from './router/renderingSwitches';
export { AnimatedSheetLayout } from './router/tradeLayouts';
export { useCustomerCheck } from './router/useCustomerCheck';
export { useCustomerFacts } from './router/useEntryFacts';
export { useHasMadeFirstTrade } from './router/useHasMadeFirstTrade';
export { useLateCustomerCheck } from './router/useLateCustomerCheck';
export { useMoreDollars } from './router/useMoreDollars';
export { useRefusalCheck } from './router/useRefusalCheck';
export { useRefuse } from './router/useRefuse';
export {
  useBuyCryptoCallback,
  useTradeCallbacks,
  useTradeEntryChecks,
} from './router/useTradeCallbacks';
export { Buy } from './search/Buy';
export type { TradeSearchParams } from './search/params';
export { setHasSeenTokenizedAssetsBundlesUnlockIntro } from './search/unlockIntro';
export { useDiscoverabilityAssets } from './search/useDiscoverabilityAssets';
export { getTitleTextKey, isScheduled } from './success/describeTrade';
export { DcaChartCard } from './success/ProductsUpSell/RecurringUpSellViewContent';
export { useRecurringBuyDcaProjection } from './success/ProductsUpSell/useRecurringBuyDcaProjection';
export { showAutoEarnToast } from './success/successOffers/useTurnOnAutoEarn';
export type { TradeSuccessParams } from './success/TradeSuccessParams';
export { getIllustrationSource } from './success/TradeSuccessSheet/getIllustrationSource';
export { tradeSuccessTexts } from './success/texts';
export { useTradeWords } from './success/useTradeWords';
export { SuccessSheet } from './successSheet/pieces/SuccessSheet';
export type { DexSuccessParams, EarnSuccessParams } from './successSheet/SuccessSheetParams';
export { useInvalidateQueriesOnUnmount } from './successSheet/useInvalidateQueriesOnUnmount';
export { useReceiptHelper } from './successSheet/useReceiptHelper';
export { FormattedAssetDuo } from './tradeAssistant/FormattedAssetDuo';
