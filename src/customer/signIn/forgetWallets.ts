import { getDexPrivy } from '@frontend/dex-trading';
import { getPrivy } from '@frontend/hybrid-earn-sdk';
import { getLogger } from '@frontend/logger';

const logger = getLogger('dual-privy-logout');

/** The next customer must not find the wallets of the one before. */
export const forgetWallets = () =>
  Promise.all([
    getPrivy()
      .logout()
      .catch((error) => logger.warn('Earn Privy logout failed during sign-out', { error })),
    getDexPrivy()
      .logout()
      .catch((error) => logger.warn('DEX Privy logout failed during sign-out', { error })),
  ]);
