/*
 * Puts the notice about limited services ahead of those a screen passes in and hands the list,
 * with the layout props, to the stack. The type omits notifications, so a screen can add to the
 * list but not replace it.
 */
import { NotificationsStack, type NotificationsStackProps } from '@frontend/messaging';
import { useServicesLimitedNotification } from './notices';

interface GlobalNotificationsProps extends Omit<NotificationsStackProps, 'notifications'> {
  additionalNotifications?: NotificationsStackProps['notifications'];
}

/** What concerns the whole app comes first, then what the screen adds. */
export function GlobalNotifications({
  additionalNotifications = [],
  ...layoutProps
}: GlobalNotificationsProps) {
  const notifications = [useServicesLimitedNotification(), ...additionalNotifications];
  return <NotificationsStack {...layoutProps} notifications={notifications} />;
}
