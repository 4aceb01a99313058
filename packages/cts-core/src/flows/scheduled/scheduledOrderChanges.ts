import {
  type Cancellation,
  defineUnsettled,
  unlessCancelled,
  useMoneyAction,
} from '@frontend/money-action';
import { watchCustomer } from '@frontend/storage';
import {
  type ScheduledAction,
  type ScheduledActionRequest,
  selectResult,
  showChange,
} from '@frontend/zweb-internal-handlers';
import { nanoid } from '@reduxjs/toolkit';
import { hashKey, type QueryClient, useQueryClient } from '@tanstack/react-query';
import { type ExecutionOptions, toTradeOutcome } from '../../execution/useQuoteExecution';
import * as operations from '../../operations';
import { tradeRequest } from '../../request';
import { errorKind } from '../../util/errorKinds';
import {
  hasEnded,
  type SanitizedScheduledAction,
  sanitizeScheduledAction,
} from './sanitizedActions';

/** The request never reached the backend. */
class ScheduledOrderNotSavedError extends errorKind('ScheduledOrderNotSavedError') {}

/** The order ran, or is still waiting, although the customer asked to cancel it. */
class OrderNotCancelledError extends errorKind('OrderNotCancelledError') {}

export const unsettledScheduledOrder = defineUnsettled('trade.unsettledScheduledOrder');

/** With an `id`, it replaces that order. */
export type ScheduledOrder = ScheduledActionRequest & { id?: string };

type Options = ExecutionOptions<SanitizedScheduledAction>;

/** The list's key begins those of the limits, of each action and of its history. */
const changedByOrder = () => [operations.getScheduledActionsCacheKeys()];

const succeededWith = (action: ScheduledAction) =>
  ({ status: 'succeeded', result: sanitizeScheduledAction(action) }) as const;

const planOf = ({ status, trigger, action, payment_data }: ScheduledAction) =>
  hashKey([status, trigger, action, payment_data]);

/** Gives what shows an order as a change has left it, at once and wherever it stands. */
function watchOrders(queryClient: QueryClient) {
  const hasCustomerLeft = watchCustomer();
  return (saved: ScheduledAction) => {
    if (hasCustomerLeft()) return;
    const update = (order: ScheduledAction) =>
      planOf(order) === planOf(saved) ? order : { ...order, ...saved, error: saved.error };
    void showChange(queryClient, operations.getScheduledAction, update, { id: saved.id });
    void showChange(queryClient, operations.getScheduledActions, ({ actions }) => ({
      actions:
        hasEnded(saved) || actions.some(({ id }) => id === saved.id)
          ? actions.map((order) => (order.id === saved.id ? update(order) : order))
          : [saved, ...actions],
    }));
  };
}

/** Creates or changes a recurring, price-target or queued order, once however often it is tapped. */
export function useSaveScheduledOrder({ onOutcome }: Options = {}) {
  const queryClient = useQueryClient();
  const action = useMoneyAction<ScheduledOrder & { request_id: string }, SanitizedScheduledAction>({
    referenceOf: ({ request_id }) => request_id,
    async submit({ id, ...payload }) {
      const show = watchOrders(queryClient);
      const answer = await (id
        ? operations.updateScheduledAction(tradeRequest({ path: { id }, payload }))
        : operations.createScheduledAction(tradeRequest({ payload })));
      const saved = selectResult(answer);
      show(saved);
      return succeededWith(saved);
    },
    async readStatus(requestId) {
      const show = watchOrders(queryClient);
      const request = tradeRequest({ path: { requestId } });
      const { action: saved } = selectResult(await operations.getScheduledActionRequest(request));
      if (!saved) return { status: 'missing', error: new ScheduledOrderNotSavedError() };
      show(saved);
      return succeededWith(saved);
    },
    refreshes: changedByOrder(),
    unsettled: unsettledScheduledOrder,
    onOutcome: (outcome) => onOutcome?.(toTradeOutcome(outcome)),
  });
  return {
    ...action,
    submit: (order: ScheduledOrder) => action.submit({ ...order, request_id: nanoid() }),
  };
}

async function readCancellation(
  id: string,
  show: (order: ScheduledAction) => void,
): Promise<Cancellation<SanitizedScheduledAction>> {
  const order = selectResult(await operations.getScheduledAction(tradeRequest({ path: { id } })));
  if (order.status === 'cancelled') {
    show(order);
    return succeededWith(order);
  }
  const error = new OrderNotCancelledError();
  return { status: hasEnded(order) ? 'failed' : 'missing', error };
}

/** `submit` takes the order's id. */
export function useCancelScheduledOrder({ onOutcome }: Options = {}) {
  const queryClient = useQueryClient();
  return useMoneyAction<string, SanitizedScheduledAction>({
    referenceOf: (id) => id,
    async submit(id) {
      const show = watchOrders(queryClient);
      const request = tradeRequest({ path: { id } });
      try {
        const cancelled = selectResult(await operations.cancelScheduledAction(request));
        show(cancelled);
        return succeededWith(cancelled);
      } catch (error) {
        return unlessCancelled(error, () => readCancellation(id, show));
      }
    },
    readStatus: (id) => readCancellation(id, watchOrders(queryClient)),
    refreshes: changedByOrder(),
    onOutcome: (outcome) => onOutcome?.(toTradeOutcome(outcome)),
  });
}
