/*
 * Asks for notification permission through the service and passes the answer on: to persistent
 * storage first, then to the messaging client if it is ALLOWED, then to the Redux slice. The count
 * of earlier denials goes into the request and, together with the new status, decides whether that
 * count is raised. The caller gets the status back as well.
 */
import { persistentStorage } from '@frontend/storage';
import { useCallback } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { customerMessaging } from './customerMessaging';
import { type NotificationPermissionStatus, notificationsService } from './notificationsService';
import {
  incrementTimesDeniedNativePopup,
  notificationPermissionsGranted,
  setNotificationsPermission,
  timesDeniedNativePopupSelector,
} from './notificationsSlice';

/** Holds the outcome of the last request. */
export const PREV_NOTIFICATION_STATUS_PERSISTED_KEY = 'notifications.previousStatus';

/**
 * A NOT_SET answer counts at 0 earlier denials and a BLOCKED one at 1, so a further BLOCKED at 2
 * is not counted again.
 */
const isNewDenial = (status: NotificationPermissionStatus, timesDenied: number) =>
  (status === 'NOT_SET' && timesDenied === 0) || (status === 'BLOCKED' && timesDenied === 1);

export function useRequestNotificationPermission() {
  const dispatch = useDispatch();
  const timesDenied = useSelector(timesDeniedNativePopupSelector);

  const requestNotificationPermissionAsync = useCallback(async () => {
    const status = await notificationsService.requestNotificationsPermission(timesDenied);
    persistentStorage.set(PREV_NOTIFICATION_STATUS_PERSISTED_KEY, status);
    if (status === 'ALLOWED') customerMessaging.setPushSubscriptionState('subscribed');

    dispatch(setNotificationsPermission(status));
    if (status === 'ALLOWED') dispatch(notificationPermissionsGranted());
    else if (isNewDenial(status, timesDenied)) dispatch(incrementTimesDeniedNativePopup());
    return status;
  }, [timesDenied, dispatch]);

  return { requestNotificationPermissionAsync };
}
