import type { MemberName, MemberValue } from '@frontend/app-core';
import { type ObservableComputed, type ObservablePrimitive, observable } from '@legendapp/state';
import { store } from '../store';

type RootState = ReturnType<typeof store.getState>;

/**
 * It has no `get`: a `flow$` that called it would read the value once and never hear of a change.
 * `fromObservableStore$` makes a flow of a mirror, `tracked` hands it to the library's `computed`.
 */
export type StoreMirror<Value> = Pick<ObservableComputed<Value>, 'peek' | 'onChange'> & {
  readonly [Name in MemberName<Value>]: StoreMirror<MemberValue<Value, Name>>;
};

export const tracked = <Value>(mirror: StoreMirror<Value>): Value =>
  (mirror as unknown as ObservableComputed<Value>).get() as Value;

/**
 * Mirrors what a selector gives, for code outside screens. A selector that builds a new record
 * must be memoised, or every change of the store counts as a change of the mirror.
 */
export function createStoreObservable<Value>(
  selector: (state: RootState) => Value,
): StoreMirror<Value> {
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
  return mirror$ as unknown as StoreMirror<Value>;
}
