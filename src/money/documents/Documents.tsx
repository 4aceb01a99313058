/*
 * Lists the reports of one type and loads further pages as the customer scrolls. Before the first
 * page is there it shows skeletons, or the failure with a retry; afterwards a failure concerns the
 * next page alone and appears below the rows.
 */
import {
  FailureMessage,
  Layout,
  LoadingSpinner,
  Screen,
} from '@frontend/design-system-ui-kit-mobile';
import { useInfiniteListReports } from '@frontend/portfolio-sdk';
import { DocumentListItem } from './DocumentListItem';
import { DocumentsEmptyState } from './DocumentsEmptyState';
import type { ReportType } from './reportType';

const DEFAULT_DOCUMENT_ITEMS_PER_PAGE = 12;

const skeleton = (
  <Layout>
    <DocumentListItem />
    <DocumentListItem />
    <DocumentListItem />
  </Layout>
);

export function Documents({ reportType }: { reportType: ReportType }) {
  const list = useInfiniteListReports({
    query: { type: reportType, limit: DEFAULT_DOCUMENT_ITEMS_PER_PAGE },
  });
  const { data, hasNextPage, isFetching, isFetchNextPageError, fetchNextPage, refetch } = list;
  // A paused query, as when the device is offline, counts as failed; otherwise the skeletons would
  // stay until the connection returns.
  const hasFailed = !data && (list.isError || list.isPaused);
  // With `cancelRefetch: false` a call during a running fetch leaves that fetch alone instead of
  // starting over.
  const loadMore = () => void fetchNextPage({ cancelRefetch: false });
  const end = isFetchNextPageError ? (
    <FailureMessage isRetrying={isFetching} onRetry={loadMore} />
  ) : (
    <Layout align="center" spacingVertical={5}>
      <LoadingSpinner />
    </Layout>
  );
  // After a failed page, reaching the end loads nothing more by itself; the retry in the footer
  // does.
  return (
    <Screen.FlatList
      data={data?.pages.flatMap((page) => page.data.data) ?? []}
      keyExtractor={({ id }) => id}
      ListEmptyComponent={
        data || hasFailed ? (
          <DocumentsEmptyState
            isError={hasFailed}
            onRetry={() => void refetch()}
            variant={reportType}
          />
        ) : (
          skeleton
        )
      }
      ListFooterComponent={hasNextPage ? end : null}
      onEndReached={() => hasNextPage && !isFetchNextPageError && loadMore()}
      onEndReachedThreshold={0.5}
      renderItem={({ item }) => <DocumentListItem data={item} />}
      testID="Documents"
    />
  );
}
