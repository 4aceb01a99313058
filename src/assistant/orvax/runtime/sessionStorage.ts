/*
 * Keeps conversation text on the device under keys tied to the current customer, and wipes it at
 * sign-out. The customer store and the sign-out effect share one lazily opened MMKV instance,
 * while the in-memory store offers the same interface without persistence.
 */
import type { Effect } from '@frontend/app-core';
import { filterSignOutAction } from '@frontend/monorepo-auth-native-legacy';
import { getCustomerKey, watchCustomer } from '@frontend/storage';
import { createMMKV, type MMKV } from 'react-native-mmkv';
import { ignoreElements, tap } from 'rxjs';

export interface OrvaxKeyValueStore {
  getString: (key: string) => string | undefined;
  set: (key: string, text: string) => void;
  remove: (key: string) => void;
}

export function createInMemoryOrvaxKeyValueStore(): OrvaxKeyValueStore {
  const texts = new Map<string, string>();
  return {
    getString: (key) => texts.get(key),
    set: (key, text) => void texts.set(key, text),
    remove: (key) => void texts.delete(key),
  };
}

let conversations: MMKV | undefined;

/** A store of its own, opened with the chat, since a long conversation would slow the start. */
function getConversations(): MMKV {
  conversations ??= createMMKV({ id: 'orvax' });
  return conversations;
}

/** Holds what belongs to today's customer. After they have left, nothing is read or written. */
export function createCustomerKeyValueStore(): OrvaxKeyValueStore {
  const hasLeft = watchCustomer();
  const store = getConversations();
  const whileHere = <Result>(key: string, use: (place: string) => Result) => {
    // Checked on every call, so a store still held after the customer has left turns quiet:
    // getString gives undefined, while set and remove do nothing. A missing customer key has the
    // same result.
    const place = hasLeft() ? undefined : getCustomerKey(key);
    return place === undefined ? undefined : use(place);
  };
  return {
    getString: (key) => whileHere(key, (place) => store.getString(place)),
    set: (key, text) => whileHere(key, (place) => store.set(place, text)),
    remove: (key) => void whileHere(key, (place) => store.remove(place)),
  };
}

export const forgetConversations$: Effect = (action$) =>
  filterSignOutAction(action$).pipe(
    tap(() => getConversations().clearAll()),
    ignoreElements(),
  );
