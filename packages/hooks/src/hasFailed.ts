/** The little of a query's result that tells whether it has failed. */
export interface FailableQuery {
  data?: unknown;
  errorUpdatedAt: number;
}

/**
 * Whether there is nothing to go by, since the query has failed. The cache forgets a failure while it
 * asks again, so whoever only does without the answer goes by this, or would have to wait once more.
 */
export const hasFailed = ({ data, errorUpdatedAt }: FailableQuery): boolean =>
  data === undefined && errorUpdatedAt > 0;
