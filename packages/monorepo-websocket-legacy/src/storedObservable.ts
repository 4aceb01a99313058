import { getLogger } from '@frontend/logger';
import { persistentStorage } from '@frontend/storage';
import { observable } from '@legendapp/state';

const logger = getLogger('stored-observable');

function readStored<State extends object>(key: string): Partial<State> {
  try {
    return JSON.parse(persistentStorage.getString(key) ?? '{}');
  } catch (error) {
    logger.warn('A stored state could not be read', { error, extra: { key } });
    return {};
  }
}

/** An observable record that the next start of the app finds as it was. */
export function createStoredObservable<State extends object>(key: string, initial: State) {
  const state$ = observable<State>({ ...initial, ...readStored<State>(key) });
  state$.onChange(({ value }) => persistentStorage.set(key, JSON.stringify(value)));
  return state$;
}
