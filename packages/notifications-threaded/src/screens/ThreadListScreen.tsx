/*
 * The inbox: a paged list of threads, headed by an optional app update notice, a summary with
 * "Clear all", and the content cards. Threads and cards come from two separate sources, which meet
 * here in the unread count, in clearing, in pull to refresh and in the choice of the empty state.
 * A press on a row is tracked and then handed to the app's navigation.
 */
import { Button, Layout, Screen, Text } from '@frontend/design-system-ui-kit-mobile';
import { notificationTracking } from '@frontend/notifications';
import { ContentCards, dismissForGood } from '../cards/ContentCards';
import { countUnreadCards } from '../cards/cardFacts';
import { type ContentCardFeed, useContentCards } from '../cards/useContentCards';
import { ThreadRow } from '../components/ThreadRow';
import { useNotificationThreadsConfig } from '../config';
import { useTranslation } from '../texts';
import { useClearAllNotifications } from '../threads/actions';
import { useThreads } from '../threads/queries';
import type { Thread } from '../threads/threads';
import { trackingPlan } from '../tracking';
import { confirmDeletion, showDeletionFailure } from './confirmDeletion';
import { InboxHeader } from './InboxHeader';
import { usePagedList } from './usePagedList';

function Summary({ threads, feed }: { threads: Thread[]; feed: ContentCardFeed }) {
  const { t } = useTranslation();
  const { clearAll, isClearing } = useClearAllNotifications();
  const cards = feed.notDismissedContentCards;
  // Cards alone don't bring up the summary, and so don't offer "Clear all".
  if (threads.length === 0) return null;

  // The sum starts from the unread cards: 1 card and threads with 2 and 0 unread make 3.
  const count = threads.reduce((sum, thread) => sum + thread.unreadCount, countUnreadCards(cards));
  // The mutation takes no input, so `undefined` holds its place before the callbacks.
  const clear = () =>
    clearAll(undefined, {
      // Cards are dismissed one by one, and only after the threads were cleared, so a failed
      // request leaves them standing.
      onSuccess() {
        for (const card of cards) dismissForGood(card, feed);
        void trackingPlan.notificationsCleared();
      },
      onError: showDeletionFailure,
    });

  return (
    <Layout align="center" horizontal justify="between" spacingBottom={4} spacingTop={2}>
      <Text tone="neutral" type="body2">
        {count > 0
          ? t('NOTIFICATIONS_THREADED.UNREAD', { count })
          : t('NOTIFICATIONS_THREADED.ALL_READ')}
      </Text>
      <Button
        emphasis="low"
        loading={isClearing}
        size="sm"
        text={t('NOTIFICATIONS_THREADED.CLEAR_ALL')}
        onPress={() => confirmDeletion('CLEAR_ALL', clear)}
      />
    </Layout>
  );
}

function ThreadList() {
  const { isEnabled, appUpdateNotification, navigation } = useNotificationThreadsConfig();
  const { threads, ...paging } = useThreads({ enabled: isEnabled });
  const feed = useContentCards();
  const list = usePagedList(paging, feed.refetch);
  // With cards in the header, "Nothing new" below them would be wrong, so the empty state is
  // dropped. While loading or after an error it stays, since there the placeholder tells of the
  // threads. The override must follow the `list` spread to take effect.
  const hasOnlyCards =
    feed.notDismissedContentCards.length > 0 && !paging.isLoading && !paging.isError;

  function open(thread: Thread) {
    void trackingPlan.notificationThreadOpened({
      category: notificationTracking.getPushNotificationCategory(thread.scope),
      context: notificationTracking.getNotificationContext(thread.scope),
    });
    navigation.onThreadPress(thread);
  }

  return (
    <Screen.FlatList
      {...list}
      {...(hasOnlyCards && { ListEmptyComponent: null })}
      data={threads}
      keyExtractor={({ threadId }) => threadId}
      ListHeaderComponent={
        <>
          {appUpdateNotification}
          <Summary feed={feed} threads={threads} />
          <ContentCards feed={feed} />
        </>
      }
      renderItem={({ item }) => <ThreadRow thread={item} onPress={() => open(item)} />}
    />
  );
}

export function ThreadListScreen() {
  const { hideHeader, navigation } = useNotificationThreadsConfig();
  // Inside a screen of the app's, the bare list is returned without a `Screen` of its own.
  if (hideHeader) return <ThreadList />;
  return (
    <Screen
      header={
        <InboxHeader onBack={navigation.onBackPress} onSettingsPress={navigation.onSettingsPress} />
      }
      spacingHorizontal={5}
      testID="ThreadListScreen"
    >
      <ThreadList />
    </Screen>
  );
}
