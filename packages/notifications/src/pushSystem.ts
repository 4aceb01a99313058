/*
 * Carries out the PushSystem contract on phones with expo-notifications and React Native. The
 * library's permission answers and notification responses are translated into the app's own types
 * before they leave here. Its listeners are wrapped in observables, so each subscription adds a
 * listener and unsubscribing removes it.
 */
import {
  addNotificationResponseReceivedListener,
  addPushTokenListener,
  dismissAllNotificationsAsync,
  getBadgeCountAsync,
  getDevicePushTokenAsync,
  getLastNotificationResponse,
  getPermissionsAsync,
  IosAuthorizationStatus,
  type NotificationPermissionsStatus,
  type NotificationResponse,
  requestPermissionsAsync,
  setBadgeCountAsync,
  setNotificationHandler,
} from 'expo-notifications';
import { Linking, Platform } from 'react-native';
import { Observable } from 'rxjs';
import { getNotificationLink } from './notificationTarget';
import type { PlatformPermission, PushSystem, TappedNotification } from './types';

/**
 * An API level, which is what Platform.Version gives on Android; 33 is Android 13.
 */
const FIRST_ANDROID_WITH_PROMPT = 33;

function toPermission(answer: NotificationPermissionsStatus): PlatformPermission {
  // Tested before `granted`, so a provisional authorization counts as limited whatever that flag
  // says.
  if (answer.ios?.status === IosAuthorizationStatus.PROVISIONAL) return 'limited';
  if (answer.granted) return 'granted';
  return answer.canAskAgain ? 'denied' : 'blocked';
}

/**
 * The date makes the identifier unique to one delivery, so notificationLinks can tell the launch
 * tap from later ones.
 */
function toTap({ notification: { date, request } }: NotificationResponse): TappedNotification {
  // A notification that replaces an earlier one keeps its identifier.
  return { id: `${request.identifier}@${date}`, url: getNotificationLink(request.content.data) };
}

export const pushSystem: PushSystem = {
  getPromptLimit() {
    if (Platform.OS !== 'android') return 1;
    // Older Android has no prompt at all, and 0 makes every comparison with a count of refusals
    // fail.
    return Platform.Version >= FIRST_ANDROID_WITH_PROMPT ? 2 : 0;
  },
  checkPermission: () => getPermissionsAsync().then(toPermission),
  requestPermission: () =>
    requestPermissionsAsync({
      ios: { allowAlert: true, allowBadge: true, allowSound: true },
    }).then(toPermission),
  openSettings: () => Linking.openSettings(),
  getDeviceToken: async () => (await getDevicePushTokenAsync()).data,
  newDeviceTokens$: new Observable((subscriber) => {
    const listener = addPushTokenListener(({ data }) => subscriber.next(data));
    return () => listener.remove();
  }),
  getLastTap() {
    // The library answers null when there was no tap; callers get undefined.
    const response = getLastNotificationResponse();
    return response ? toTap(response) : undefined;
  },
  taps$: new Observable((subscriber) => {
    const listener = addNotificationResponseReceivedListener((response) =>
      subscriber.next(toTap(response)),
    );
    return () => listener.remove();
  }),
  dismissAll: () => dismissAllNotificationsAsync(),
  async clearBadge() {
    // Leaves the icon alone when it shows no number.
    if (await getBadgeCountAsync()) await setBadgeCountAsync(0);
  },
  showWhileOpen: () =>
    setNotificationHandler({
      // Decides for notifications that arrive while the app is in the foreground. They appear and
      // sound as usual but do not change the number on the icon.
      handleNotification: async () => ({
        shouldShowBanner: true,
        shouldShowList: true,
        shouldPlaySound: true,
        shouldSetBadge: false,
      }),
    }),
};
