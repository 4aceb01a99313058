import type { PtlQuoteV2Request } from '@frontend/zweb-internal-handlers';
import { type OrderOptions, useFirmQuote, useQuotedOrder } from '../execution/useQuotedOrder';
import { SINGLE } from '../execution/useQuoteExecution';
import { newPtlQuoteV2, newPtlQuoteV2CacheKeys } from '../operations';
import { tradeRequest } from '../request';

const NOTHING: PtlQuoteV2Request = { amounts: [], quotes: [], quote_type: 'sell' };

/** Sells several assets into one with a single confirmation. */
export function useSale(order = NOTHING, options: OrderOptions = {}) {
  const request = tradeRequest({ payload: order });
  const quote = useFirmQuote(
    newPtlQuoteV2CacheKeys(request),
    () => newPtlQuoteV2(request),
    (options.enabled ?? true) && order.amounts.length > 0,
  );
  return useQuotedOrder(SINGLE, quote, options);
}
