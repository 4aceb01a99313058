import { useAmountInput } from '@frontend/amount-input';
import type { RecurringInterval } from '@frontend/cts-core';
import { toPlainText } from '@frontend/formatting-core';
import { useNow } from '@frontend/hooks';
import { backendNow } from '@frontend/zweb-request';
import { useState } from 'react';
import { getRunAfterNext, notBeforeNow } from '../../orders/schedule';
import type { CustomSchedule } from '../../review/params';
import type { DefineRouteParams } from '../../router/params';
import { tradeTypeOf } from '../chooseDefineView';

/** When an order runs, as the customer chooses it. Without a type, at once. */
interface Timing {
  type?: 'recurring' | 'custom';
  recurringInterval?: RecurringInterval;
  startDate?: Date;
  customSchedule?: CustomSchedule;
}

function initialTiming(params: DefineRouteParams): Timing {
  const { status, trigger, nextOccurrence } = params.editingScheduledOrderSession?.action ?? {};
  if (trigger?.type === 'time') {
    const now = backendNow();
    let next = new Date((nextOccurrence ?? trigger.start_time) * 1000);
    // An active order has made the runs before, whether or not its next one is told.
    while (status === 'active' && !nextOccurrence && next.getTime() < now) {
      next = getRunAfterNext(trigger, next.getTime() / 1000) ?? new Date(now);
    }
    const startDate = notBeforeNow(next, now);
    return { type: 'recurring', recurringInterval: trigger.interval, startDate };
  }
  if (trigger?.type === 'price') {
    const { target_price, quote_asset: quoteName, condition: priceCondition } = trigger;
    const targetPrice = { amount: Number(target_price), quoteName, priceCondition };
    return { type: 'custom', customSchedule: { targetPrice } };
  }
  if (params.preselectCustomOrder || params.scheduledOrderType === 'custom') {
    return { type: 'custom', customSchedule: params.preselectCustomSchedule };
  }
  const recurringInterval = params.preselectRecurringOrderInterval;
  if (!recurringInterval || tradeTypeOf(params) !== 'buy') return {};
  const start = params.preselectRecurringOrderStartDate;
  const startDate = start ? notBeforeNow(new Date(start), backendNow()) : undefined;
  return { type: 'recurring', recurringInterval, startDate };
}

/** `isQueued`: the market is shut, and a new order of any kind becomes one that waits for it. */
export function useSchedule(
  params: DefineRouteParams,
  { allowsTarget = true, isQueued = false } = {},
) {
  const [wanted, setTiming] = useState(() => initialTiming(params));
  const timing = wanted.type === 'custom' && !allowsTarget ? {} : wanted;
  const defaultStartDate = new Date(useNow('day'));
  const priceInput = useAmountInput(toPlainText(timing.customSchedule?.targetPrice.amount));
  const [priceFocused, setPriceFocused] = useState(false);

  // An edit keeps the order's kind, or a plan that is edited on a Sunday would end as a single buy.
  const edited = params.editingScheduledOrderSession?.action;
  const waitsForMarket = edited ? edited.trigger.type === 'market_open' : isQueued;
  const scheduledOrderType = waitsForMarket ? ('queued' as const) : timing.type;

  function choose(next: Timing) {
    setTiming(next);
    setPriceFocused(false);
    priceInput.set('');
  }

  return {
    ...timing,
    scheduledOrderType,
    /** The kind that the customer came for, where this trade can't be one. */
    overruledType: wanted.type === scheduledOrderType ? undefined : wanted.type,
    allowsTarget,
    defaultStartDate,
    priceInput,
    priceFocused,
    setPriceFocused,
    /** Without an interval, the order is placed once and now. */
    repeat: (recurringInterval?: RecurringInterval, startDate?: Date) =>
      choose(recurringInterval ? { type: 'recurring', recurringInterval, startDate } : {}),
    /** Also forgets an earlier target. */
    waitForPrice: () => choose({ type: 'custom' }),
    setCustomSchedule: (customSchedule: CustomSchedule | undefined) =>
      setTiming({ type: 'custom', customSchedule }),
  };
}

export type Schedule = ReturnType<typeof useSchedule>;
