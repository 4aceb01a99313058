import {
  createWalletClient,
  useWalletAuthorizationSignature,
  useWalletLoginWithAuthToken,
  useWalletLoginWithEmail,
  useWalletUser,
} from '@frontend/embedded-wallet';
import { createSecretStorage, VorlanAndroidAppPackageName } from '@frontend/keychain';

/** Where the wallet's customer is cached. */
export const QUERY_KEYS = { USER: ['privy', 'user'] } as const;

const createClient = () =>
  createWalletClient({
    store: createSecretStorage('wallet.hybrid-earn'),
    ids: {
      appId: process.env.EXPO_PUBLIC_PRIVY_APP_ID ?? '',
      clientId: process.env.EXPO_PUBLIC_PRIVY_CLIENT_ID ?? '',
      nativeAppIdentifier:
        process.env.EXPO_PUBLIC_PRIVY_NATIVE_APP_IDENTIFIER_ANDROID ||
        VorlanAndroidAppPackageName.Vorlan,
    },
  });

let client: ReturnType<typeof createClient> | undefined;

/** The one wallet of the vaults. On-chain trading has another. */
export function getPrivy() {
  client ??= createClient();
  return client;
}

export const initPrivy = getPrivy;

export const wallet = { getClient: getPrivy, userKey: QUERY_KEYS.USER };

export const signWithUserKey = (input: { message: string }) => getPrivy().signWithUserKey(input);

export const useUser = (options?: { enabled?: boolean }) => useWalletUser(wallet, options);
export const useLoginWithEmail = () => useWalletLoginWithEmail(wallet);
export const useLoginWithAuthToken = () => useWalletLoginWithAuthToken(wallet);
export const useAuthorizationSignature = () => useWalletAuthorizationSignature(wallet);
