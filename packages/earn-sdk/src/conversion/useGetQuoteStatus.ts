/*
 * Polls the status of an instant-trade quote through a query. The answer is unwrapped in select,
 * which can hand it on to the caller's own select, while the decision to stop polling reads the
 * raw query state and so doesn't depend on what the caller selects.
 */
import { queryRequestParam, queryRetry } from '@frontend/app-core';
import { extractQuoteStatusFromQueryData, isTerminalQuoteStatus } from '@frontend/cts-core';
import {
  type QuoteStatus,
  selectResult,
  type statusPtlQuoteV2,
  useStatusPtlQuoteV2,
} from '@frontend/zweb-internal-handlers';
import { isZwebRequestError } from '@frontend/zweb-request';
import { useCallback } from 'react';
import type { AnswerOf } from '../queries/types';
import { requestOptions } from '../requestOptions';

const POLL_INTERVAL_MS = 5000;

interface Settings<Selected> {
  select?: (status: QuoteStatus) => Selected;
  enabled?: boolean;
  /** In milliseconds. */
  refetchInterval?: number;
}

/**
 * An error of another kind, or one without a response, counts as status 0, so polling goes on
 * after a lost connection or a 500 but stops after a 404.
 */
function isRefused(error: unknown): boolean {
  const status = isZwebRequestError(error) ? (error.response?.status ?? 0) : 0;
  return status >= 400 && status <= 499;
}

/** Follows an instant-trade quote until it has ended, or the backend refuses to tell. */
export function useGetQuoteStatus<Selected = QuoteStatus>(
  quote: { quote_id?: string } | undefined,
  {
    select: selectFurther,
    enabled = true,
    refetchInterval = POLL_INTERVAL_MS,
  }: Settings<Selected> = {},
) {
  const quoteId = quote?.quote_id ?? '';
  // Keeps its identity while the caller's select does; an inline select is a new function on each
  // render and makes the query select again.
  const select = useCallback(
    (answer: AnswerOf<typeof statusPtlQuoteV2>) => {
      const status = selectResult(answer);
      return selectFurther ? selectFurther(status) : (status as Selected);
    },
    [selectFurther],
  );
  return useStatusPtlQuoteV2<Selected>({
    params: { path: { quoteId }, query: queryRequestParam, options: requestOptions },
    options: {
      enabled: enabled && quoteId !== '',
      select,
      retry: queryRetry,
      refetchInterval: ({ state }) =>
        isTerminalQuoteStatus(extractQuoteStatusFromQueryData(state.data)) || isRefused(state.error)
          ? false
          : refetchInterval,
    },
  });
}
