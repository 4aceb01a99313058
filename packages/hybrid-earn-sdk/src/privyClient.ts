import { defineWallet } from '@frontend/embedded-wallet';
import { createSecretStorage, VorlanAndroidAppPackageName } from '@frontend/keychain';

export const QUERY_KEYS = { USER: ['privy', 'user'] } as const;

/** The one wallet of the vaults. On-chain trading has another. */
export const {
  getClient: getPrivy,
  wallet,
  signWithUserKey,
  useUser,
  useLoginWithEmail,
  useLoginWithAuthToken,
  useAuthorizationSignature,
} = defineWallet(QUERY_KEYS.USER, () => ({
  store: createSecretStorage('wallet.hybrid-earn'),
  ids: {
    appId: process.env.EXPO_PUBLIC_PRIVY_APP_ID ?? '',
    clientId: process.env.EXPO_PUBLIC_PRIVY_CLIENT_ID ?? '',
    nativeAppIdentifier:
      process.env.EXPO_PUBLIC_PRIVY_NATIVE_APP_IDENTIFIER_ANDROID ||
      VorlanAndroidAppPackageName.Vorlan,
  },
}));

export const initPrivy = getPrivy;
