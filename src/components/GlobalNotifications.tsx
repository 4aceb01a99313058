/*
 * Stacks the app's own service warning above the notifications that a screen passes in. The
 * warning depends on the connection and on the degraded flag in the store, and both are read by
 * hooks, so it comes and goes without the screen's help.
 */
import { Warning } from '@frontend/design-system-icons';
import { openInAppBrowser } from '@frontend/linking';
import {
  NotificationsStack,
  type NotificationsStackProps,
  useConnectivityStatus,
} from '@frontend/messaging';
import { useSelector } from 'react-redux';
import { appDegradedSelector } from '../base/preferences';
import { useTranslation } from './texts';

interface GlobalNotificationsProps extends Omit<NotificationsStackProps, 'notifications'> {
  additionalNotifications?: NotificationsStackProps['notifications'];
}

/** Without an `id`, it cannot be dismissed. Offline, nothing else needs an explanation. */
function useServicesLimitedNotification() {
  const { t } = useTranslation();
  const isOffline = useConnectivityStatus().isIndicatorVisible;
  const isDegraded = useSelector(appDegradedSelector);
  // Offline and degraded gives no warning, and neither does online and healthy. Only online and
  // degraded does.
  if (isOffline || !isDegraded) return undefined;
  return {
    icon: Warning,
    tone: 'warning',
    title: t('SYSTEM_STATUS.TITLE'),
    text: t('SYSTEM_STATUS.SUBTITLE'),
    onPress: () => void openInAppBrowser('status'),
  } as const;
}

/** What concerns the whole app comes first, then what the screen adds. */
export function GlobalNotifications({
  additionalNotifications = [],
  ...layoutProps
}: GlobalNotificationsProps) {
  // The first place holds undefined while there is no warning, so the list handed on is never
  // empty, even when the screen adds nothing.
  const notifications = [useServicesLimitedNotification(), ...additionalNotifications];
  return <NotificationsStack {...layoutProps} notifications={notifications} />;
}
