import { defineStoredValue } from '@frontend/storage';
import { defer, filter, map, type Observable, share } from 'rxjs';
import { pushSystem } from './pushSystem';
import type { TappedNotification } from './types';

/** Android makes an app anew with the notification that once started it, days later too. */
const lastLaunchTap = defineStoredValue('lastLaunchTap', { default: '', owner: 'device' });

let launch: { tap?: TappedNotification; isNew: boolean } | undefined;

/**
 * The system names only the last tap, and may report the one that started the app as a new tap
 * too. Reading it once, before listening, lets each tap take exactly one way into the app.
 */
function getLaunch() {
  if (!launch) {
    const tap = pushSystem.getLastTap();
    launch = { tap, isNew: tap?.id !== lastLaunchTap.get() };
    if (tap) lastLaunchTap.set(tap.id);
  }
  return launch;
}

/** The link of the push notification that opened the app. */
export function getInitialNotificationURL(): string | undefined {
  const { tap, isNew } = getLaunch();
  return isNew ? tap?.url : undefined;
}

/** The links of the notifications that are tapped while the app runs. */
export const notificationLinks$: Observable<string> = defer(() => {
  const { tap } = getLaunch();
  return pushSystem.taps$.pipe(
    filter(({ id }) => id !== tap?.id),
    map(({ url }) => url),
    filter(Boolean),
  );
}).pipe(share());
