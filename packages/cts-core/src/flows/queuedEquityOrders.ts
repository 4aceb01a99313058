import { useMoneyAction } from '@frontend/money-action';
import { selectResult } from '@frontend/zweb-internal-handlers';
import { isRefusal } from '@frontend/zweb-request';
import { type ExecutionOptions, toTradeOutcome } from '../execution/useQuoteExecution';
import { defaultRetry } from '../makeRetry';
import { cancelOrder, getOpenOrdersCacheKeys, useGetOpenOrders } from '../operations';
import { asTradeRequest, tradeRequest } from '../request';
import { parseExecuteQuoteError, RateLimitExceededError } from '../tradeErrors';

/** The stock orders that wait for the market to open. */
export const useQueuedEquityOrders = ({ enabled = true } = {}) =>
  useGetOpenOrders({
    params: asTradeRequest(),
    options: { enabled, retry: defaultRetry, select: (answer) => selectResult(answer).orders },
  });

async function cancel(id: string) {
  await cancelOrder(tradeRequest({ path: { id } }));
  return { status: 'succeeded', result: id } as const;
}

/** Being told to slow down says nothing of what the first request did. */
const isAboutOrder = (error: unknown) =>
  isRefusal(error) && !(parseExecuteQuoteError(error) instanceof RateLimitExceededError);

/** `submit` takes the order's id. */
export const useCancelQueuedEquityOrder = ({ onOutcome }: ExecutionOptions<string> = {}) =>
  useMoneyAction<string, string>({
    referenceOf: (id) => id,
    submit: cancel,
    // The list can't tell a cancelled order from a filled one. Cancelling again can, and is harmless.
    readStatus: (id) =>
      cancel(id).catch((error) =>
        isAboutOrder(error) ? ({ status: 'failed', error } as const) : Promise.reject(error),
      ),
    refreshes: [getOpenOrdersCacheKeys()],
    onOutcome: (outcome) => onOutcome?.(toTradeOutcome(outcome)),
  });
