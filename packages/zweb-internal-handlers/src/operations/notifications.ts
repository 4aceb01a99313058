/*
 * Declares the calls that list, read, mark and delete a customer's notifications, which are
 * grouped in threads. The list gives one entry for a thread, with its latest notification, and the
 * `thread_id` found there fills `{threadId}` in the calls on a single thread. Both reading calls
 * are paged: the cursor of one answer goes into the `cursor` parameter of the next request. The
 * changing calls give back no content, so a caller that wants the new state has to read again.
 */
import { operation } from '../operation';
import { payload } from '../row';
import { resultOf, withoutContent } from '../selectors';
import type { TypeOf } from '../shape';
import * as shape from '../shape';

const notification = shape.record({
  id: shape.text,
  title: shape.text,
  body: shape.text,
  /** Tells the app what a press opens. */
  data: shape.optional(shape.table(shape.unchecked<unknown>())),
  created_at: shape.dateOrMs,
  is_read: shape.optional(shape.boolean),
});
export type ApiNotification = TypeOf<typeof notification>;

/**
 * `latest` is required, so a thread without a notification doesn't fit this shape.
 */
const notificationThread = shape.record({
  thread_id: shape.text,
  /** The push category, such as "price-alerts". */
  scope: shape.optional(shape.text),
  is_critical: shape.optional(shape.boolean),
  unread_count: shape.optional(shape.number, 'none', 0),
  latest: notification,
});
export type ApiNotificationThread = TypeOf<typeof notificationThread>;

/** Missing on the last page. */
const cursor = shape.optional(shape.nullable(shape.text), 'none');

export const { listUserNotifications, listUserNotificationsCacheKeys } = operation(
  'listUserNotifications',
  {
    module: 'notifications',
    method: 'GET',
    route: '/notifications',
    query: ['product', 'limit', 'cursor'],
    select: resultOf(
      shape.record({
        items: shape.optional(shape.ordered(shape.list(notificationThread)), 'none'),
        /** Of all threads, on whichever page. */
        unread_count: shape.optional(shape.number),
        cursor,
      }),
    ),
  },
);

/**
 * The items are single notifications here, not threads as in `listUserNotifications`, though both
 * use the name `items`.
 */
export const { getNotificationThread } = operation('getNotificationThread', {
  module: 'notifications',
  method: 'GET',
  route: '/notifications/{threadId}',
  query: ['product', 'limit', 'cursor'],
  select: resultOf(
    shape.record({
      scope: shape.optional(shape.text),
      items: shape.optional(shape.ordered(shape.list(notification)), 'none', []),
      cursor,
    }),
  ),
});

export const { markNotificationThreadRead } = operation('markNotificationThreadRead', {
  module: 'notifications',
  method: 'POST',
  route: '/notifications/{threadId}/read',
  // The newest one that the customer was shown: what has arrived since stays unread.
  body: payload<{ up_to: string }>(),
  select: withoutContent,
});

/**
 * Shares its route with `getNotificationThread`; only the HTTP method tells reading from deleting.
 */
export const { deleteNotificationThread } = operation('deleteNotificationThread', {
  module: 'notifications',
  method: 'DELETE',
  route: '/notifications/{threadId}',
  select: withoutContent,
});

/**
 * The route of the list with DELETE. It takes neither a thread nor a limit or cursor, so it can't
 * be narrowed to one page.
 */
export const { clearUserNotifications } = operation('clearUserNotifications', {
  module: 'notifications',
  method: 'DELETE',
  route: '/notifications',
  query: ['product'],
  select: withoutContent,
});
