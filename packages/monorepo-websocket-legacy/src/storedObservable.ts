import { parseStoredRecord, persistentStorage } from '@frontend/storage';
import { observable } from '@legendapp/state';

/**
 * An observable record that the next start of the app finds as it was. `repair` sets aside what is
 * damaged further down than its fields.
 */
export function createStoredObservable<State extends object>(
  key: string,
  initial: State,
  repair = (stored: State) => stored,
) {
  const stored = parseStoredRecord(persistentStorage.getString(key), initial);
  const state$ = observable<State>(repair(stored));
  state$.onChange(({ value }) => persistentStorage.set(key, JSON.stringify(value)));
  return state$;
}
