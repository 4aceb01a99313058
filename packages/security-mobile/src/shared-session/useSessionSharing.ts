import {
  csrfAuthTokenSelector,
  disableSessionSharingSelector,
  sessionService,
} from '@frontend/monorepo-auth-native-legacy';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { accountSettingsSelector } from '@frontend/monorepo-user-account-legacy';
import { persistentStorage } from '@frontend/storage';
import { useEffect, useRef } from 'react';
import { useSelector } from 'react-redux';
import {
  isSessionSharingEnabled,
  SESSION_SHARING_ENABLED_STORAGE_KEY,
} from '../sign-in/signInRules';
import { offerSharedSession, withdrawSharedSession } from './sharedSession';

/** Whether the customer's session is open to the maker's other apps, as far as the app decides. */
export function useIsSessionShared(): boolean {
  const isSwitchedOn = useBooleanFlag('sharedSessionEnabled');
  return !useSelector(disableSessionSharingSelector) && isSwitchedOn;
}

async function share(csrfAuth: string, name: string): Promise<string | undefined> {
  const sessionId = (await isSessionSharingEnabled()) && (await sessionService.getSessionCookie());
  if (!sessionId) return undefined;
  await offerSharedSession({ sessionId, csrfAuth, name });
  return sessionId;
}

/** Offers the session to the other apps for as long as it lasts. Mounted once. */
export function useSessionSharing(): void {
  const isSwitchedOn = useBooleanFlag('sharedSessionEnabled');
  const isShared = useIsSessionShared();
  const csrfAuth = useSelector(csrfAuthTokenSelector);
  const name = useSelector(accountSettingsSelector)?.email;
  // A new address offers the same session again, which the withdrawal before it must not take away.
  const lastWithdrawal = useRef<Promise<unknown>>(Promise.resolve());

  // The next launch needs it before the flags have arrived.
  useEffect(() => {
    persistentStorage.set(SESSION_SHARING_ENABLED_STORAGE_KEY, isSwitchedOn);
  }, [isSwitchedOn]);

  useEffect(() => {
    if (!isShared || !csrfAuth || !name) return;
    const sharing = lastWithdrawal.current.then(() => share(csrfAuth, name)).catch(() => undefined);
    return () => {
      lastWithdrawal.current = sharing.then((id) => (id ? withdrawSharedSession(id) : undefined));
    };
  }, [isShared, csrfAuth, name]);
}
