import type { QueryKey } from '@tanstack/react-query';
import { createWalletClient } from './createWalletClient';
import {
  useWalletAuthorizationSignature,
  useWalletLoginWithAuthToken,
  useWalletLoginWithEmail,
  useWalletUser,
  type Wallet,
} from './walletHooks';

/**
 * One of the app's wallets, which is made when it is first asked for, and the hooks of its screens.
 * Its customer is cached under `userKey`.
 */
export function defineWallet(
  userKey: QueryKey,
  getSettings: () => Parameters<typeof createWalletClient>[0],
) {
  let client: ReturnType<typeof createWalletClient> | undefined;
  function getClient() {
    client ??= createWalletClient(getSettings());
    return client;
  }
  const wallet: Wallet = { getClient, userKey };
  return {
    getClient,
    wallet,
    signWithUserKey: (input: { message: string }) => getClient().signWithUserKey(input),
    useUser: (options?: { enabled?: boolean }) => useWalletUser(wallet, options),
    useLoginWithEmail: () => useWalletLoginWithEmail(wallet),
    useLoginWithAuthToken: () => useWalletLoginWithAuthToken(wallet),
    useAuthorizationSignature: () => useWalletAuthorizationSignature(wallet),
  };
}
