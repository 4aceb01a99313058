import { selectResult } from '@frontend/zweb-internal-handlers';
import { useQuery, useQueryClient } from '@tanstack/react-query';
import { BULK, type ExecutionOptions, useQuoteExecution } from '../execution/useQuoteExecution';
import { defaultRetry } from '../makeRetry';
import { newBulkPtlQuote, newBulkPtlQuoteCacheKeys } from '../operations';
import { tradeRequest } from '../request';

export interface BulkOrder {
  spend_assets: readonly { asset: string; amount?: string }[];
  receive_asset?: string;
}

/** One quote for turning several assets into another; `reset` gets a new one. */
export function useGetBulkQuote({
  params: { payload },
  options: { enabled = true } = {},
}: {
  params: { payload: BulkOrder };
  options?: { enabled?: boolean };
}) {
  const queryClient = useQueryClient();
  const { spend_assets, receive_asset } = payload;
  const isValid = spend_assets.length > 0 && Boolean(receive_asset);
  const receive_assets = receive_asset ? [{ asset: receive_asset }] : [];
  const request = tradeRequest({ payload: { spend_assets, receive_assets } });
  const queryKey = newBulkPtlQuoteCacheKeys(request);
  const quote = useQuery({
    queryKey,
    queryFn({ signal }) {
      if (!isValid) throw new Error('invalid parameters');
      return newBulkPtlQuote({ ...request, options: { ...request.options, signal } });
    },
    enabled: enabled && isValid,
    // The customer confirms the figures that they have read. Kept for a later screen, a quote that
    // was executed would answer a new confirmation with its old success.
    staleTime: Number.POSITIVE_INFINITY,
    gcTime: 0,
    refetchOnWindowFocus: false,
    retry: defaultRetry,
    select: (answer) => selectResult(answer),
  });
  return { ...quote, isValid, reset: () => queryClient.resetQueries({ queryKey, exact: true }) };
}

export const useExecuteBulkQuote = (options?: ExecutionOptions) => useQuoteExecution(BULK, options);
