/*
 * Waits until the margin in the active form has stopped changing, asks for a prospective price and
 * writes it with a loading flag to `futuresOrdersStore$`, where `useConversionQuote` finds its
 * first price.
 */
import { useTap } from '@frontend/app-core';
import { useProspectiveQuote } from '@frontend/cts-core';
import { useDebouncedValue } from '@frontend/hooks';
import { useEffect } from 'react';
import { futuresOrdersStore$ } from '../futuresOrdersStore';
import { toDraftQuote, toDraftRequest } from './quoteRequests';

const TYPING_PAUSE_MS = 400;

/** Keeps the order's store told of what its margin costs, while the amount is typed. */
export function useDraftQuote() {
  const { paymentMethod, initialMargin } = useTap(futuresOrdersStore$.activeForm);
  const settled = useDebouncedValue(initialMargin, TYPING_PAUSE_MS);
  const isTyping = settled !== initialMargin;
  const request = toDraftRequest(paymentMethod, settled);
  // Asks about the amount as typed, not as settled. After 5 becomes 50, `settled` is still 5 for
  // 400 ms: a price is needed, `quote` is empty, so `isLoading` is already true.
  const isNeeded = toDraftRequest(paymentMethod, initialMargin) !== undefined;
  const { data, error, isFetching, refetch } = useProspectiveQuote({
    params: isTyping ? undefined : request,
  });
  const quote = isNeeded && !isTyping && data && paymentMethod ? data : undefined;
  const isLoading = isNeeded && !quote && !error;
  useEffect(() => {
    // Null clears the former price, so the store never keeps one for an older amount.
    const next = quote && paymentMethod ? toDraftQuote(paymentMethod, quote) : null;
    futuresOrdersStore$.conversionQuote.set(next);
    futuresOrdersStore$.conversionQuoteLoading.set(isLoading);
  }, [quote, paymentMethod, isLoading]);
  return { isLoading, error: isNeeded ? error : null, isRetrying: isFetching, refetch };
}
