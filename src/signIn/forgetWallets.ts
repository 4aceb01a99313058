import { getDexPrivy } from '@frontend/dex-trading';
import { getPrivy } from '@frontend/hybrid-earn-sdk';

/** The next customer must not find the wallets of the one before. */
export const forgetWallets = () =>
  Promise.allSettled([getPrivy().logout(), getDexPrivy().logout()]);
