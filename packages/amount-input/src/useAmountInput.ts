import { useMemo, useState, useSyncExternalStore } from 'react';

interface Store<Value> {
  get(): Value;
  set(value: NonNullable<Value>): void;
  subscribe(listener: () => void): () => void;
}

/** The typed text. It lives outside its screen's state, so a key renders only those who read it. */
export type AmountInput = Store<string>;

/** Nothing until the first key. */
export type Typed<Value> = Store<Value | undefined>;

function createTyped<Value>(): Typed<Value> {
  let value: Value | undefined;
  const listeners = new Set<() => void>();
  return {
    get: () => value,
    set(next) {
      if (next === value) return;
      value = next;
      for (const listener of listeners) listener();
    },
    subscribe(listener) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
}

export const useTyped = <Value>(): Typed<Value> => useState(createTyped<Value>)[0];

/**
 * Never renders its caller again. The amount that it begins with can change as more is known, which
 * doesn't touch what has been typed.
 */
export function useAmountInput(beginning = ''): AmountInput {
  const { get, set, subscribe } = useTyped<string>();
  return useMemo(
    () => ({ get: () => get() ?? beginning, set, subscribe }),
    [get, set, subscribe, beginning],
  );
}

export const useAmount = (input: AmountInput): string =>
  useSyncExternalStore(input.subscribe, input.get);
