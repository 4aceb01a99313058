/*
 * Shows the notifications without tabs, as the threaded list or as rows that lead to their target,
 * depending on an experiment. Both sit under one provider, from whose config `LatestNotifications`
 * takes its navigation and the app update notice. One query feeds its rows, its paging and its
 * placeholder.
 */
import { Screen } from '@frontend/design-system-ui-kit-mobile';
import { useListUserNotificationsInfiniteQuery } from '@frontend/notifications';
import {
  ContentCards,
  describePaging,
  hasDestination,
  InboxHeader,
  LoadingState,
  NotificationThreadsProvider,
  type Paging,
  type Thread,
  ThreadListScreen,
  ThreadRow,
  useContentCards,
  useNotificationsThreadedExperiment,
  useNotificationThreadsConfig,
  usePagedList,
  useThreadActions,
  useThreadsOfPages,
} from '@frontend/notifications-threaded';
import { useTranslation } from '../texts';
import { InfoContainer, Variant } from './InfoContainer';
import { useInboxConfig } from './useInboxConfig';

/**
 * Stands in while the list has no rows. Loading is checked before failure, and failure before
 * emptiness. Content cards sit above the rows, so if there are cards, the message that there is
 * nothing is left out.
 */
function Placeholder({ paging, hasCards }: { paging: Paging; hasCards: boolean }) {
  const { t } = useTranslation();
  if (paging.isLoading) return <LoadingState />;
  if (!paging.isError) return hasCards ? null : <InfoContainer variant={Variant.EMPTY} />;
  const retry = { text: t('NOTIFICATIONS.RETRY'), onPress: () => void paging.refetch() };
  return <InfoContainer action={retry} variant={Variant.ERROR} />;
}

function LatestNotifications() {
  const { appUpdateNotification, navigation } = useNotificationThreadsConfig();
  const query = useListUserNotificationsInfiniteQuery();
  const threads = useThreadsOfPages(query.data?.pages);
  const paging = describePaging(query);
  const feed = useContentCards();
  const { markAsRead } = useThreadActions();

  // With 3 unread, or a latest notification without a destination, the thread opens. With exactly
  // 1 unread, it is marked as read up to the latest, and then the destination opens. With 0
  // unread, the destination opens and nothing is marked.
  function open(thread: Thread) {
    const { threadId, latest, unreadCount } = thread;
    // A row shows one notification, and the others must not count as read unseen.
    if (unreadCount > 1 || !hasDestination(latest)) return navigation.onThreadPress(thread);
    if (unreadCount > 0) markAsRead({ threadId, upTo: latest.id });
    navigation.onNotificationPress(latest);
  }

  // The cards don't come from the query, so their own refetch is handed over beside the paging.
  return (
    <Screen.FlatList
      {...usePagedList(paging, feed.refetch)}
      data={threads}
      keyExtractor={({ threadId }) => threadId}
      ListEmptyComponent={
        <Placeholder hasCards={feed.notDismissedContentCards.length > 0} paging={paging} />
      }
      ListHeaderComponent={
        <>
          {appUpdateNotification}
          <ContentCards feed={feed} />
        </>
      }
      renderItem={({ item }) => <ThreadRow thread={item} onPress={() => open(item)} />}
    />
  );
}

/** The list without tabs, whose rows lead straight to what they tell of. */
export function NotificationsScreen() {
  const config = useInboxConfig({ hideHeader: false });
  const { onBackPress, onSettingsPress } = config.navigation;
  const isThreaded = useNotificationsThreadedExperiment().isEnabled;
  return (
    <NotificationThreadsProvider config={config}>
      {isThreaded ? (
        <ThreadListScreen />
      ) : (
        <Screen
          header={<InboxHeader onBack={onBackPress} onSettingsPress={onSettingsPress} />}
          spacingHorizontal={5}
          testID="NotificationsScreen"
        >
          <LatestNotifications />
        </Screen>
      )}
    </NotificationThreadsProvider>
  );
}
