import { defineUnsettled, useMoneyAction } from '@frontend/money-action';
import { type ScheduledActionRequest, selectResult } from '@frontend/zweb-internal-handlers';
import { nanoid } from '@reduxjs/toolkit';
import { type ExecutionOptions, toTradeOutcome } from '../../execution/useQuoteExecution';
import * as operations from '../../operations';
import { tradeRequest } from '../../request';
import { errorKind } from '../../util/errorKinds';
import { type SanitizedScheduledAction, sanitizeScheduledAction } from './sanitizedActions';

/** The request never reached the backend, and now it never will. */
class ScheduledOrderNotSavedError extends errorKind('ScheduledOrderNotSavedError') {}

/** The order ran, or is still waiting, although the customer asked to cancel it. */
class OrderNotCancelledError extends errorKind('OrderNotCancelledError') {}

export const unsettledScheduledOrder = defineUnsettled('trade.unsettledScheduledOrder');

/** With an `id`, it replaces that order. */
export type ScheduledOrder = ScheduledActionRequest & { id?: string };

type Options = ExecutionOptions<SanitizedScheduledAction>;

/** The list's key begins those of the limits, of each action and of its history. */
const changedByOrder = () => [operations.getScheduledActionsCacheKeys()];

const succeededWith = (action: Parameters<typeof sanitizeScheduledAction>[0]) =>
  ({ status: 'succeeded', result: sanitizeScheduledAction(action) }) as const;

/** Creates or changes a recurring, price-target or queued order, once however often it is tapped. */
export function useSaveScheduledOrder({ onOutcome }: Options = {}) {
  const action = useMoneyAction<ScheduledOrder & { request_id: string }, SanitizedScheduledAction>({
    referenceOf: ({ request_id }) => request_id,
    async submit({ id, ...payload }) {
      const answer = await (id
        ? operations.updateScheduledAction(tradeRequest({ path: { id }, payload }))
        : operations.createScheduledAction(tradeRequest({ payload })));
      return succeededWith(selectResult(answer));
    },
    async readStatus(requestId) {
      const request = tradeRequest({ path: { requestId } });
      const { action: saved } = selectResult(await operations.getScheduledActionRequest(request));
      return saved
        ? succeededWith(saved)
        : { status: 'failed', error: new ScheduledOrderNotSavedError() };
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

/** `submit` takes the order's id. */
export const useCancelScheduledOrder = ({ onOutcome }: Options = {}) =>
  useMoneyAction<string, SanitizedScheduledAction>({
    referenceOf: (id) => id,
    submit: async (id) =>
      succeededWith(
        selectResult(await operations.cancelScheduledAction(tradeRequest({ path: { id } }))),
      ),
    async readStatus(id) {
      const order = selectResult(
        await operations.getScheduledAction(tradeRequest({ path: { id } })),
      );
      return order.status === 'cancelled'
        ? succeededWith(order)
        : { status: 'failed', error: new OrderNotCancelledError() };
    },
    refreshes: changedByOrder(),
    onOutcome: (outcome) => onOutcome?.(toTradeOutcome(outcome)),
  });
