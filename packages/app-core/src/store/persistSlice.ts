import { type AsyncStorage, getSoundFields } from '@frontend/storage';
import { createAction, type Reducer, type UnknownAction } from '@reduxjs/toolkit';
import { type PersistedState, persistReducer, REHYDRATE, type Storage } from 'redux-persist';
import { sliceStorage } from './sliceStorage';

/** The marker that the persistence layer adds to a stored slice. */
export interface Persisted {
  _persist?: { version: number; rehydrated: boolean };
}

export interface PersistedSlice<State> {
  key: string;
  version: number;
  /** Steps from an older stored state, each under the version it leads to. */
  migrations?: Record<number, (stored: State) => State>;
  /** The fields that are stored; the others start afresh on every launch. */
  fields: readonly (keyof State & string)[];
  storage?: AsyncStorage;
  /** 0 waits for the storage as long as it takes. */
  timeout?: number;
}

interface StoredShape {
  version: number;
  fields: readonly string[];
  /** The versions that a migration leads to. */
  migratedVersions: number[];
}

/** What each slice stores, for tests and for the browser's other tabs. */
export const storedShapes = new Map<string, StoredShape>();

/** Another tab of the browser has stored these fields of a slice. */
export const storedElsewhere = createAction<{ key: string; fields: object }>(
  '@@persist/STORED_ELSEWHERE',
);

/** A field that a reducer writes anew on this action is not replaced by its stored value. */
export const isRehydrationOf = (key: string) => (action: UnknownAction) =>
  action.type === REHYDRATE && action.key === key;

/** Walks a stored state up to the current version; one that cannot get there is dropped. */
function migrateStored<State>(
  stored: PersistedState,
  version: number,
  migrations: Record<number, (stored: State) => State>,
): State | undefined {
  if (!stored) return undefined;
  let state = stored as unknown as State;
  const storedVersion = stored._persist?.version ?? 0;
  if (storedVersion > version) return undefined;
  for (let next = Math.max(storedVersion, 0) + 1; next <= version; next += 1) {
    const step = migrations[next];
    if (!step) return undefined;
    state = step(state);
  }
  return state;
}

/**
 * Keeps the named fields of a slice on the device. A stored state that cannot be read or
 * migrated is set aside, and the slice starts from its initial state; so does a single field
 * that is not of the kind of its initial value.
 */
export function persistSlice<State extends object>(
  { key, version, migrations = {}, fields, storage, timeout }: PersistedSlice<State>,
  reducer: Reducer<State, UnknownAction>,
): Reducer<State & Persisted, UnknownAction> {
  storedShapes.set(key, { version, fields, migratedVersions: Object.keys(migrations).map(Number) });
  async function restore(stored: PersistedState): Promise<PersistedState> {
    const state = migrateStored(stored, version, migrations);
    if (!state) return undefined;
    const storedFields = Object.fromEntries(fields.map((name) => [name, state[name]]));
    const sound = getSoundFields(storedFields, reducer(undefined, { type: '@@persist/INITIAL' }));
    return { ...sound, _persist: { version, rehydrated: true } };
  }
  return persistReducer<State, UnknownAction>(
    {
      key,
      version,
      storage: (storage ?? sliceStorage) as Storage,
      whitelist: [...fields],
      timeout,
      migrate: restore,
    },
    (state, action) => {
      const isFollowing = state && storedElsewhere.match(action) && action.payload.key === key;
      return reducer(isFollowing ? { ...state, ...action.payload.fields } : state, action);
    },
  ) as unknown as Reducer<State & Persisted, UnknownAction>;
}
