/*
 * Presents the flat inbox as threads, one for each scope, and lets the customer page through, read
 * and remove them. Every answer goes through the inbox first, so that ledger entries which have
 * just ended are included. Reading marks the stored notifications themselves, while removal
 * replaces the customer's stored list.
 */
import {
  type ApiNotification,
  type ApiNotificationThread,
  clearUserNotifications,
  deleteNotificationThread,
  getNotificationThread,
  listUserNotifications,
  markNotificationThreadRead,
} from '@frontend/zweb-internal-handlers';
import { answer, type CustomerCall } from '../../core/answer';
import { Refusal } from '../../core/refusal';
import { inboxOf } from './inbox';
import { removeNotifications, type StoredNotification } from './store';

const CRITICAL_SCOPES = ['security', 'qard-security', 'funding-deposit-to-expired-address'];

const countUnread = (notifications: StoredNotification[]) =>
  notifications.filter(({ isRead }) => !isRead).length;

const toWire = ({
  id,
  title,
  body,
  data,
  createdAt,
  isRead,
}: StoredNotification): ApiNotification => ({
  id,
  title,
  body,
  data,
  created_at: new Date(createdAt).toISOString(),
  is_read: isRead,
});

/** One thread for each category; the notifications come newest first, and so do the threads. */
const toThreads = (notifications: StoredNotification[]): ApiNotificationThread[] =>
  notifications
    .filter((one) => one === notifications.find(({ scope }) => scope === one.scope))
    .map((latest) => ({
      thread_id: latest.scope,
      scope: latest.scope,
      is_critical: CRITICAL_SCOPES.includes(latest.scope),
      unread_count: countUnread(notifications.filter(({ scope }) => scope === latest.scope)),
      latest: toWire(latest),
    }));

/**
 * The cursor is the position of the next item, as text. With 25 items and the default limit of 10,
 * the pages start at 0, 10 and 20, and the last one carries no cursor.
 */
function pageOf<Item>(items: Item[], query: CustomerCall['query']) {
  const start = Number(query.cursor ?? 0);
  const end = start + Number(query.limit ?? 10);
  // Worded as a negation so that NaN, from a cursor or limit that isn't a number, is refused as
  // well; so is a limit of zero.
  if (!(start >= 0 && end > start)) throw new Refusal('Invalid arguments');
  return { items: items.slice(start, end), ...(end < items.length && { cursor: `${end}` }) };
}

/** A thread that is gone is empty, so that a request may be repeated after a lost answer. */
const threadOf = ({ world, customer, path }: CustomerCall) =>
  inboxOf(world, customer).filter(({ scope }) => scope === path.threadId);

function remove({ world, customer, path }: CustomerCall) {
  // Called for its effect: it marks entries that have ended as seen. Without it, their messages
  // would turn up at the next look, after the customer had cleared them.
  inboxOf(world, customer);
  // Clearing everything has no thread in its path, and an undefined scope removes all.
  removeNotifications(world, customer.email, path.threadId);
  return {};
}

export const threadAnswers = [
  answer(listUserNotifications, ({ world, customer, query }) => {
    // The unread count covers the whole inbox, not just the page returned.
    const inbox = inboxOf(world, customer);
    return { ...pageOf(toThreads(inbox), query), unread_count: countUnread(inbox) };
  }),
  answer(getNotificationThread, (call) => ({
    ...pageOf(threadOf(call).map(toWire), call.query),
    scope: call.path.threadId,
  })),
  answer(markNotificationThreadRead, (call) => {
    const thread = threadOf(call);
    const newestShown = thread.findIndex(({ id }) => id === call.body?.up_to);
    if (newestShown === -1)
      throw new Refusal('Unknown notification', { status: 404, field: 'up_to' });
    // The thread runs from newest to oldest, so this marks the shown message and all older ones.
    // These are the stored objects, so nothing has to be written back.
    for (const notification of thread.slice(newestShown)) notification.isRead = true;
    return {};
  }),
  answer(deleteNotificationThread, remove),
  answer(clearUserNotifications, remove),
];
