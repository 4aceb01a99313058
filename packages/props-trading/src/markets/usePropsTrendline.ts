/*
 * Queries a market's price history and hands on the closing prices as numbers. The caller's params
 * and options override the defaults, including `enabled`, which otherwise holds the query back
 * while the pair is empty.
 */
import { type getPairTickHistory, useGetPairTickHistory } from '@frontend/zweb-internal-handlers';
import type { UseQueryOptions } from '@tanstack/react-query';

const HOUR_MS = 3_600_000;

type Response = Awaited<ReturnType<typeof getPairTickHistory>>;

interface TrendlineOptions<Selected> {
  params?: Partial<Parameters<typeof getPairTickHistory>[0]>;
  options?: Omit<UseQueryOptions<Response, Error, Selected>, 'queryKey' | 'queryFn' | 'select'> & {
    select?: (closes: number[]) => Selected;
  };
}

/**
 * Without a result the list is empty, not undefined.
 */
const toCloses = ({ data }: Response): number[] =>
  (data.result?.data ?? []).map(({ close }) => Number(close));

/** The hourly closing prices of a market's last day. */
export const usePropsTrendline = <Selected = number[]>(
  pair: string,
  { params, options }: TrendlineOptions<Selected> = {},
) =>
  useGetPairTickHistory<Selected>({
    params: {
      ...params,
      path: { pair, ...params?.path },
      query: { asset_class: 'external_pair', interval: 60, count: 24, ...params?.query },
    },
    options: {
      gcTime: HOUR_MS,
      staleTime: HOUR_MS,
      enabled: pair !== '',
      ...options,
      // Stands after the spread options, since the caller's `select` takes the closes and must not
      // receive the raw response.
      select: (response) => {
        const closes = toCloses(response);
        return options?.select ? options.select(closes) : (closes as Selected);
      },
    },
  });
