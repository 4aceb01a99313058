/*
 * Holds the bodies of the cancel panel, one for each kind of order. Four of them go through
 * `Question`, which takes its words from a table by kind and its request and busy state from
 * `answers`; they differ in how the request is made and where the customer ends up. The pre-order
 * stands apart: it draws `Content` itself, leaves the panel before it sends, and has its result
 * announced by its mutation.
 */
import {
  type QueuedEquityOrder,
  type SanitizedScheduledAction,
  useCancelQueuedEquityOrder,
  useScheduledActions,
} from '@frontend/cts-core';
import { useState } from 'react';
import type { IpoPreOrderReference } from '../../ipos/iposService';
import { isIpoAcceptingPreOrders } from '../../ipos/rules';
import { useUpcomingIpoDetails } from '../../ipos/useUpcomingIpos';
import { Content } from './Content';
import { useTranslation } from './texts';
import { useCancelIpoPreOrder } from './useCancelIpoPreOrder';
import { useCancelNavigation } from './useCancelNavigation';
import { useCancelAnswers, useScheduledOrderStateChange } from './useScheduledOrderStateChange';

/**
 * Shared by the one-off orders and the pre-order; recurring orders have labels of their own.
 */
const BUTTONS = {
  confirm: 'PTL.CUSTOM.ACTION_DETAILS.CANCEL_ALERT.CANCEL_CONFIRM',
  keep: 'PTL.CUSTOM.ACTION_DETAILS.CANCEL_ALERT.NO',
} as const;

/**
 * Keys of the texts, not the texts themselves. `as const` keeps them as literal types, so `t` is
 * given exact keys, and `kind` can only be a row of this table.
 */
const WORDS = {
  recurring: {
    title: 'ORDERS.CANCEL.RECURRING_TITLE',
    body: 'ORDERS.CANCEL.RECURRING_BODY',
    done: 'ORDERS.CANCEL.RECURRING_SUCCESS_TOAST',
    confirm: 'ORDERS.CANCEL.RECURRING_CONFIRM',
    keep: 'ORDERS.CANCEL.RECURRING_KEEP',
  },
  custom: {
    title: 'PTL.CUSTOM.ACTION_DETAILS.CANCEL_ALERT.TITLE',
    body: 'PTL.CUSTOM.ACTION_DETAILS.CANCEL_ALERT.BODY',
    done: 'PTL.CUSTOM.ACTION_DETAILS.CANCEL_SUCCESS_TOAST',
    ...BUTTONS,
  },
  queued: {
    title: 'PTL.QUEUED.ACTION_DETAILS.CANCEL_ALERT.TITLE',
    body: 'PTL.CUSTOM.ACTION_DETAILS.CANCEL_ALERT.BODY',
    done: 'PTL.QUEUED.ACTION_DETAILS.CANCEL_SUCCESS_TOAST',
    ...BUTTONS,
  },
  queuedEquity: {
    title: 'PTL.QUEUED.ACTION_DETAILS.CANCEL_ALERT.TITLE',
    body: 'ORDERS.CANCEL.QUEUED_EQUITY_BODY',
    done: 'PTL.QUEUED.ACTION_DETAILS.CANCEL_SUCCESS_TOAST',
    ...BUTTONS,
  },
} as const;

interface QuestionProps {
  kind: keyof typeof WORDS;
  answers: ReturnType<typeof useCancelAnswers>;
  onCancelled: () => void;
  /**
   * Needed only by the body for `queuedEquity`, which names the stock.
   */
  symbol?: string;
}

/**
 * The success text is translated here and handed over with the request, along with the way out of
 * the panel. Keeping the order only closes the panel.
 */
function Question({ kind, answers, onCancelled, symbol = '' }: QuestionProps) {
  const { t } = useTranslation();
  const { close } = useCancelNavigation();
  const { title, body, done, confirm, keep } = WORDS[kind];
  return (
    <Content
      body={t(body, { symbol })}
      isBusy={answers.isCancelling}
      primaryButtonText={t(confirm)}
      secondaryButtonText={t(keep)}
      title={t(title)}
      onPrimaryButtonPress={() =>
        void answers.onCancelConfirm({ navigateOnPress: onCancelled, confirmationText: t(done) })
      }
      onSecondaryButtonPress={() => answers.onCancelCancel({ navigateOnPress: close })}
    />
  );
}

interface ActionProps {
  action: SanitizedScheduledAction;
  fromSwipe: boolean;
}

export function ConfirmCancelRecurringOrder({ action, fromSwipe }: ActionProps) {
  const answers = useScheduledOrderStateChange(action);
  const { leaveOrder } = useCancelNavigation();
  return <Question answers={answers} kind="recurring" onCancelled={() => leaveOrder(fromSwipe)} />;
}

export function ConfirmCancelCustomOrder({ action, fromSwipe }: ActionProps) {
  const answers = useScheduledOrderStateChange(action);
  const { leaveOrder, leavePriceOrder } = useCancelNavigation();
  const { scheduledSanitizedActions } = useScheduledActions({ orderType: 'price' });
  // Counted once, when the panel opens, and already without this order: of 3 price orders, 2
  // remain. Counted anew on each render, it would drop to 1 when the cancelled order leaves the
  // list.
  const [remaining] = useState(scheduledSanitizedActions.length - 1);
  return (
    <Question
      answers={answers}
      kind="custom"
      // From a list, there is only the panel to leave.
      onCancelled={() => (fromSwipe ? leaveOrder(true) : leavePriceOrder(remaining))}
    />
  );
}

export function ConfirmCancelQueuedOrder({ action, fromSwipe }: ActionProps) {
  const answers = useScheduledOrderStateChange(action);
  const { leaveOrder } = useCancelNavigation();
  return <Question answers={answers} kind="queued" onCancelled={() => leaveOrder(fromSwipe)} />;
}

export function ConfirmCancelQueuedEquityOrder({
  queuedEquityOrder,
  assetSymbol,
  fromSwipe,
}: {
  queuedEquityOrder: QueuedEquityOrder;
  assetSymbol: string;
  fromSwipe: boolean;
}) {
  const { transaction_id: id } = queuedEquityOrder;
  // A queued stock order isn't a scheduled action, so its own mutation and transaction id go
  // straight into `useCancelAnswers`. The answers have the shape that `Question` expects, so the
  // rest works as for the others.
  const answers = useCancelAnswers(useCancelQueuedEquityOrder(), id, 'equity');
  const { leaveOrder } = useCancelNavigation();
  return (
    <Question
      answers={answers}
      kind="queuedEquity"
      symbol={assetSymbol}
      onCancelled={() => leaveOrder(fromSwipe)}
    />
  );
}

export function ConfirmCancelIpoPreOrder({
  ipoId,
  orderId,
  fromSwipe,
}: IpoPreOrderReference & { fromSwipe: boolean }) {
  const { t } = useTranslation();
  const { close, leaveOrder } = useCancelNavigation();
  // The mutation is idle only until the first press. Counting everything after that as busy,
  // including a finished or failed request, keeps a second one from being sent from this panel.
  const { mutate, isIdle } = useCancelIpoPreOrder();
  // Until the details are loaded, the ordinary wording is shown. Once they say that pre-orders are
  // no longer accepted, the context `final` picks the text that warns that ordering again isn't
  // possible.
  const { data: ipo } = useUpcomingIpoDetails(ipoId);
  return (
    <Content
      body={t('EQUITIES.IPO.PRE_ORDER_CANCEL_ALERT_BODY', {
        context: ipo && !isIpoAcceptingPreOrders(ipo.status) ? 'final' : undefined,
      })}
      isBusy={!isIdle}
      primaryButtonText={t(BUTTONS.confirm)}
      secondaryButtonText={t(BUTTONS.keep)}
      title={t('EQUITIES.IPO.PRE_ORDER_CANCEL_ALERT_TITLE')}
      onPrimaryButtonPress={() => {
        // The panel is left at once, without waiting for the result. That is why no callbacks are
        // passed to `mutate`: the hook reports the outcome itself.
        leaveOrder(fromSwipe);
        mutate({ ipoId, orderId });
      }}
      onSecondaryButtonPress={close}
    />
  );
}
