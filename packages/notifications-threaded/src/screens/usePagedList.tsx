/*
 * Joins the paging state of a query to the props that a list takes, so both screens load, fail,
 * page and refresh alike.
 */
import { PullToRefresh } from '@frontend/design-system-ui-kit-mobile';
import { usePullToRefresh, useRereadWhileShown } from '@frontend/hooks';
import { EmptyState, ErrorState, LoadingState } from '../components/states';
import type { Paging } from '../threads/queries';

/**
 * Loading is checked before failure, and "empty" is what remains when neither holds.
 */
function Placeholder({ paging }: { paging: Paging }) {
  if (paging.isLoading) return <LoadingState />;
  return paging.isError ? <ErrorState onRetry={paging.refetch} /> : <EmptyState />;
}

function NextPage({ paging }: { paging: Paging }) {
  if (paging.isFetchingNextPage) return <LoadingState size="small" />;
  return paging.isFetchNextPageError ? <ErrorState onRetry={paging.fetchNextPage} /> : null;
}

/** Keeps a list of notifications fresh, and gives it its states, its paging and its pull. */
export function usePagedList(paging: Paging, onPull?: () => void) {
  const pull = usePullToRefresh(() => {
    onPull?.();
    return paging.refetch();
  });
  useRereadWhileShown(paging.refetch);

  return {
    ListEmptyComponent: <Placeholder paging={paging} />,
    ListFooterComponent: <NextPage paging={paging} />,
    // After a failed page, scrolling doesn't ask again; the footer's retry does, and it calls
    // `fetchNextPage` directly.
    onEndReached() {
      if (!paging.isFetchNextPageError) paging.fetchNextPage();
    },
    refreshControl: <PullToRefresh {...pull} />,
  };
}
