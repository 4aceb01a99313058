import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useSignOut as useEndSession } from '@frontend/security-mobile';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { useStackNavigation } from '../../base/navigation';
import { isSwitchingAccountSelector } from '../../base/preferences';

import { useDualPrivyLogout } from './useDualPrivyLogout';

interface SignOutOptions {
  shouldStay?: boolean;
  /** Who asks, for the log. */
  source: string;
}

/** Asks for the sign-out, and leaves the customer's screens once it is done, unless told to stay. */
export function useSignOutAndLeave({ shouldStay = false } = {}) {
  const navigation = useStackNavigation<'SignInRouter'>();
  const isAuthenticated = useSelector(isAuthenticatedSelector);

  useEffect(() => {
    if (!isAuthenticated && !shouldStay && navigation.canGoBack()) navigation.popToTop();
  }, [isAuthenticated, shouldStay, navigation]);

  return useEndSession();
}

/** The same, and ends the logins of the customer's wallets at their service. */
export function useSignOutOfWalletsToo({ shouldStay = false, source }: SignOutOptions) {
  const { signOut, ...session } = useSignOutAndLeave({ shouldStay });
  const enabled = useSelector(isAuthenticatedSelector);
  const logOutOfWallets = useDualPrivyLogout({ enabled, source });
  return {
    ...session,
    signOut: () => {
      logOutOfWallets();
      signOut();
    },
  };
}

/** For a screen of a signed-in customer. An account switch finds its own way on. */
export const useSignOut = () =>
  useSignOutOfWalletsToo({
    shouldStay: useSelector(isSwitchingAccountSelector),
    source: 'app sign-out',
  });
