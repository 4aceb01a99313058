import {
  type AsyncStorage,
  persistentAsyncStorageCompat,
  persistentStorage,
} from '@frontend/storage';
import { getStoredVersion, readStoredSlice, type StoredSlice } from './storedSlice';

/** Each slice as this tab has last read or written it. */
const known = new Map<string, StoredSlice>();

/**
 * The persistence layer writes a slice whole, from the memory of its own tab. Only what has changed
 * there is stored: another tab may have changed the rest.
 */
export const sliceStorage: AsyncStorage = {
  ...persistentAsyncStorageCompat,
  async getItem(key) {
    const text = persistentStorage.getString(key) ?? null;
    known.set(key, readStoredSlice(text));
    return text;
  },
  async setItem(key, text) {
    const stored = readStoredSlice(persistentStorage.getString(key));
    const last = known.get(key) ?? {};
    const own = readStoredSlice(text);
    const version = getStoredVersion(own);
    // A newer release has been opened in another tab since.
    if (getStoredVersion(stored) > version && getStoredVersion(last) <= version) return;
    known.set(key, own);
    const changed = Object.keys({ ...last, ...own }).filter((name) => own[name] !== last[name]);
    const merged = { ...stored, ...Object.fromEntries(changed.map((name) => [name, own[name]])) };
    const isSameShape = getStoredVersion(stored) === version;
    persistentStorage.set(key, JSON.stringify(isSameShape ? merged : own));
  },
};
