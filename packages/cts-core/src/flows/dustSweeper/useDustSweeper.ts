/*
 * Lists the assets that can be swept, and quotes and executes a sweep of them. The order becomes a
 * firm quote, its error is parsed, and `useQuotedOrder` takes over with the `BULK` operations.
 */
import type { DustSweepRequest } from '@frontend/zweb-internal-handlers';
import { type OrderOptions, useFirmQuote, useQuotedOrder } from '../../execution/useQuotedOrder';
import { BULK } from '../../execution/useQuoteExecution';
import { defaultRetry } from '../../makeRetry';
import * as operations from '../../operations';
import { asTradeRequest, tradeRequest } from '../../request';
import { parseDustSweepError } from './error';

type Target = Pick<DustSweepRequest, 'receive_asset'>;

export const useGetSweepableAssets = ({ receive_asset }: Target, { enabled = true } = {}) =>
  operations.useGetSweepableAssets({
    params: asTradeRequest({ query: { receive_asset } }),
    options: { enabled, retry: defaultRetry },
  });

/** Sweeps the small balances that the customer has picked. */
export function useDustSweeperV2(order: DustSweepRequest, options: OrderOptions = {}) {
  const request = tradeRequest({ payload: order });
  // An empty `assets` list asks for no quote, while a missing one does, because its length is then
  // undefined and not 0. `useDustSweeper` relies on this when it leaves `assets` out.
  const quote = useFirmQuote(
    operations.newDustSweepQuoteCacheKeys(request),
    () => operations.newDustSweepQuote(request),
    (options.enabled ?? true) && order.assets?.length !== 0,
  );
  // An error that the sweep parser doesn't recognise is passed on as it was.
  const error: Error | null = parseDustSweepError(quote.error) ?? quote.error;
  return useQuotedOrder(BULK, { ...quote, error }, options);
}

/** Sweeps all small balances. */
export const useDustSweeper = ({ receive_asset }: Target, options?: OrderOptions) =>
  useDustSweeperV2({ receive_asset }, options);
