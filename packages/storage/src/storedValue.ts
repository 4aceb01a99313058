import { useSyncExternalStore } from 'react';
import { fits } from './storedRecords';
import { persistentStorage } from './stores';

export interface StoredValueOptions<Value> {
  /** Also stands in for a damaged value. Use `null` where there is none at first. */
  default: Value;
  /** Each customer of the device has a value of their own, which waits for their next sign-in. */
  owner: 'device' | 'customer';
  /** For lists and records, such as a zod schema. Otherwise the value must be of the default's kind. */
  schema?: { parse: (stored: unknown) => Value };
  /** Told when what is stored can't be read. */
  onDamaged?: (error: unknown) => void;
}

/** The schema of a text that isn't there at first. */
export const textOrNull = {
  parse: (stored: unknown) => (typeof stored === 'string' ? stored : null),
};

/** Never for a secret: this storage is not encrypted. */
export interface StoredValue<Value> {
  get: () => Value;
  set: (next: Value | ((current: Value) => Value)) => void;
  reset: () => void;
  subscribe: (listener: () => void) => () => void;
}

let customer: string | null | undefined;
let customerChanges = 0;
/** What is set while no customer is known. A visitor's lasts only until the sign-in. */
const unowned = new Map<string, string>();
/** What a customer changes before their id is known. The stored values then change the same way. */
const early: (() => void)[] = [];
const listeners = new Set<() => void>();

function notify() {
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Gives a test of whether today's customer has signed out since, even if they are back by then. */
export function watchCustomer(): () => boolean {
  if (customer === undefined) return () => false;
  const changesSoFar = customerChanges;
  return () => customerChanges !== changesSoFar;
}

/**
 * Takes `null` for a customer who is signed in, but whose id isn't known yet. The id becomes part of
 * keys that outlast the sign-out, so it must not tell who was here.
 */
export function setStorageCustomer(id: string | null | undefined): void {
  if (id === customer) return;
  const isSameCustomer = customer === null && id !== undefined;
  customer = id;
  unowned.clear();
  const changes = early.splice(0);
  if (isSameCustomer) for (const change of changes) change();
  else customerChanges += 1;
  notify();
}

/** Where a store keeps a value of today's customer; nothing while none is known. */
export const getCustomerKey = (key: string): string | undefined =>
  customer ? `${key}@${customer}` : undefined;

/** Declares a value that outlasts a restart. Call it once for a key, outside any component. */
export function defineStoredValue<Value>(
  key: string,
  { default: initial, owner, schema, onDamaged }: StoredValueOptions<Value>,
): StoredValue<Value> {
  // Readers compare by identity, so the same text must give the same object.
  let last: { text: string | undefined; value: Value } = { text: undefined, value: initial };

  const storageKey = () => (owner === 'device' ? key : getCustomerKey(key));

  function parse(text: string | undefined): Value {
    if (text === undefined) return initial;
    try {
      const stored = JSON.parse(text);
      if (schema) return schema.parse(stored);
      return fits(stored, initial) ? stored : initial;
    } catch (error) {
      onDamaged?.(error);
      return initial;
    }
  }

  function get(): Value {
    const place = storageKey();
    const text = place ? persistentStorage.getString(place) : unowned.get(key);
    if (text !== last.text) last = { text, value: parse(text) };
    return last.value;
  }

  function write(text: string | undefined) {
    const place = storageKey();
    if (text === undefined) place ? persistentStorage.remove(place) : unowned.delete(key);
    else place ? persistentStorage.set(place, text) : unowned.set(key, text);
    notify();
  }

  function change(apply: () => void) {
    if (owner === 'customer' && customer === null) early.push(apply);
    apply();
  }

  return {
    get,
    set: (next) =>
      change(() => write(JSON.stringify(next instanceof Function ? next(get()) : next))),
    reset: () => change(() => write(undefined)),
    subscribe,
  };
}

/** Like `useState`, and every reader follows. */
export function useStoredValue<Value>(stored: StoredValue<Value>) {
  return [useSyncExternalStore(stored.subscribe, stored.get), stored.set] as const;
}
