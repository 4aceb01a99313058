import type { Effect } from '@frontend/app-core';
import { filterSignOutAction } from '@frontend/monorepo-auth-native-legacy';
import type { UnknownAction } from '@reduxjs/toolkit';
import { filter, first, ignoreElements, mergeAll, mergeMap, switchMap } from 'rxjs';
import { customerMessaging } from './customerMessaging';
import { deviceTokenEffects } from './deviceTokenEffects';
import { logger } from './logger';
import { type NotificationPermissionStatus, notificationsService } from './notificationsService';
import {
  checkNotificationsPermission,
  notificationPermissionsGranted,
  notificationsRehydratedSelector,
  notificationsStatusSelector,
  type StateWithNotifications,
  setNotificationsPermission,
} from './notificationsSlice';
import { pushSystem } from './pushSystem';

async function followSystem(known: NotificationPermissionStatus): Promise<UnknownAction[]> {
  try {
    const status = await notificationsService.getSystemNotificationsStatus();
    // The system knows nothing of a question that was put off.
    if (status === 'NOT_SET' && known === 'SNOOZED') return [];
    if (status !== 'ALLOWED' || known === 'ALLOWED') return [setNotificationsPermission(status)];
    customerMessaging.setPushSubscriptionState('subscribed');
    return [setNotificationsPermission(status), notificationPermissionsGranted()];
  } catch (error) {
    logger.warn('The permission could not be read', { error });
    return [];
  }
}

/** The permission may be given or taken in the system's settings at any time. */
const checkPermission$: Effect<StateWithNotifications> = (action$, state$) =>
  action$.pipe(
    filter(checkNotificationsPermission.match),
    switchMap(() => state$.pipe(first(notificationsRehydratedSelector))),
    switchMap((state) => followSystem(notificationsStatusSelector(state))),
    mergeAll(),
  );

/** The check comes whenever the app is in use, where its inbox tells what is new. */
const clearBadge$: Effect = (action$) =>
  action$.pipe(
    filter(checkNotificationsPermission.match),
    mergeMap(() =>
      pushSystem.clearBadge().catch((error) => {
        logger.warn('The number on the icon could not be taken away', { error });
      }),
    ),
    ignoreElements(),
  );

/** They tell of the former customer's money to whoever holds the phone next. */
const dismissNotifications$: Effect = (action$) =>
  filterSignOutAction(action$).pipe(
    mergeMap(() =>
      pushSystem.dismissAll().catch((error) => {
        logger.warn('The notifications could not be dismissed', { error });
      }),
    ),
    ignoreElements(),
  );

export const notificationEffects = [
  checkPermission$,
  clearBadge$,
  dismissNotifications$,
  ...deviceTokenEffects,
];
