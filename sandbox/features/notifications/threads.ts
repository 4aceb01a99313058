import {
  type ApiNotificationThread,
  listUserNotifications,
} from '@frontend/zweb-internal-handlers';
import { answer } from '../../core/answer';
import { Refusal } from '../../core/refusal';
import { notificationsOf, type StoredNotification } from './store';

/** One thread for each category; the notifications come newest first, and so do the threads. */
const toThreads = (notifications: StoredNotification[]): ApiNotificationThread[] =>
  notifications
    .filter((one) => one === notifications.find(({ scope }) => scope === one.scope))
    .map(({ id, scope, title, body, data, createdAt }) => ({
      thread_id: scope,
      scope,
      unread_count: notifications.filter((one) => one.scope === scope && !one.isRead).length,
      latest: { id, title, body, data, created_at: new Date(createdAt).toISOString() },
    }));

export const threadAnswers = [
  answer(listUserNotifications, ({ world, customer, query }) => {
    const start = Number(query.cursor ?? 0);
    const end = start + Number(query.limit ?? 10);
    if (!(start >= 0 && end > start)) throw new Refusal('Invalid arguments');
    const threads = toThreads(notificationsOf(world, customer.email));
    return { items: threads.slice(start, end), ...(end < threads.length && { cursor: `${end}` }) };
  }),
];
