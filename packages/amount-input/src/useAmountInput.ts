import { useState, useSyncExternalStore } from 'react';

/** The typed text. It lives outside its screen's state, so a key renders only those who read it. */
export interface AmountInput {
  get(): string;
  set(amount: string): void;
  subscribe(listener: () => void): () => void;
}

function createAmountInput(initial: string): AmountInput {
  let amount = initial;
  const listeners = new Set<() => void>();
  return {
    get: () => amount,
    set(next) {
      if (next === amount) return;
      amount = next;
      for (const listener of listeners) listener();
    },
    subscribe(listener) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
}

/** Never renders its caller again. */
export const useAmountInput = (initial = ''): AmountInput =>
  useState(() => createAmountInput(initial))[0];

export const useAmount = (input: AmountInput): string =>
  useSyncExternalStore(input.subscribe, input.get);
