import type { SecretStorage } from '@frontend/keychain';
import { createAbsentWalletService } from './absentWalletService';
import { createLocalWalletService } from './localWalletService.standIn';
import { createPrivyService } from './privy';
import type { CreateWalletService, WalletIds, WalletService } from './types';
import { createWalletStorage, type DetachableStorage } from './walletStorage';

export interface WalletClientSettings {
  /** Encrypted, and for this wallet's login alone. */
  store: SecretStorage;
  keyPrefix?: string;
  ids: WalletIds;
  /** Unless given, `chooseService` decides. */
  createService?: CreateWalletService;
}

function chooseService({ appId }: WalletIds): CreateWalletService {
  if (appId) return createPrivyService;
  return createLocalWalletService ?? createAbsentWalletService;
}

/** One login at the wallet service. It outlasts a restart, and never the customer. */
export function createWalletClient({
  store,
  keyPrefix = '',
  ids,
  createService = chooseService(ids),
}: WalletClientSettings): WalletService {
  let session: { service: WalletService; storage: DetachableStorage } | undefined;

  function open() {
    const storage = createWalletStorage(store, keyPrefix);
    session ??= { storage, service: createService(ids, storage) };
    return session;
  }

  return {
    getAccessToken: () => open().service.getAccessToken(),
    getUser: () => open().service.getUser(),
    sendCode: (email) => open().service.sendCode(email),
    loginWithCode: (login) => open().service.loginWithCode(login),
    loginWithAuthToken: (token) => open().service.loginWithAuthToken(token),
    signWithUserKey: (input) => open().service.signWithUserKey(input),
    generateAuthorizationSignature: (sign, request) =>
      open().service.generateAuthorizationSignature(sign, request),
    /** The device forgets the login at once, whether or not the service is ever told. */
    async logout() {
      const { service, storage } = open();
      session = undefined;
      const isLoggedIn = storage.getKeys().length > 0;
      storage.detach();
      if (isLoggedIn) await service.logout();
    },
  };
}
