interface FailableQuery {
  data?: unknown;
  isError?: boolean;
  isLoading?: boolean;
  errorUpdatedAt?: number;
  refetch: unknown;
}

/**
 * The query as one that has failed until there is an answer. The cache forgets the failure while it
 * asks again, and whoever does without the answer would have to wait once more.
 */
export function keepFailure<Query extends FailableQuery>(query: Query) {
  const { isLoading = false, errorUpdatedAt = 0 } = query;
  const data: Query['data'] = query.data;
  const refetch: Query['refetch'] = query.refetch;
  const isError = data === undefined && (query.isError === true || errorUpdatedAt > 0);
  return { data, isError, isLoading: isLoading && !isError, refetch };
}
