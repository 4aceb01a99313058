import { operation } from '../operation';
import { resultOf } from '../selectors';
import type { TypeOf } from '../shape';
import * as shape from '../shape';

const notificationThread = shape.record({
  thread_id: shape.text,
  /** The push category, such as "price-alerts". */
  scope: shape.optional(shape.text),
  unread_count: shape.number,
  latest: shape.record({
    id: shape.text,
    title: shape.text,
    body: shape.text,
    /** Tells the app what a press opens. */
    data: shape.optional(shape.unchecked<Record<string, string>>()),
    /** ISO 8601 */
    created_at: shape.text,
  }),
});
export type ApiNotificationThread = TypeOf<typeof notificationThread>;

export const { listUserNotifications, listUserNotificationsCacheKeys } = operation(
  'listUserNotifications',
  {
    module: 'notifications',
    method: 'GET',
    route: '/notifications',
    query: ['product', 'limit', 'cursor'],
    select: resultOf(
      shape.record({
        items: shape.optional(shape.list(notificationThread)),
        /** Missing on the last page. */
        cursor: shape.optional(shape.nullable(shape.text)),
      }),
    ),
  },
);
