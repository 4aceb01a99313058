/**
 * Whether what these queries say is being read anew. A "no" among their answers is then no answer yet:
 * just before, the customer may have done what it asks for. Where reading fails, the earlier answer stands.
 */
export const isAskedAnew = (
  ...queries: readonly { isFetching?: boolean; failureCount?: number }[]
): boolean =>
  queries.some(({ isFetching = false, failureCount = 0 }) => isFetching && failureCount === 0);
