/*
 * Sets up the embedded wallet for on-chain trading with one defineWallet call and exports the
 * client getter and hooks it returns. Its secret store, key prefix and ids come from a callback.
 */
import { defineWallet } from '@frontend/embedded-wallet';
import { createSecretStorage, VorlanAndroidAppPackageName } from '@frontend/keychain';

export const DEX_PRIVY_KEY_PREFIX = 'dex:';

export const QUERY_KEYS = { USER: ['privy', 'dex', 'user'] } as const;

/** The wallet that on-chain trades are paid from. The vaults of earn have another. */
export const {
  getClient: getDexPrivy,
  wallet,
  signWithUserKey,
  useUser,
  useLoginWithEmail,
  useLoginWithAuthToken,
  useAuthorizationSignature,
} = defineWallet(QUERY_KEYS.USER, () => ({
  store: createSecretStorage('wallet.dex'),
  keyPrefix: DEX_PRIVY_KEY_PREFIX,
  ids: {
    appId: process.env.EXPO_PUBLIC_PRIVY_DEX_APP_ID ?? '',
    clientId: process.env.EXPO_PUBLIC_PRIVY_DEX_CLIENT_ID ?? '',
    nativeAppIdentifier: VorlanAndroidAppPackageName.Vorlan,
  },
}));

/**
 * The same function as getDexPrivy under a second name.
 */
export const initDexPrivy = getDexPrivy;
