import type { UseQueryResult } from '@tanstack/react-query';
import { useMemo, useRef } from 'react';

type QueryStatus = Pick<
  UseQueryResult,
  'isLoading' | 'isFetching' | 'isSuccess' | 'isError' | 'error' | 'errorUpdatedAt'
> & { refetch: () => unknown };

type MutationStatus = Pick<QueryStatus, 'isSuccess' | 'isError' | 'error'> & { isPending: boolean };

/** The result of a query or of a mutation. */
export type QueryResultLike<Data = unknown> = (QueryStatus | MutationStatus) & { data?: Data };

export type QueryResultOptimized<Data> = QueryStatus & { data: Data };

const doNothing = () => {};

/** Reads nothing ahead: the query cache renders a screen again only for what the screen has read. */
function readThrough<Data>(read: () => QueryResultLike, data: Data): QueryResultOptimized<Data> {
  const pick = <Value>(
    ofQuery: (query: QueryStatus) => Value,
    ofMutation: (mutation: MutationStatus) => Value,
  ) => {
    const result = read();
    return 'isFetching' in result ? ofQuery(result) : ofMutation(result);
  };
  return {
    data,
    get isLoading() {
      return pick(
        (query) => query.isLoading,
        (mutation) => mutation.isPending,
      );
    },
    get isFetching() {
      return pick(
        (query) => query.isFetching,
        (mutation) => mutation.isPending,
      );
    },
    get isSuccess() {
      return read().isSuccess;
    },
    get isError() {
      return read().isError;
    },
    get error() {
      return read().error;
    },
    get errorUpdatedAt() {
      return pick(
        (query) => query.errorUpdatedAt,
        () => 0,
      );
    },
    get refetch() {
      return pick(
        (query) => query.refetch,
        () => doNothing,
      );
    },
  };
}

export const getQueryResultOptimized = <Data>(
  result: QueryResultLike<Data>,
  data = result.data,
): QueryResultOptimized<Data | undefined> => readThrough(() => result, data);

/**
 * Data made from a query's result, in a record that changes only with the data. What else the
 * record tells is read from the latest result at that moment, and so never out of date.
 */
export function useQueryResultOptimized<Data>(
  result: QueryResultLike,
  data: Data,
): QueryResultOptimized<Data> {
  // The compiler takes no hook that writes a reference while it renders.
  'use no memo';
  const latest = useRef(result);
  latest.current = result;
  return useMemo(() => readThrough(() => latest.current, data), [data]);
}
