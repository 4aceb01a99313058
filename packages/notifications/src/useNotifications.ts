/*
 * Connects the app's life cycle and the push system to the store, by dispatching permission checks
 * and renewed tokens.
 */
import { appStateSelector, isAppReadySelector, type StateWithAppShared } from '@frontend/app-core';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import {
  checkNotificationsPermission,
  isNotificationsEnabled,
  registerDeviceToken,
} from './notificationsSlice';
import { pushSystem } from './pushSystem';

const isActiveSelector = (state: StateWithAppShared) => appStateSelector(state) === 'active';

/** Keeps up with the system's permission and token. Asking is left to a screen that says why. */
export function useNotifications(): void {
  const dispatch = useDispatch();
  const isAppReady = useSelector(isAppReadySelector);
  const isActive = useSelector(isActiveSelector);
  const isAllowed = useSelector(isNotificationsEnabled);

  useEffect(() => {
    pushSystem.showWhileOpen();
  }, []);

  useEffect(() => {
    // Runs again on each return to the foreground, so a change made in the system's settings is
    // noticed then.
    if (isAppReady && isActive) dispatch(checkNotificationsPermission());
  }, [isAppReady, isActive, dispatch]);

  useEffect(() => {
    // Listens for renewed tokens only while notifications are allowed; the cleanup removes the
    // listener when that ends or the component unmounts.
    if (!isAllowed) return;
    const subscription = pushSystem.newDeviceTokens$.subscribe((token) =>
      dispatch(registerDeviceToken(token, 'tokenRefresh')),
    );
    return () => subscription.unsubscribe();
  }, [isAllowed, dispatch]);
}
