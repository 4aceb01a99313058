/*
 * An in-memory stand for the notifications backend, built from a fixed set of entries. Reads
 * answer in the nested shape of the real responses, and the write functions change the module-wide
 * `threads`, so later reads see what was marked, deleted or cleared until `resetMockData` runs.
 */
import type { UserNotificationsPage } from '@frontend/notifications';
import type { ApiNotification, ApiNotificationThread } from '@frontend/zweb-internal-handlers';

/**
 * Months count from 0 in `Date.UTC`, so day 14 becomes 2026-01-14T09:00:00.000Z.
 */
const notification = (id: string, day: number, title: string, body: string): ApiNotification => ({
  id,
  title,
  body,
  created_at: new Date(Date.UTC(2026, 0, day, 9)).toISOString(),
  is_read: false,
});

/** For looking at the screens without a backend. */
export const mockNotificationsByThread: Readonly<Record<string, ApiNotification[]>> = {
  security: [notification('mock-3', 14, 'New sign-in', 'A new device signed in to your account.')],
  'funding-deposit-credited': [
    notification('mock-2', 15, 'Your deposit has arrived', '500 USD is ready to use.'),
    notification('mock-1', 2, 'Your deposit has arrived', '0.01 BTC is ready to use.'),
  ],
};

/**
 * The first entry of a list is taken as the latest, so lists must be kept newest first. Two
 * deposits give an unread count of 1 + 1 = 2, and an empty list gives no thread.
 */
export const mockThreads: readonly ApiNotificationThread[] = Object.entries(
  mockNotificationsByThread,
).flatMap(([scope, [latest, ...older]]) =>
  latest
    ? {
        thread_id: scope,
        scope,
        is_critical: scope === 'security',
        unread_count: older.length + 1,
        latest,
      }
    : [],
);

/**
 * Changes replace this array and never alter it in place, which keeps `mockThreads` intact for the
 * reset.
 */
let threads = mockThreads;

export const getMockThreadsResponse = () =>
  ({ data: { result: { items: [...threads] } } }) as UserNotificationsPage;

export function getMockThreadNotificationsResponse(threadId: string) {
  const thread = threads.find(({ thread_id }) => thread_id === threadId);
  const kept = (thread && mockNotificationsByThread[threadId]) ?? [];
  const items = kept.map((item) => ({ ...item, is_read: thread?.unread_count === 0 }));
  return { data: { result: { scope: thread?.scope, items, cursor: null } } };
}

export function mockMarkThreadAsRead(threadId: string): void {
  threads = threads.map((one) => (one.thread_id === threadId ? { ...one, unread_count: 0 } : one));
}

export function mockDeleteThread(threadId: string): void {
  threads = threads.filter(({ thread_id }) => thread_id !== threadId);
}

export function mockClearAllNotifications(): void {
  threads = [];
}

export function resetMockData(): void {
  threads = mockThreads;
}
