import { keepFailure } from '@frontend/hooks';

/** The little of a query's result that decides what is shown. */
export interface QueryLike<Data> {
  data: Data | undefined;
  isError: boolean;
  /** It waits for the network. */
  isPaused?: boolean;
  isPending?: boolean;
  isFetching?: boolean;
  failureCount?: number;
  isFetchedAfterMount?: boolean;
  errorUpdatedAt?: number;
  /** A part that its data can do without has failed. */
  isIncomplete?: boolean;
  refetch: () => unknown;
}

type Queries = Record<string, QueryLike<unknown>>;

/**
 * It has failed, and asks again. The cache forgets the failure meanwhile, so without this a screen
 * that also reads anew by itself would take away its message, and the button under a finger.
 */
export const isRetrying = ({
  isPending = false,
  isFetchedAfterMount = false,
}: QueryLike<unknown>) => isPending && isFetchedAfterMount;

type DataOf<Each> = {
  [Name in keyof Each]: Each[Name] extends { data: infer Data } ? Exclude<Data, undefined> : never;
};

const isMissing = ({ data }: QueryLike<unknown>) => data === undefined;

/**
 * Several queries as one, which has data once all that is needed has. What is only wanted is waited
 * for, and done without where it fails. A retry asks only for what is missing.
 */
export function combineQueries<
  Needed extends Queries,
  Wanted extends Queries = Record<never, never>,
>(needed: Needed, wanted?: Wanted): QueryLike<DataOf<Needed> & Partial<DataOf<Wanted>>> {
  const all = { ...needed, ...wanted };
  const missing = Object.values(all).filter(isMissing);
  const missed = Object.values(wanted ?? {}).filter(isMissing);
  const awaited = [
    ...Object.values(needed).filter(isMissing),
    ...missed.filter((query) => !keepFailure(query).isError),
  ];
  const isAnyRetrying = awaited.some(isRetrying);
  const entries = Object.entries(all).map(([name, { data }]) => [name, data]);
  return {
    data: awaited.length === 0 ? Object.fromEntries(entries) : undefined,
    isError: awaited.some(({ isError }) => isError),
    isPaused: awaited.some(({ isPaused }) => isPaused),
    isPending: isAnyRetrying,
    isFetchedAfterMount: isAnyRetrying,
    isIncomplete: missed.length > 0 || Object.values(all).some((query) => query.isIncomplete),
    refetch: () => Promise.all(missing.map((query) => query.refetch())),
  };
}
