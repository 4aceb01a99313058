import type { ApiNotification, ApiNotificationThread } from '@frontend/zweb-internal-handlers';
import { hasText, type Translate } from '../texts';

export interface ThreadNotification {
  id: string;
  title: string;
  body: string;
  /** What a press opens: `type` and `base`, a `deeplink` or a `url`. */
  data: Record<string, string | undefined>;
  /** In milliseconds since the epoch. */
  createdAt: number;
  isRead: boolean;
}

export interface Thread {
  threadId: string;
  scope: string | undefined;
  title: string;
  isCritical: boolean;
  unreadCount: number;
  latest: ThreadNotification;
}

const isText = (entry: [string, unknown]): entry is [string, string] =>
  typeof entry[1] === 'string';

export const mapApiNotification = (notification: ApiNotification): ThreadNotification => ({
  id: notification.id,
  title: notification.title,
  body: notification.body,
  data: Object.fromEntries(Object.entries(notification.data ?? {}).filter(isText)),
  createdAt: new Date(notification.created_at).getTime(),
  isRead: notification.is_read ?? true,
});

/** Of a category that the app doesn't know, the newest notification tells what it is about. */
export function getThreadTitle(scope: string | undefined, t: Translate, newest?: string): string {
  const key = `NOTIFICATIONS_THREADED.SCOPE.${scope}`;
  return hasText(key) ? t(key) : newest || t('NOTIFICATIONS_THREADED.TITLE');
}

export const mapApiThreadToThread = (thread: ApiNotificationThread, t: Translate): Thread => ({
  threadId: thread.thread_id,
  scope: thread.scope,
  title: getThreadTitle(thread.scope, t, thread.latest.title),
  isCritical: thread.is_critical ?? false,
  unreadCount: thread.unread_count,
  latest: mapApiNotification(thread.latest),
});

const isUrgent = ({ isCritical, unreadCount }: Thread) => Number(isCritical && unreadCount > 0);

/** What is critical stays on top until it has been read; then the newest. */
export const sortThreads = (threads: readonly Thread[]): Thread[] =>
  [...threads].sort(
    (one, other) =>
      isUrgent(other) - isUrgent(one) || other.latest.createdAt - one.latest.createdAt,
  );

export const hasDestination = ({ data }: ThreadNotification): boolean =>
  Boolean((data.type === 'PriceAlert' && data.base) || data.deeplink || data.url);
