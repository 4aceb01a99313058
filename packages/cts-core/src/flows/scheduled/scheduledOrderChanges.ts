import {
  defineUnsettled,
  type Reading,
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

/** The order still waits, although the customer asked to cancel it. */
class OrderNotCancelledError extends errorKind('OrderNotCancelledError') {}

/** It was filled, or cancelled elsewhere, before the customer’s change: no other try can help. */
export class OrderEndedError extends errorKind('OrderEndedError') {
  constructor(readonly end: 'completed' | 'cancelled') {
    super();
  }
}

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
      if (!saved) return { status: 'notMade', error: new ScheduledOrderNotSavedError() };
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

const readOrder = async (id: string) =>
  selectResult(await operations.getScheduledAction(tradeRequest({ path: { id } })));

const toEndedError = ({ status }: ScheduledAction) =>
  status === 'completed' || status === 'cancelled' ? new OrderEndedError(status) : undefined;

/** Why an order could not be changed, if it has ended meanwhile. */
export const findOrderEnd = (id: string): Promise<OrderEndedError | undefined> =>
  readOrder(id).then(toEndedError, () => undefined);

async function readCancellation(
  id: string,
  show: (order: ScheduledAction) => void,
): Promise<Reading<SanitizedScheduledAction>> {
  const order = await readOrder(id);
  if (order.status === 'cancelled') {
    show(order);
    return succeededWith(order);
  }
  const error = toEndedError(order);
  return error
    ? { status: 'failed', error }
    : { status: 'notMade', error: new OrderNotCancelledError() };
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
