/*
 * Shows the notifications of one thread, with a separator wherever the day changes, and lets the
 * customer delete the thread. One `useThreadDetail` result drives the list, the title, the read
 * marking and the delete button. While the screen is visible, unread entries are reported as read;
 * deletion goes through a confirmation first.
 */
import { Trash } from '@frontend/design-system-icons';
import { IconButton, Screen } from '@frontend/design-system-ui-kit-mobile';
import { useVisibleEffect } from '@frontend/hooks';
import { isSameDay } from 'date-fns';
import { DateSeparator } from '../components/marks';
import { NotificationBubble } from '../components/NotificationBubble';
import { useNotificationThreadsConfig } from '../config';
import { useTranslation } from '../texts';
import { useThreadActions } from '../threads/actions';
import { useThreadDetail } from '../threads/queries';
import { getThreadTitle, type ThreadNotification } from '../threads/threads';
import { trackingPlan } from '../tracking';
import { confirmDeletion, showDeletionFailure } from './confirmDeletion';
import { usePagedList } from './usePagedList';

type Detail = ReturnType<typeof useThreadDetail>;

function Notifications({ detail }: { detail: Detail }) {
  const { notifications, scope } = detail;
  // Compares an entry with the one above it. The first has none, and `NaN` is the same day as
  // nothing, so the list opens with a separator.
  const startsDay = ({ createdAt }: ThreadNotification, index: number) =>
    !isSameDay(createdAt, notifications[index - 1]?.createdAt ?? Number.NaN);
  return (
    <Screen.FlatList
      {...usePagedList(detail)}
      data={notifications}
      keyExtractor={({ id }) => id}
      renderItem={({ item, index }) => (
        <>
          {startsDay(item, index) && <DateSeparator timestamp={item.createdAt} />}
          <NotificationBubble notification={item} scope={scope} />
        </>
      )}
    />
  );
}

export function ThreadDetailScreen({ threadId }: { threadId: string }) {
  const { t } = useTranslation();
  const { hideHeader, navigation } = useNotificationThreadsConfig();
  const detail = useThreadDetail(threadId);
  const { markAsRead, deleteThread, isDeleting } = useThreadActions();

  // The list runs newest first, so this is the newest unread entry: with n3 read and n2 and n1
  // unread, it is n2. It is undefined once nothing is unread, and then nothing is sent.
  const upTo = detail.notifications.find(({ isRead }) => !isRead)?.id;
  useVisibleEffect(() => {
    if (upTo) markAsRead({ threadId, upTo });
  }, [threadId, upTo, markAsRead]);

  const remove = () =>
    deleteThread(threadId, {
      // Leaves the screen only after the deletion has succeeded; on a failure the thread stays
      // open and a toast tells why.
      onSuccess() {
        void trackingPlan.notificationThreadDeleted();
        navigation.onBackPress();
      },
      onError: showDeletionFailure,
    });
  const header = (
    <Screen.NavBar
      headerRight={
        <IconButton
          accessibilityLabel={t('NOTIFICATIONS_THREADED.DELETE')}
          disabled={isDeleting || detail.notifications.length === 0}
          emphasis="low"
          icon={Trash}
          size="sm"
          tone="neutral"
          onPress={() => confirmDeletion('DELETE', remove)}
        />
      }
      title={
        detail.isLoading
          ? undefined
          : getThreadTitle(detail.scope, t, detail.notifications[0]?.title)
      }
      onBack={navigation.onBackPress}
    />
  );

  return (
    <Screen
      header={hideHeader ? undefined : header}
      spacingHorizontal={5}
      testID="ThreadDetailScreen"
    >
      <Notifications detail={detail} />
    </Screen>
  );
}
