/*
 * Wraps two list queries so that callers receive a Map instead of the raw response. Each hook
 * merges the caller's params and options over its defaults, and `useSelect` first builds the Map
 * and then applies the caller's own `select` to it. The types keep query key and function out of
 * the caller's hands.
 */
import { useMemoizedValue } from '@frontend/hooks';
import {
  type ExternalMarket,
  type ExternalPair,
  type getAllExternalMarkets,
  type getExternalPairs,
  useGetExternalPairs as useExternalPairs,
} from '@frontend/zweb-internal-handlers';
import type { UseQueryOptions } from '@tanstack/react-query';
import { useCallback } from 'react';
import { defaultRetry } from '../defaultRetry';
import { useGetAllExternalMarkets as useAllExternalMarkets } from '../operations';

const STALE_TIME = 300_000;
/**
 * Spread before the caller's options, so each of them can be overridden for a single use.
 */
const DEFAULTS = { staleTime: STALE_TIME, retry: defaultRetry };

type ResponseOf<Call extends (...request: never) => Promise<unknown>> = Awaited<ReturnType<Call>>;

type Args<Call extends (...request: never) => Promise<unknown>, Entries, Selected> = {
  params?: Parameters<Call>[0];
  options?: Omit<
    UseQueryOptions<ResponseOf<Call>, Error, Selected>,
    'queryKey' | 'queryFn' | 'select'
  > & { select?: (entries: Entries) => Selected };
};

/** The same function for as long as the caller's own, so that the cache needn't select anew. */
const useSelect = <Response, Entries, Selected>(
  toMap: (response: Response) => Entries,
  select: ((entries: Entries) => Selected) | undefined,
) =>
  useCallback(
    (response: Response) => {
      const entries = toMap(response);
      // The cast holds as long as `Selected` is left at its default when no `select` is given;
      // nothing checks this at run time.
      return select ? select(entries) : (entries as unknown as Selected);
    },
    [toMap, select],
  );

export type ExternalMarkets = Map<string, ExternalMarket>;
export type ExternalPairs = Map<string, ExternalPair>;

/**
 * A response without a result gives an empty Map. Of two entries with one symbol the later wins,
 * in the place of the earlier.
 */
const toMarkets = ({ data }: ResponseOf<typeof getAllExternalMarkets>): ExternalMarkets =>
  new Map((data.result?.data ?? []).map((market) => [market.symbol, market]));

const toPairs = ({ data }: ResponseOf<typeof getExternalPairs>): ExternalPairs =>
  new Map((data.result?.pairs ?? []).map((pair) => [pair.name, pair]));

/** The tradable markets by their symbols, in the backend's order. */
export function useGetAllExternalMarkets<Selected = ExternalMarkets>(
  args: Args<typeof getAllExternalMarkets, ExternalMarkets, Selected> = {},
) {
  const { params, options } = useMemoizedValue(args);
  // The query is merged field by field: a caller who sets `page_size` still gets `tradable: true`.
  // `select` comes last, because the caller's own expects the Map and not the response.
  return useAllExternalMarkets<Selected>({
    params: { ...params, query: { tradable: true, page_size: 200, ...params?.query } },
    options: { ...DEFAULTS, ...options, select: useSelect(toMarkets, args.options?.select) },
  });
}

/** The markets by name, with the lots in which they are traded. */
export function useGetExternalPairs<Selected = ExternalPairs>(
  args: Args<typeof getExternalPairs, ExternalPairs, Selected> = {},
) {
  const { params, options } = useMemoizedValue(args);
  return useExternalPairs<Selected>({
    params,
    options: { ...DEFAULTS, ...options, select: useSelect(toPairs, args.options?.select) },
  });
}
