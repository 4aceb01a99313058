/*
 * Draws nothing and exists for its hooks, which run session sharing and keep the signed-in account
 * remembered.
 */
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { accountSettingsSelector } from '@frontend/monorepo-user-account-legacy';
import { useRememberAccount, useSessionSharing } from '@frontend/security-mobile';
import { useSelector } from 'react-redux';

export function Startup() {
  useSessionSharing();
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  const settings = useSelector(accountSettingsSelector);
  // Called with an empty object when signed out, since a hook cannot be skipped. Both fields may
  // be undefined until the settings are there.
  useRememberAccount(
    isAuthenticated ? { iiban: settings?.account_id, displayName: settings?.email } : {},
  );
  return null;
}
