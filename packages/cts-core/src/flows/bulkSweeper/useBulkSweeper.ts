/*
 * Fetches a quote for a bulk order and hands it, with its error parsed, to the shared order hook,
 * which follows and executes it as a `BULK` quote.
 */
import { withParsedError } from '../../data/getPtlQuoteLimits';
import { type OrderOptions, useQuotedOrder } from '../../execution/useQuotedOrder';
import { BULK } from '../../execution/useQuoteExecution';
import { type BulkOrder, useGetBulkQuote } from '../useGetBulkQuote';

/** Turns several assets into one with a single confirmation. */
export function useBulkSweeper(order: BulkOrder, options: OrderOptions = {}) {
  const quote = useGetBulkQuote({ params: { payload: order }, options });
  return useQuotedOrder(BULK, withParsedError(quote), options);
}
