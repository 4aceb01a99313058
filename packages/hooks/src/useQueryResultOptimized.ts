import type { UseQueryResult } from '@tanstack/react-query';
import { useMemo } from 'react';

type QueryStatus = Pick<
  UseQueryResult,
  'isLoading' | 'isFetching' | 'isSuccess' | 'isError' | 'error' | 'errorUpdatedAt'
> & { refetch: () => unknown };

type MutationStatus = Pick<QueryStatus, 'isSuccess' | 'isError' | 'error'> & { isPending: boolean };

/** The result of a query or of a mutation. */
export type QueryResultLike<Data = unknown> = (QueryStatus | MutationStatus) & { data?: Data };

export type QueryResultOptimized<Data> = QueryStatus & { data: Data };

const doNothing = () => {};

export function getQueryResultOptimized<Data>(
  result: QueryResultLike<Data>,
  data = result.data,
): QueryResultOptimized<Data | undefined> {
  const { isSuccess, isError, error } = result;
  if ('isFetching' in result) {
    const { isLoading, isFetching, errorUpdatedAt, refetch } = result;
    return { data, isLoading, isFetching, isSuccess, isError, error, errorUpdatedAt, refetch };
  }
  const { isPending } = result;
  return {
    data,
    isLoading: isPending,
    isFetching: isPending,
    isSuccess,
    isError,
    error,
    errorUpdatedAt: 0,
    refetch: doNothing,
  };
}

/**
 * Data made from a query's result, in a record that is another one whenever anything in it has
 * changed, and only then: so whatever is made of it may be kept by its identity.
 */
export function useQueryResultOptimized<Data>(
  result: QueryResultLike,
  data: Data,
): QueryResultOptimized<Data> {
  const { isLoading, isFetching, isSuccess, isError, error, errorUpdatedAt, refetch } =
    getQueryResultOptimized(result);
  return useMemo(
    () => ({ data, isLoading, isFetching, isSuccess, isError, error, errorUpdatedAt, refetch }),
    [data, isLoading, isFetching, isSuccess, isError, error, errorUpdatedAt, refetch],
  );
}
