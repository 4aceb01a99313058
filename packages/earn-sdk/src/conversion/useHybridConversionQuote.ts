/*
 * Requests quotes that convert several assets into one target asset. useGetHybridConversions turns
 * amounts by asset into a payload and hands it to useHybridPtlConversionMutation, which adds the
 * account and the preferred asset, sends the request and keeps the answer as mutation data. Once a
 * quote has arrived, the cache entries for that request are invalidated.
 */
import { toPlainText } from '@frontend/formatting-core';
import {
  hybridQuoteConversion,
  hybridQuoteConversionCacheKeys,
  invalidateOperations,
  type PtlQuoteV2Request,
} from '@frontend/zweb-internal-handlers';
import { type UseMutationOptions, useMutation, useQueryClient } from '@tanstack/react-query';
import { useAccountId } from '../EarnSDKProvider';
import type { AnswerOf } from '../queries/types';
import { requestOptions } from '../requestOptions';

type QuoteAnswer = AnswerOf<typeof hybridQuoteConversion>['data'];

interface Variables {
  payload: Omit<PtlQuoteV2Request, 'quote_type'> & { quote_type?: string };
}

/** Asks for the quote that turns several assets into the one of a vault. */
export function useHybridPtlConversionMutation({
  onSuccess,
  ...options
}: UseMutationOptions<QuoteAnswer, Error, Variables> = {}) {
  const queryClient = useQueryClient();
  const accountId = useAccountId();

  // Builds both the request and its cache keys, so the two stay in step. An unknown account or a
  // missing target is left out, and so is the whole query when neither is there.
  function toRequest({ payload }: Variables) {
    const [into] = payload.quotes;
    const query = {
      ...(accountId !== null && { account_id: accountId }),
      ...(into && { preferred_asset_name: into.asset }),
    };
    return {
      payload: { ...payload, quote_type: payload.quote_type ?? 'sell' },
      ...(Object.keys(query).length > 0 && { query }),
    };
  }

  return useMutation<QuoteAnswer, Error, Variables>({
    mutationFn: async (variables) => {
      const answer = await hybridQuoteConversion({
        ...toRequest(variables),
        options: requestOptions,
      });
      return answer.data;
    },
    // The caller's onSuccess is taken out of the options above; left in, the spread below would
    // replace this handler and nothing would be invalidated. The invalidation is not awaited, so
    // the caller's handler starts without waiting for it.
    onSuccess(result, variables, ...context) {
      void invalidateOperations(queryClient, [
        hybridQuoteConversionCacheKeys(toRequest(variables)),
      ]);
      return onSuccess?.(result, variables, ...context);
    },
    ...options,
  });
}

interface Args {
  /** What the others are converted into. */
  targetAsset: string;
  quoteType?: string;
}

export function useGetHybridConversions({ targetAsset, quoteType = 'sell' }: Args) {
  const { mutate, reset, isPending, isError, data } = useHybridPtlConversionMutation();

  /** By asset, the amount of it that is to be used. */
  function getHybridConversions(amounts: Readonly<Record<string, number>>): void {
    // Amounts of 0 or less are dropped here, so they reach neither the check below nor the
    // request.
    const used = Object.entries(amounts).filter(([, amount]) => amount > 0);
    // The target's own amount needs no conversion.
    if (used.every(([asset]) => asset === targetAsset)) {
      // Clears a quote for earlier amounts. An empty list passes the check as well, so deselecting
      // everything ends here too.
      reset();
      return;
    }
    mutate({
      payload: {
        amounts: used.map(([asset, amount]) => ({ asset, amount: toPlainText(amount) ?? '' })),
        quote_type: quoteType,
        quotes: [{ asset: targetAsset }],
      },
    });
  }

  return {
    getHybridConversions,
    isLoading: isPending,
    isInitialLoading: isPending && !data,
    hasError: isError,
    conversionData: data,
  };
}
