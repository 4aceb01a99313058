import { type QuoteExecution, selectResult } from '@frontend/zweb-internal-handlers';
import type { LegacyBody, ZwebResponse } from '@frontend/zweb-request';
import { type QueryKey, useQuery } from '@tanstack/react-query';
import { useEffect, useId } from 'react';
import { withParsedError } from '../data/getPtlQuoteLimits';
import { defaultRetry } from '../makeRetry';
import { pollUntilQuoteEnds } from '../quoteStatus';
import { tradeRequest } from '../request';
import { type ExecutionOptions, type QuoteKind, useQuoteExecution } from './useQuoteExecution';

export interface OrderOptions extends ExecutionOptions {
  enabled?: boolean;
}

/**
 * A quote that can be executed belongs to one screen, and changes only by `refetch`: the customer
 * confirms the figures that they have read.
 */
export function useFirmQuote<Quote>(
  key: QueryKey,
  fetchQuote: () => Promise<ZwebResponse<LegacyBody<Quote>>>,
  enabled: boolean,
) {
  const quote = useQuery({
    queryKey: [...key, useId()],
    queryFn: fetchQuote,
    select: selectResult<Quote>,
    enabled,
    staleTime: 'static',
    gcTime: 0,
    retry: defaultRetry,
  });
  return withParsedError(quote);
}

/** Follows a quote from its arrival, and executes it when asked. */
export function useQuotedOrder<Query extends { data?: { quote_id: string } }>(
  kind: QuoteKind,
  quote: Query,
  { enabled = true, onOutcome }: OrderOptions,
) {
  const quoteId = quote.data?.quote_id;
  const execution = useQuoteExecution(kind, { onOutcome });
  const { state, getState, reset } = execution;
  const { useStatus } = kind;
  const isWaiting = state.status === 'idle' || state.status === 'failed';
  const { data: followed } = useStatus({
    params: tradeRequest({ path: { quoteId: quoteId ?? '' } }),
    options: {
      enabled: enabled && isWaiting && quoteId !== undefined,
      refetchInterval: pollUntilQuoteEnds,
      retry: defaultRetry,
    },
  });

  // The last quote's failure says nothing of a new one.
  useEffect(() => {
    if (quoteId && getState().status === 'failed') reset();
  }, [quoteId, getState, reset]);

  const quoteStatus = state.status === 'succeeded' ? state.result.status : followed?.status;
  return {
    quote: {
      ...quote,
      quoteStatus,
      /** It ran out before the customer confirmed it. */
      isExpired: isWaiting && quoteStatus === 'QuoteCancelled',
    },
    execute: {
      ...execution,
      /** Does nothing without a quote, or once it has been sent. */
      submit: async (payment: QuoteExecution = { funding_type: 'balance' }) =>
        quoteId === undefined ? undefined : execution.submit({ quoteId, payment }),
    },
  };
}
