/*
 * Renders nothing and watches the push permission for a signed-in customer. A status that differs
 * from the last report starts a timeout; if it holds, it is sent to messaging and to tracking,
 * then stored on the device so that a restart does not report it again.
 */
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { userHashSelector } from '@frontend/monorepo-user-account-legacy';
import { customerMessaging, notificationsStatusSelector } from '@frontend/notifications';
import { defineStoredValue, useStoredValue } from '@frontend/storage';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';

const STABLE_FOR_MS = 5000;

/**
 * Two statuses share "Disabled", so moving between BLOCKED and NOT_SET is no change to report.
 */
export const notificationStatusMap = {
  ALLOWED: 'Enabled',
  BLOCKED: 'Disabled',
  NOT_SET: 'Disabled',
  SNOOZED: 'Snoozed',
} as const;

const lastReported = defineStoredValue(
  'useCommunicationSettingsTracking.prevTrackedPushNotificationsState',
  { default: '', owner: 'device' },
);

/** Reports each change of the push permission once, after it has held for a while. */
export function CommunicationSettingsTracking() {
  const userHash = useSelector(userHashSelector);
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  const status = useSelector(notificationsStatusSelector);
  const tracked = notificationStatusMap[status] ?? 'Disabled';
  const [previous] = useStoredValue(lastReported);

  useEffect(() => {
    // After a restart the hash comes later than the session, which is no sign-out.
    if (!isAuthenticated) return lastReported.reset();
    // Storing a report makes it the previous one, so the rerun that follows stops here.
    if (!userHash || tracked === previous) return;
    const timer = setTimeout(() => {
      // Messaging gets the raw status, such as BLOCKED, while tracking gets the mapped "Disabled".
      customerMessaging.setCustomUserAttribute('pushNotificationsAccess', status);
      void trackingPlan.identify({ userId: userHash, consumerMobile_pushNotifications: tracked });
      lastReported.set(tracked);
    }, STABLE_FOR_MS);
    // Any change of the dependencies, or unmounting, cancels the pending report and starts the
    // wait afresh.
    return () => clearTimeout(timer);
  }, [isAuthenticated, userHash, status, tracked, previous]);

  return null;
}
