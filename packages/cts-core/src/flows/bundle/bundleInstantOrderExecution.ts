/*
 * Fetches a firm quote for a bundle order and passes it to `useQuotedOrder`, which follows and
 * executes it as a `SINGLE` quote. A missing `enabled` counts as true.
 */
import { type OrderOptions, useFirmQuote, useQuotedOrder } from '../../execution/useQuotedOrder';
import { SINGLE } from '../../execution/useQuoteExecution';
import { newBundleQuote, newBundleQuoteCacheKeys } from '../../operations';
import { tradeRequest } from '../../request';
import type { BundleOrder } from './getProspectiveBundleQuote';

export function useBundleInstantOrderExecution(order: BundleOrder, options: OrderOptions = {}) {
  const quote = useFirmQuote(
    newBundleQuoteCacheKeys(order),
    () => newBundleQuote(tradeRequest(order)),
    options.enabled ?? true,
  );
  return useQuotedOrder(SINGLE, quote, options);
}
