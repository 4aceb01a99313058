/** The little of a query's result that decides what is shown. */
export interface QueryLike<Data> {
  data: Data | undefined;
  isError: boolean;
  /** It waits for the network. */
  isPaused?: boolean;
  isPending?: boolean;
  isFetchedAfterMount?: boolean;
  refetch: () => unknown;
}

/**
 * It has failed, and asks again. The cache forgets the failure meanwhile, so without this a screen
 * that also reads anew by itself would take away its message, and the button under a finger.
 */
export const isRetrying = ({
  isPending = false,
  isFetchedAfterMount = false,
}: QueryLike<unknown>) => isPending && isFetchedAfterMount;

type DataOf<Queries> = {
  [Name in keyof Queries]: Queries[Name] extends { data: infer Data }
    ? Exclude<Data, undefined>
    : never;
};

/** Several queries as one, which has data once all have. A retry asks only for what is missing. */
export function combineQueries<Queries extends Record<string, QueryLike<unknown>>>(
  queries: Queries,
): QueryLike<DataOf<Queries>> {
  const missing = Object.values(queries).filter(({ data }) => data === undefined);
  const isAnyRetrying = missing.some(isRetrying);
  const entries = Object.entries(queries).map(([name, { data }]) => [name, data]);
  return {
    data: missing.length === 0 ? Object.fromEntries(entries) : undefined,
    isError: missing.some(({ isError }) => isError),
    isPaused: missing.some(({ isPaused }) => isPaused),
    isPending: isAnyRetrying,
    isFetchedAfterMount: isAnyRetrying,
    refetch: () => Promise.all(missing.map((query) => query.refetch())),
  };
}
