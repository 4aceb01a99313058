import { createWalletClient, useWalletUser } from '@frontend/embedded-wallet';
import { createSecretStorage, VorlanAndroidAppPackageName } from '@frontend/keychain';

export const DEX_PRIVY_KEY_PREFIX = 'dex:';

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

const wallet = { getClient: getDexPrivy, userKey: ['privy', 'dex', 'user'] };

export const useDexWalletUser = (options?: { enabled?: boolean }) => useWalletUser(wallet, options);
