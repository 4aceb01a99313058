/*
 * Sends the client a fresh user each time the app returns to the foreground. The user id comes
 * from the caller, or else from the settings query, which runs only for somebody signed in. One
 * effect keeps the newest client, id, context and storage in a ref; another listens to the app
 * state and reads that ref on a return.
 */
import { useEffect, useRef } from 'react';
import { AppState } from 'react-native';
import { useReadSettings } from './operations';
import { type StatsigUserUpdate, updateStatsigUser } from './statsigUser';

const INITIATED_THROUGH = { 'x-initiated-through': '@frontend/statsig' };

/** The id under which the experiment service knows the signed-in customer. */
export function useAuthenticatedUserId(enabled: boolean): string | undefined {
  const { data } = useReadSettings({
    params: { options: { headers: INITIATED_THROUGH } },
    options: { enabled },
  });
  // The check on `enabled` drops any data the query still holds, and an empty id counts as none.
  return enabled ? data?.analytics_cookie || undefined : undefined;
}

interface AppStateSource {
  currentState: string;
  addEventListener(event: 'change', listener: (state: string) => void): { remove(): void };
}

interface RefreshSettings extends Omit<StatsigUserUpdate, 'userID'> {
  userID?: string | null;
  isAuthenticated?: boolean;
  enabled?: boolean;
  appState?: AppStateSource;
}

/** Variants may have changed while the app was away, so its return asks for them anew. */
export function useRefreshStatsigUserOnAppActive({
  client,
  userID,
  context,
  storage,
  isAuthenticated = false,
  enabled = true,
  appState = AppState as AppStateSource,
}: RefreshSettings): void {
  const authenticatedUserId = useAuthenticatedUserId(isAuthenticated);
  const currentUserId = userID ?? authenticatedUserId;

  const latest = useRef<StatsigUserUpdate>({ client });
  // Going through the ref lets a new context object arrive without a new subscription, which would
  // start `lastState` afresh.
  useEffect(() => {
    latest.current = { client, userID: currentUserId, context, storage };
  }, [client, currentUserId, context, storage]);

  useEffect(() => {
    if (!enabled) return;
    let lastState = appState.currentState;
    const subscription = appState.addEventListener('change', (state) => {
      // From active to inactive to active gives one update, at the last step; active reported
      // twice gives none.
      const isReturn = state === 'active' && lastState !== 'active';
      lastState = state;
      if (isReturn) updateStatsigUser(latest.current);
    });
    return () => subscription.remove();
  }, [enabled, appState]);
}
