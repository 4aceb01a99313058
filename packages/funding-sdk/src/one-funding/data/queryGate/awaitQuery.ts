import {
  type QueryClient,
  type QueryKey,
  QueryObserver,
  type QueryObserverOptions,
  type QueryObserverResult,
  type QueryObserverSuccessResult,
} from '@tanstack/react-query';

const EXTRA_FETCHES = 3;

export type AwaitedOptions<Answer, Selected> = QueryObserverOptions<
  Answer,
  Error,
  Selected,
  Answer,
  QueryKey
>;

/**
 * One successful result of a query, through the cache. With `acceptStale` any cached answer will
 * do and the first failure is final; without it the answer must be fresh, and is asked for again.
 */
export function awaitQuery<Answer, Selected>(
  queryClient: QueryClient,
  options: AwaitedOptions<Answer, Selected>,
  { acceptStale }: { acceptStale: boolean },
): Promise<QueryObserverSuccessResult<Selected>> {
  const observer = new QueryObserver(queryClient, options);
  const isGood = (
    result: QueryObserverResult<Selected>,
  ): result is QueryObserverSuccessResult<Selected> =>
    result.isSuccess && (acceptStale || !result.isStale);
  const current = observer.getCurrentResult();
  if (isGood(current)) return Promise.resolve(current);

  return new Promise((resolve, reject) => {
    let fetchesLeft = acceptStale ? 0 : EXTRA_FETCHES;
    let isSettled = false;
    const settle = (finish: () => void) => {
      isSettled = true;
      finish();
      setTimeout(() => unsubscribe());
    };

    if (!current.isFetching) void observer.refetch();
    const unsubscribe = observer.subscribe((result) => {
      if (isSettled) return;
      if (isGood(result)) return settle(() => resolve(result));
      if (result.fetchStatus !== 'idle') return;
      if (result.error && fetchesLeft === 0) return settle(() => reject(result.error));
      if (result.error) fetchesLeft -= 1;
      void observer.refetch();
    });
  });
}
