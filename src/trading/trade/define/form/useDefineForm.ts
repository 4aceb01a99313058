/*
 * Joins the trade, its limits, its schedule and the typed amount into the one object that a define
 * view works with, and turns a press of the main button into its effect. The limits go through the
 * loan cap first, and the checks below use the capped ones. On a press the amount is read and
 * validated, then `decideSubmit` gets it together with the payment and schedule state and names
 * the step to take. Steps that open a screen for the order go through `navigateFromDefine`, which
 * reads the amount again and builds the route params.
 */
import { useCloseNativeKeyboard, useShake } from '@frontend/amount-input';
import { flows } from '@frontend/cts-core';
import { announce, showAlert } from '@frontend/design-system-ui-kit-mobile';
import { toPlainText } from '@frontend/formatting-core';
import { Decimal } from 'decimal.js';
import { useStackNavigation } from '../../../../base/navigation';
import { useTriggerHapticFeedback } from '../../../../markets/markets';

import { useAnalyticsFlowId, useTradeFlowSentryTagging } from '../../context';
import { useScheduledActionLimit } from '../../orders/useScheduledActionLimit';
import { useRelinkBank } from '../../payment/banks';
import { useQuickTradeInTradeFlow } from '../../quickTrade/QuickTradeContext';
import type { DefineRouteParams, TradeSide } from '../../router/params';
import {
  type DefinedOrder,
  decideSubmit,
  PRICE_TITLES,
  toCustomSchedule,
  toReviewParams,
} from '../onDefineSubmit';
import type { Schedule } from '../schedule/useSchedule';
import { t } from '../texts';
import type { OrderAmount } from './orderAmount';
import { type AmountEntry, assetOn, fundingTypeOf, pairOf, type Trade } from './trade';
import { useAmountEntry } from './useAmountEntry';
import { useLoanCap } from './useLoanCap';
import type { TradeLimits } from './useTradeLimits';

interface FormOptions {
  params: DefineRouteParams;
  trade: Trade;
  /**
   * Given before the loan cap. The hook applies the cap itself and returns the capped limits, so a
   * view should show those and not the ones it passed in.
   */
  limits: TradeLimits;
  schedule: Schedule;
  typed: OrderAmount;
  /** The side in which the customer types at first. */
  usualSide: TradeSide;
  /** The market takes no such order now; the view says why. */
  isRestricted?: boolean;
  /**
   * Puts the warning sheet between the press and the review. It counts as false when left out.
   */
  warnsOfDayTrading?: boolean;
  /**
   * Called with the order just before the review or the day-trading warning opens, but not for the
   * price view.
   */
  onReview?: (order: DefinedOrder) => void;
}

/** What all define views do alike: take an amount, check it, and hand the order on. */
export function useDefineForm(options: FormOptions) {
  const { params, trade, schedule, isRestricted, warnsOfDayTrading = false } = options;
  const limits = useLoanCap(trade, options.limits);
  const { tradeType, spendAsset, receiveAsset, scheduledOrderType } = trade;
  const { editingScheduledOrderSession } = params;
  const { base, quote } = pairOf(trade);
  const navigation = useStackNavigation<'Trade'>();
  const relinkBank = useRelinkBank();
  const haptic = useTriggerHapticFeedback();
  const { flowId } = useAnalyticsFlowId();
  const { quickTradeOrigin } = useQuickTradeInTradeFlow();
  const { hasReachedMaxScheduledActions } = useScheduledActionLimit();
  // A schedule may still hold a target price after the order type has changed. It counts only
  // while the type is custom, so that neither the amount nor the review follows a leftover price.
  const customSchedule = scheduledOrderType === 'custom' ? schedule.customSchedule : undefined;
  const amount = useAmountEntry(
    trade,
    limits.decimals,
    options.usualSide,
    options.typed,
    customSchedule?.targetPrice.amount,
  );
  const shake = useShake();
  useCloseNativeKeyboard();
  useTradeFlowSentryTagging({ assetClass: base?.asset_class });

  // Says nothing of the amount or the payment. While one of the assets is still undefined this is
  // false.
  const hasMarket =
    Boolean(spendAsset && receiveAsset) && !isRestricted && limits.pairErrors.length === 0;
  // Other trades fall back to the balance in `fundingTypeOf`, so only a buy can lack a method.
  const lacksPayment = tradeType === 'buy' && !trade.paymentMethod;
  const isTradingEnabled = hasMarket && !lacksPayment;
  // While the limits load, `isTradingEnabled` can be true already, but an order can't be submitted
  // unchecked.
  const canSubmit = isTradingEnabled && !limits.isLoading;

  // The entry brings its own side, since a carried amount belongs to the side opposite the shown
  // one. A result of undefined means that the amount is fine.
  const validate = (entry: AmountEntry) =>
    flows.instant.instantOrderValidation.validateInstantOrder(
      {
        amount: entry.amount,
        amount_asset: entry.amountAsset,
        funding_type: fundingTypeOf(trade),
        spend_asset: spendAsset,
        receive_asset: receiveAsset,
      },
      limits,
    );

  // An amount to receive is first turned into its cost: 0.001 at a rate of 0.00002 received per
  // unit costs 50. An unknown rate makes the cost 0 and an unknown balance counts as infinite, so
  // missing figures never report a lack. The amount must not be empty, because Decimal throws on
  // an empty string.
  function lacksMoneyFor({ amount, amountAsset }: AmountEntry) {
    const cost = amountAsset === 'spend' ? amount : Decimal.div(amount, limits.rate ?? Infinity);
    return fundingTypeOf(trade) === 'balance' && new Decimal(cost).gt(limits.balance ?? Infinity);
  }

  function onTargetPriceSelected(
    price: string,
    reversed: boolean,
    current?: { amount: number | string },
  ) {
    // A reversed price is told in the base asset instead of the quote.
    const priceAsset = reversed ? base : quote;
    // Without the current price there is no telling whether the target lies above or below it, so
    // nothing is stored and the price view stays open.
    if (!current || !priceAsset) return;
    schedule.setCustomSchedule(toCustomSchedule(price, priceAsset.asset, current.amount));
    schedule.priceInput.set(price);
    navigation.goBack();
  }

  function navigateFromDefine(
    target: 'Review' | 'PriceTargetView' | 'PatternDayTraderWarningSheet',
  ) {
    // Read from the input at the time of the call, so the order gets the latest key even if
    // nothing has rendered since.
    const entry = amount.toEntry(amount.input.get());
    const inputAsset = assetOn(trade, entry.amountAsset);
    if (!inputAsset || !spendAsset || !receiveAsset || !base || !quote) return;
    const order = { tradeType, spendAsset, receiveAsset, inputAsset, amount: entry.amount };

    // Leaves before the review params are built. The chart can be pressed with no amount typed,
    // and `lacksMoneyFor` can't take an empty one.
    if (target === 'PriceTargetView') {
      const targetPrice = customSchedule?.targetPrice;
      // Opens with the price chosen before, if there is one. For a convert, a price kept in the
      // base asset opens reversed again, which mirrors how `onTargetPriceSelected` stores it.
      return navigation.navigate('PriceTargetView', {
        variant: tradeType,
        baseAsset: base,
        quoteAsset: quote,
        initialValue: toPlainText(targetPrice?.amount) ?? '',
        initialReversed: tradeType === 'convert' && targetPrice?.quoteName === base.asset,
        requirePriceChange: true,
        analyticsProps: {
          flowId,
          quickTradeOrigin,
          spendAsset: spendAsset.asset,
          receiveAsset: receiveAsset.asset,
        },
        onTargetPriceSelected,
      });
    }
    const review = toReviewParams(order, {
      ...schedule,
      lacksMoney: lacksMoneyFor(entry),
      scheduledOrderType,
      customSchedule,
      editingScheduledOrderSession,
    });
    options.onReview?.(order);
    // The warning sheet gets the finished review params of this press, not the bare order.
    if (target === 'Review') navigation.navigate(target, review);
    else navigation.navigate(target, { onAcknowledgeRouteParams: review });
  }

  const alertOfLimit = () =>
    showAlert({
      title: t('PTL.SCHEDULED.MAX_REACHED_ALERT.TITLE'),
      body: t('PTL.SCHEDULED.MAX_REACHED_ALERT.BODY'),
      buttons: [
        {
          text: t('PTL.SCHEDULED.MAX_REACHED_ALERT.BUTTON_MANAGE'),
          onPress: () => navigation.navigate('ScheduledOrders', { orderType: 'all' }),
        },
        { text: t('PTL.SCHEDULED.MAX_REACHED_ALERT.BUTTON'), style: 'cancel' },
      ],
    });

  function onDefineSubmit() {
    // Read now: what the screen says of the amount may be a key behind.
    const entry = amount.toEntry(amount.input.get());
    // An empty amount counts as disabled, so it causes no shake, whatever `validate` says of it.
    const next = decideSubmit({
      isDisabled: !canSubmit || !entry.amount,
      hasInputError: validate(entry) !== undefined,
      paymentMethod: trade.paymentMethod,
      isEditing: editingScheduledOrderSession !== undefined,
      scheduledOrderType,
      hasReachedMaxScheduledActions,
      warnsOfDayTrading,
      customSchedule,
    });
    // The step "nothing" has no case, so a disabled press ends here without any feedback.
    switch (next.step) {
      case 'shake':
        return shake.runFailAnimation();
      case 'relinkBank':
        return relinkBank(next.itemId);
      case 'limitReached':
        alertOfLimit();
        return haptic('error');
      case 'warnOfDayTrading':
        navigateFromDefine('PatternDayTraderWarningSheet');
        return haptic('error');
      // Reached by a custom order whose target price is missing or 0.
      case 'askForPrice':
        if (tradeType !== 'convert') haptic('selection');
        schedule.setPriceFocused(true);
        announce(t(PRICE_TITLES[tradeType], { asset: base?.asset ?? '' }));
        haptic('error');
        return shake.runFailAnimation();
      case 'review':
        haptic('selection');
        return navigateFromDefine('Review');
    }
  }

  return {
    params,
    trade,
    limits,
    schedule,
    amount,
    shake,
    hasMarket,
    isTradingEnabled,
    canSubmit,
    validate,
    onDefineSubmit,
    // Needs both assets, but no amount, no payment method and no loaded limits.
    onChartPress: () => navigateFromDefine('PriceTargetView'),
  };
}

export type DefineForm = ReturnType<typeof useDefineForm>;
