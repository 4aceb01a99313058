import {
  createWalletClient,
  useWalletAuthorizationSignature,
  useWalletLoginWithAuthToken,
  useWalletLoginWithEmail,
  useWalletUser,
} from '@frontend/embedded-wallet';
import { createSecretStorage, VorlanAndroidAppPackageName } from '@frontend/keychain';

export const DEX_PRIVY_KEY_PREFIX = 'dex:';

/** Where the wallet's customer is cached. */
export const QUERY_KEYS = { USER: ['privy', 'dex', 'user'] } as const;

const createClient = () =>
  createWalletClient({
    store: createSecretStorage('wallet.dex'),
    keyPrefix: DEX_PRIVY_KEY_PREFIX,
    ids: {
      appId: process.env.EXPO_PUBLIC_PRIVY_DEX_APP_ID ?? '',
      clientId: process.env.EXPO_PUBLIC_PRIVY_DEX_CLIENT_ID ?? '',
      nativeAppIdentifier: VorlanAndroidAppPackageName.Vorlan,
    },
  });

let client: ReturnType<typeof createClient> | undefined;

/** The wallet that on-chain trades are paid from. The vaults of earn have another. */
export function getDexPrivy() {
  client ??= createClient();
  return client;
}

export const initDexPrivy = getDexPrivy;

export const wallet = { getClient: getDexPrivy, userKey: QUERY_KEYS.USER };

export const signWithUserKey = (input: { message: string }) => getDexPrivy().signWithUserKey(input);

export const useUser = (options?: { enabled?: boolean }) => useWalletUser(wallet, options);
export const useLoginWithEmail = () => useWalletLoginWithEmail(wallet);
export const useLoginWithAuthToken = () => useWalletLoginWithAuthToken(wallet);
export const useAuthorizationSignature = () => useWalletAuthorizationSignature(wallet);
