/*
 * Types for data that arrives later, for one value and for several queries merged into one.
 */
import type { QueryResultLike } from '@frontend/hooks';

export interface AsyncValue<Data> {
  data: Data | undefined;
  isLoading: boolean;
  isSuccess?: boolean;
  isError?: boolean;
  error?: unknown;
}

/**
 * Forces an entry for each query name, which `queries` then relaxes with `Partial`.
 */
type ByQuery<Name extends string, Value> = Record<Name, Value>;

/** Several queries as one result. No query may be named `ANY` or `ALL`. */
export interface QueryResultCombined<Data, Name extends string = string> {
  data: Data;
  queries: Partial<ByQuery<Name, QueryResultLike>>;
  isLoading: ByQuery<Name, boolean> & { ANY: boolean };
  isFetching: ByQuery<Name, boolean> & { ANY: boolean };
  /**
   * Success is summed up over all queries, the other states over any, so one failure is enough to
   * rule out `ALL`.
   */
  isSuccess: ByQuery<Name, boolean> & { ALL: boolean };
  isError: ByQuery<Name, boolean> & { ANY: boolean };
  error: ByQuery<Name, unknown> & { ANY: unknown };
  errorUpdatedAt: ByQuery<Name, number | undefined> & { ANY: number | undefined };
  refetch: ByQuery<Name, () => unknown>;
}
