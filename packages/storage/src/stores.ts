import { createMMKV, type MMKV } from 'react-native-mmkv';
import { withRoom } from './withRoom';

/** May be lost at any time: copies of server data that can be fetched again. */
export const ephemeralStorage = createMMKV({ id: 'ephemeral' });

/** Survives restarts and sign-outs: persisted slices, choices of this device. */
export const persistentStorage = withRoom(createMMKV({ id: 'persistent' }), ephemeralStorage);

/** Emptied when the `cacheVersion` flag changes. */
export const cachePurgingStorage = withRoom(createMMKV({ id: 'cache-purging' }), ephemeralStorage);

export interface AsyncStorage {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
}

export interface SyncStorage {
  getItem(key: string): string | null;
  setItem(key: string, value: string): void;
  removeItem(key: string): void;
}

export const toSyncStorage = (storage: MMKV): SyncStorage => ({
  getItem: (key) => storage.getString(key) ?? null,
  setItem: (key, value) => storage.set(key, value),
  removeItem: (key) => {
    storage.remove(key);
  },
});

const toAsyncStorage = (storage: MMKV): AsyncStorage => ({
  getItem: async (key) => storage.getString(key) ?? null,
  setItem: async (key, value) => storage.set(key, value),
  removeItem: async (key) => {
    storage.remove(key);
  },
});

export const persistentAsyncStorageCompat = toAsyncStorage(persistentStorage);
export const cachePurgingStorageService = toAsyncStorage(cachePurgingStorage);
