import {
  type AsyncStorage,
  persistentAsyncStorageCompat,
  persistentStorage,
} from '@frontend/storage';
import { getStoredVersion, readStoredSlice, type StoredSlice } from './storedSlice';

/** Each slice as this tab has last read or written it. */
const known = new Map<string, StoredSlice>();

/** What another tab has changed and this one takes over isn't a change of this one's. */
export const noteTakenOver = (key: string, slice: StoredSlice): void =>
  void known.set(`persist:${key}`, slice);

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
    const changed = Object.keys({ ...last, ...own }).filter((name) => own[name] !== last[name]);
    const isSameShape = getStoredVersion(stored) === version;
    if (isSameShape && changed.length === 0) return;
    const merged = { ...stored, ...Object.fromEntries(changed.map((name) => [name, own[name]])) };
    persistentStorage.set(key, JSON.stringify(isSameShape ? merged : own));
    // What found no room is stored with the next change.
    known.set(key, own);
  },
};
