import type { UseQueryResult } from '@tanstack/react-query';
import { useMemo, useRef } from 'react';

type ResultStatus = Pick<
  UseQueryResult,
  'isLoading' | 'isFetching' | 'isSuccess' | 'isError' | 'error' | 'errorUpdatedAt' | 'refetch'
>;

/**
 * Data made from a query's result, in a record that changes only with the data. What else the
 * record tells is read from the latest result at that moment, and so never out of date.
 */
export function useQueryResultOptimized<Data>(
  result: ResultStatus,
  data: Data,
): ResultStatus & { data: Data } {
  // The compiler takes no hook that writes a reference while it renders.
  'use no memo';
  const latest = useRef(result);
  latest.current = result;

  return useMemo(
    () => ({
      data,
      get isLoading() {
        return latest.current.isLoading;
      },
      get isFetching() {
        return latest.current.isFetching;
      },
      get isSuccess() {
        return latest.current.isSuccess;
      },
      get isError() {
        return latest.current.isError;
      },
      get error() {
        return latest.current.error;
      },
      get errorUpdatedAt() {
        return latest.current.errorUpdatedAt;
      },
      get refetch() {
        return latest.current.refetch;
      },
    }),
    [data],
  );
}
