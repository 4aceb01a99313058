import { getLastNotificationResponse } from 'expo-notifications';

/** The link of the push notification that opened the app. */
export function getInitialNotificationURL(): string | undefined {
  const url = getLastNotificationResponse()?.notification.request.content.data?.url;
  return typeof url === 'string' ? url : undefined;
}
