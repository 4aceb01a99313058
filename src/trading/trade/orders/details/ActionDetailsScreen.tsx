/*
 * Shows one scheduled order with its facts, statistics and past runs, and offers to edit, resume
 * or cancel it while it is open. The order from the route is drawn at once and gives way to the
 * queried one when that arrives. Order and runs are separate queries, reread together while the
 * screen is shown. The one `runs` object feeds the list, the statistics and the list's footer, so
 * paging, loading and failure are judged from the same state.
 */
import { flows, sanitizeScheduledAction } from '@frontend/cts-core';
import {
  Button,
  ErrorBoundary,
  FailureMessage,
  Layout,
  LoadingSpinner,
  Screen,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { useRereadWhileShown } from '@frontend/hooks';
import { useRootNavigation, useRouteParams } from '../../../../base/navigation';
import { ActionFacts } from './ActionFacts';
import { ActionSummary } from './ActionSummary';
import { OccurrenceRow } from './OccurrenceRow';
import { OrderStatistics } from './OrderStatistics';
import { useTranslation } from './texts';
import { useEditOrder } from './useEditOrder';
import { useScheduledActionHistory } from './useScheduledActionHistory';

function HistoryEnd({ runs }: { runs: ReturnType<typeof useScheduledActionHistory> }) {
  const { t } = useTranslation();
  const { data, history, isError, isFetching, hasNextPage, fetchNextPage, refetch } = runs;
  // A failure matters here only if nothing was loaded or a further page is still to come. When a
  // complete list fails to reread, its rows stay without a message. The retry fetches the next
  // page if there is data, and starts from the beginning if there is none.
  if (isError && (!data || hasNextPage)) {
    const retry = data ? fetchNextPage : refetch;
    return <FailureMessage isRetrying={isFetching} onRetry={() => void retry()} />;
  }
  if (!data || (hasNextPage && isFetching)) {
    return (
      <Layout align="center" spacingVertical={5}>
        <LoadingSpinner />
      </Layout>
    );
  }
  return history.length > 0 ? null : (
    <Text spacingVertical={3} tone="neutral" type="body2">
      {t('ORDER_DETAILS.HISTORY.EMPTY')}
    </Text>
  );
}

export function ActionDetailsScreen() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { action: given } = useRouteParams<'ActionDetails'>();
  const current = flows.scheduled.useGetScheduledAction({ id: given.id });
  // The route's order also remains in use if the query fails, so the code below has an order on
  // every render.
  const action = current.data ? sanitizeScheduledAction(current.data) : given;
  const runs = useScheduledActionHistory(action.id);
  const edit = useEditOrder(action);
  useRereadWhileShown(() => {
    // With `cancelRefetch: false` a request already under way is left to finish instead of being
    // started again.
    void current.refetch({ cancelRefetch: false });
    void runs.refetch({ cancelRefetch: false });
  });

  const { status, trigger } = action;
  const isOpen = status === 'active' || status === 'paused';
  const isRecurring = trigger.type === 'time';
  // They are waited for only until the first runs are there, which may come without.
  const areStatisticsDue = !runs.data && !runs.isError;
  // Known statistics show only after at least one execution, so 0 hides the cards. Until the first
  // runs arrive the cards are drawn as placeholders, and a failed first load drops them.
  const hasStatistics = runs.statistics ? runs.statistics.executions > 0 : areStatisticsDue;
  const buttons = (
    <Layout gap={2} spacingBottom={3} spacingHorizontal={5} spacingTop={3}>
      {trigger.type !== 'market_open' && (
        <Button
          size="xxl"
          text={t(status === 'paused' ? 'ORDER_DETAILS.RESUME' : 'ORDER_DETAILS.EDIT')}
          onPress={edit}
        />
      )}
      <Button
        emphasis={trigger.type === 'market_open' ? 'medium' : 'none'}
        size="xxl"
        text={t(isRecurring ? 'ORDER_DETAILS.CANCEL_RECURRING' : 'ORDER_DETAILS.CANCEL')}
        tone="negative"
        onPress={() => navigation.navigate('ConfirmCancelOrderPanel', { action, fromSwipe: false })}
      />
    </Layout>
  );
  return (
    <Screen
      footer={isOpen && buttons}
      header={
        <Screen.NavBar title={t(`ORDER_DETAILS.KIND.${trigger.type}`)} onBack={navigation.goBack} />
      }
      scrollable
      spacingHorizontal={5}
      testID="ActionDetailsScreen"
    >
      <Screen.FlatList
        data={runs.history}
        keyExtractor={({ id }) => id}
        ListFooterComponent={isRecurring ? <HistoryEnd runs={runs} /> : null}
        ListHeaderComponent={
          <Layout gap={5}>
            <ActionSummary action={action} onEdit={edit} />
            {isRecurring && hasStatistics && (
              <ErrorBoundary name="Order statistics">
                <OrderStatistics action={action} statistics={runs.statistics} />
              </ErrorBoundary>
            )}
            <ActionFacts action={action} />
            {(isRecurring || runs.history.length > 0) && (
              <Text accessibilityRole="header" spacingVertical={2} type="heading6">
                {t('ORDER_DETAILS.HISTORY.TITLE')}
              </Text>
            )}
          </Layout>
        }
        renderItem={({ item }) => <OccurrenceRow action={action} occurrence={item} />}
        onEndReached={() => {
          // Without the error check, scrolling at the end would keep repeating a failed page.
          // After a failure only the retry button in the footer asks again.
          if (runs.hasNextPage && !runs.isFetching && !runs.isError) void runs.fetchNextPage();
        }}
      />
    </Screen>
  );
}
