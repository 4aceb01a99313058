import { persistentAsyncStorageCompat } from '@frontend/storage';
import { KEY_PREFIX } from 'redux-persist';
import { APP_SHARED_REDUCER_KEY } from '../appShared/appSharedSlice';

/** Whether the app has run on this device before; no value when the storage cannot tell. */
export async function appHasPersistedState(): Promise<boolean | undefined> {
  try {
    const stored = await persistentAsyncStorageCompat.getItem(
      `${KEY_PREFIX}${APP_SHARED_REDUCER_KEY}`,
    );
    return stored !== null;
  } catch {
    return undefined;
  }
}
