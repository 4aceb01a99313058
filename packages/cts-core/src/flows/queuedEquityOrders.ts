/*
 * Lists the queued stock orders and cancels one by its id. Cancelling runs through
 * `useMoneyAction`: `submit` sends the request, takes the order out of the cached list and reports
 * success. `readCancellation` asks the transaction history instead, and serves both a failed
 * request and a later reading of the status.
 */
import { type Reading, unlessCancelled, useMoneyAction } from '@frontend/money-action';
import {
  getPortfolioTransactionIdV2,
  selectResult,
  showChange,
} from '@frontend/zweb-internal-handlers';
import { useQueryClient } from '@tanstack/react-query';
import { type ExecutionOptions, toTradeOutcome } from '../execution/useQuoteExecution';
import { defaultRetry } from '../makeRetry';
import {
  cancelOrder,
  getOpenOrders,
  getOpenOrdersCacheKeys,
  useGetOpenOrders,
} from '../operations';
import { asTradeRequest, tradeRequest } from '../request';
import { OrderEndedError } from './scheduled/scheduledOrderChanges';

/** The stock orders that wait for the market to open. */
export const useQueuedEquityOrders = ({ enabled = true } = {}) =>
  useGetOpenOrders({
    params: asTradeRequest(),
    options: { enabled, retry: defaultRetry, select: (answer) => selectResult(answer).orders },
  });

/** The list can't tell a cancelled order from a filled one: the history can. */
async function readCancellation(id: string): Promise<Reading<string>> {
  const { transaction } = selectResult(await getPortfolioTransactionIdV2({ path: { id } }));
  // A cancelled order ends as a `failed` transaction, so `failed` here means that the cancellation
  // worked. A `successful` one was filled before it could be cancelled, and with any other status
  // the order still stands.
  if (transaction.status === 'failed') return { status: 'succeeded', result: id };
  return transaction.status === 'successful'
    ? { status: 'failed', error: new OrderEndedError('completed') }
    : { status: 'notMade', error: new Error('The order still stands') };
}

/** `submit` takes the order's id. */
export function useCancelQueuedEquityOrder({ onOutcome }: ExecutionOptions<string> = {}) {
  const queryClient = useQueryClient();
  return useMoneyAction<string, string>({
    referenceOf: (id) => id,
    async submit(id) {
      try {
        await cancelOrder(tradeRequest({ path: { id } }));
      } catch (error) {
        // An error doesn't prove that the order still stands, since the request may have arrived
        // before the answer was lost. The history is therefore offered as a way to find out.
        return unlessCancelled(error, () => readCancellation(id));
      }
      // `void` lets the list's update run on its own: the outcome doesn't wait for it.
      void showChange(queryClient, getOpenOrders, ({ orders }) => ({
        orders: orders.filter(({ transaction_id }) => transaction_id !== id),
      }));
      return { status: 'succeeded', result: id };
    },
    readStatus: readCancellation,
    refreshes: [getOpenOrdersCacheKeys()],
    onOutcome: (outcome) => onOutcome?.(toTradeOutcome(outcome)),
  });
}
