import { useUser as useDexWalletUser } from '@frontend/dex-trading';
import { useUser } from '@frontend/hybrid-earn-sdk';
import { getLogger } from '@frontend/logger';

const logger = getLogger('dual-privy-logout');

interface Options {
  enabled: boolean;
  /** Who asks, for the log. */
  source: string;
}

/** Ends the logins of both wallets. The sign-out neither waits for them nor fails with them. */
export function useDualPrivyLogout({ enabled, source }: Options) {
  const earn = useUser({ enabled }).logout;
  const dex = useDexWalletUser({ enabled }).logout;
  const logOut = (logout: typeof earn, name: string) =>
    logout
      .mutateAsync()
      .catch((error) => logger.warn(`${name} Privy logout failed during ${source}`, { error }));
  return () => {
    void logOut(earn, 'Earn');
    void logOut(dex, 'DEX');
  };
}
