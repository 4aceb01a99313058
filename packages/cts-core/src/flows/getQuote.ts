import type { PtlQuoteRequest } from '@frontend/zweb-internal-handlers';
import { withFallbackValues } from '../Context';
import { withParsedError } from '../data/getPtlQuoteLimits';
import { useFirmQuote } from '../execution/useQuotedOrder';
import { defaultRetry } from '../makeRetry';
import { newPtlQuote, newPtlQuoteCacheKeys, useGetProspectivePtlQuote } from '../operations';
import { tradeRequest } from '../request';
import type { ScheduledOrderType } from './scheduled/sanitizedActions';

const PROSPECTIVE_REFRESH_MS = 10_000;

export function useGetQuote(order: PtlQuoteRequest, { enabled = true } = {}) {
  // The fallbacks are read as the request goes out: a screen sets them only once it is shown.
  const fetchQuote = () =>
    newPtlQuote(
      tradeRequest({ payload: { ...order, metadata: withFallbackValues(order.metadata ?? {}) } }),
    );
  return useFirmQuote(newPtlQuoteCacheKeys({ payload: order }), fetchQuote, enabled);
}

/** What an order would bring now. A scheduled one has a price even while its market is closed. */
export function useProspectiveQuote({
  params,
  scheduledOrderType,
}: {
  params: PtlQuoteRequest | undefined;
  scheduledOrderType?: ScheduledOrderType;
}) {
  // Without an order the query is off, and this is only its key.
  const payload = { ...(params as PtlQuoteRequest), scheduled_order_type: scheduledOrderType };
  const quote = useGetProspectivePtlQuote({
    params: tradeRequest({ payload }),
    options: {
      enabled: params !== undefined,
      refetchInterval: PROSPECTIVE_REFRESH_MS,
      retry: defaultRetry,
    },
  });
  return withParsedError(quote);
}
