import type { SecretStorage } from '@frontend/keychain';
import type { WalletStorage } from './types';

export interface DetachableStorage extends WalletStorage {
  /**
   * Empties the device at once. The service goes on with a copy in memory: it needs its login to
   * end it, and what it still writes belongs to a customer who has left.
   */
  detach: () => void;
}

export function createWalletStorage(store: SecretStorage, keyPrefix: string): DetachableStorage {
  let copy: Map<string, string> | undefined;

  const storedKeys = () =>
    store
      .getAllKeys()
      .filter((key) => key.startsWith(keyPrefix))
      .map((key) => key.slice(keyPrefix.length));
  const read = (key: string) => store.getString(keyPrefix + key);

  function set(key: string, value: string) {
    if (copy) copy.set(key, value);
    else store.set(keyPrefix + key, value);
  }

  return {
    get: (key) => (copy ? copy.get(key) : read(key)) ?? null,
    set,
    put: set,
    del(key) {
      if (copy) copy.delete(key);
      else store.delete(keyPrefix + key);
    },
    getKeys: () => (copy ? [...copy.keys()] : storedKeys()),
    detach() {
      if (copy) return;
      const keys = storedKeys();
      copy = new Map(keys.map((key) => [key, read(key) ?? '']));
      for (const key of keys) store.delete(keyPrefix + key);
    },
  };
}
