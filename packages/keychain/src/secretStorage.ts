import { getLogger } from '@frontend/logger';
import { getRandomBytes } from 'expo-crypto';
import * as SecureStore from 'expo-secure-store';
import { createMMKV, type MMKV } from 'react-native-mmkv';
import { toBase64Url } from './hybridKeychain';

/** As text they fill the 32 bytes of an AES-256 key. */
const KEY_BYTES = 24;

export interface SecretStorage {
  contains(key: string): boolean;
  getString(key: string): string | undefined;
  getAllKeys(): string[];
  set(key: string, text: string): void;
  delete(key: string): void;
  clear(): void;
}

function encryptionKeyOf(id: string): string {
  const name = `storage-key.${id}`;
  const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };
  const stored = SecureStore.getItem(name, options);
  if (stored) return stored;
  const key = toBase64Url(getRandomBytes(KEY_BYTES));
  SecureStore.setItem(name, key, options);
  return key;
}

/** A key-value store that is encrypted with a key in the keychain, and opened at its first use. */
export function createSecretStorage(id: string): SecretStorage {
  let opened: MMKV | undefined;
  let wasRefused = false;
  function attempt<Result>(use: (storage: MMKV) => Result): Result | undefined {
    // Whoever found nothing a moment ago must not write over what is there.
    if (wasRefused) return undefined;
    try {
      opened ??= createMMKV({ id, encryptionKey: encryptionKeyOf(id), encryptionType: 'AES-256' });
      return use(opened);
    } catch (error) {
      getLogger('keychain').warn('An encrypted store is out of reach', { error });
      wasRefused = true;
      setTimeout(() => {
        wasRefused = false;
      });
      return undefined;
    }
  }
  return {
    contains: (key) => attempt((storage) => storage.contains(key)) ?? false,
    getString: (key) => attempt((storage) => storage.getString(key)),
    getAllKeys: () => attempt((storage) => storage.getAllKeys()) ?? [],
    set: (key, text) => attempt((storage) => storage.set(key, text)),
    delete: (key) => void attempt((storage) => storage.remove(key)),
    clear: () => attempt((storage) => storage.clearAll()),
  };
}
