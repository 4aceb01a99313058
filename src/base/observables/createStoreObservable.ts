import { type ObservableComputed, type ObservablePrimitive, observable } from '@legendapp/state';
import { store } from '../store';

type RootState = ReturnType<typeof store.getState>;

/**
 * Mirrors what a selector gives, for code outside screens. A selector that builds a new record
 * must be memoised, or every change of the store counts as a change of the mirror.
 */
export function createStoreObservable<Value>(
  selector: (state: RootState) => Value,
): ObservableComputed<Value> {
  let current = selector(store.getState());
  const mirror$ = observable(current) as unknown as ObservablePrimitive<Value> & {
    set(value: Value): void;
  };
  store.subscribe(() => {
    const next = selector(store.getState());
    if (Object.is(next, current)) return;
    current = next;
    mirror$.set(next);
  });
  return mirror$ as unknown as ObservableComputed<Value>;
}
