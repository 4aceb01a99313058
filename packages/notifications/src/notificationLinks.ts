import { defer, filter, map, type Observable, share } from 'rxjs';
import { pushSystem } from './pushSystem';
import type { TappedNotification } from './types';

let launch: { tap?: TappedNotification } | undefined;

/**
 * The system names only the last tap, and may report the one that started the app as a new tap
 * too. Reading it once, before listening, lets each tap take exactly one way into the app.
 */
function getLaunchTap(): TappedNotification | undefined {
  launch ??= { tap: pushSystem.getLastTap() };
  return launch.tap;
}

/** The link of the push notification that opened the app. */
export const getInitialNotificationURL = (): string | undefined => getLaunchTap()?.url;

/** The links of the notifications that are tapped while the app runs. */
export const notificationLinks$: Observable<string> = defer(() => {
  const launchTap = getLaunchTap();
  return pushSystem.taps$.pipe(
    filter(({ id }) => id !== launchTap?.id),
    map(({ url }) => url),
    filter(Boolean),
  );
}).pipe(share());
