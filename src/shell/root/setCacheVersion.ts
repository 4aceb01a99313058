import { sessionService } from '@frontend/monorepo-auth-native-legacy';
import { cachePurgingStorage, ephemeralStorage } from '@frontend/storage';
import type { MMKV } from 'react-native-mmkv';
import { queryClient } from '../../base/queryClient';
import { isStoredQuery } from '../../base/storedQueries';

const VERSION_KEY = 'storage-version';

/** Whether the store held copies of another version, which are gone now. */
function setStorageVersion(storage: MMKV, version: number): boolean {
  const held = storage.getNumber(VERSION_KEY);
  if (held === version) return false;
  if (held !== undefined) storage.clearAll();
  storage.set(VERSION_KEY, version);
  return held !== undefined;
}

/** Drops what the device keeps of the backend's answers once they have another shape. */
export async function setCacheVersion(version: number): Promise<void> {
  // The cache has read the old copies already, and would write them back.
  if (setStorageVersion(ephemeralStorage, version)) {
    void queryClient.resetQueries({ predicate: isStoredQuery });
  }
  // The session stands beside the copies, and a new shape of theirs signs nobody out.
  await sessionService.initialSessionStatusKnown;
  if (setStorageVersion(cachePurgingStorage, version)) await sessionService.persistMetadata();
}
