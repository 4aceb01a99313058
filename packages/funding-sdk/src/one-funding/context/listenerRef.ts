import { useCallback, useRef, useSyncExternalStore } from 'react';

/** A reference whose listeners run whenever another value is assigned. */
export interface ListenerRef<Value> {
  current: Value;
  subscribe(listener: (value: Value) => void): () => void;
}

export function createListenerRef<Value>(initial: Value): ListenerRef<Value> {
  const listeners = new Set<(value: Value) => void>();
  let value = initial;
  return {
    get current() {
      return value;
    },
    set current(next) {
      if (next === value) return;
      value = next;
      for (const listener of [...listeners]) listener(next);
    },
    subscribe(listener) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

const doNothing = () => {};

/** While not reactive, the selection is read afresh only when the caller renders anyway. */
export function useSyncRefWithListenerState<Value, Selected>(
  ref: ListenerRef<Value>,
  select: (value: Value) => Selected,
  isReactive = true,
): Selected {
  'use no memo';
  const subscribe = useCallback(
    (listener: () => void) => (isReactive ? ref.subscribe(listener) : doNothing),
    [ref, isReactive],
  );
  // A selector may build a record: it must give the same one until there is news.
  const last = useRef<{ value: Value; select: typeof select; selected: Selected }>(undefined);
  return useSyncExternalStore(subscribe, () => {
    const value = ref.current;
    if (!last.current || last.current.value !== value || last.current.select !== select) {
      last.current = { value, select, selected: select(value) };
    }
    return last.current.selected;
  });
}
