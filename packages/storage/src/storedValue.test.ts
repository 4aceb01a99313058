/*
 * Runs stored values against the real stores while customers come and go. Every test shares the
 * module's customer, its unowned values and the persistent store, so each one must leave them
 * empty for the next. Most steps change the customer, write through a stored value, and then check
 * what the next reader gets.
 */
import { act, renderHook } from '@testing-library/react';
import {
  defineStoredValue,
  ephemeralStorage,
  persistentStorage,
  setStorageCustomer,
  textOrNull,
  useStoredValue,
  watchCustomer,
} from '.';

// Signing out whoever is still known also empties the unowned values and waiting changes, which
// `clearAll` does not reach. A hook may still be mounted, hence `act`.
afterEach(() => {
  act(() => setStorageCustomer(undefined));
  persistentStorage.clearAll();
});

test("a customer's value is hidden from the next one and waits for them; the device's stays", () => {
  const own = defineStoredValue('own', { default: 0, owner: 'customer' });
  const shared = defineStoredValue('shared', { default: 0, owner: 'device' });
  const { result } = renderHook(() => [useStoredValue(own)[0], useStoredValue(shared)[0]]);
  const as = (customer: string | undefined) => {
    act(() => setStorageCustomer(customer));
    return result.current;
  };

  as('ann');
  act(() => {
    own.set(1);
    own.set((count) => count + 1);
    shared.set(5);
  });
  expect(result.current).toEqual([2, 5]);
  expect(as(undefined)).toEqual([0, 5]);
  // With no customer this 9 is held in memory only, and bob's sign-in clears it: he reads 0, while
  // ann's 2 waits under her own key.
  act(() => own.set(9));
  expect(as('bob')).toEqual([0, 5]);
  expect(as('ann')).toEqual([2, 5]);
});

test('what is changed before the customer is known changes what they have stored', () => {
  const marks = defineStoredValue<string[]>('marks', { default: [], owner: 'customer' });
  const add = (mark: string) => marks.set((all) => [...all, mark]);
  setStorageCustomer('ann');
  add('old');
  setStorageCustomer(undefined);
  add('a visitor’s');
  setStorageCustomer(null);
  const hasLeft = watchCustomer();
  // With a null customer the change is applied in memory and also queued. Once ann is known it
  // runs again on her stored `['old']`, which gives `['old', 'new']`. Going from null to an id is
  // no departure, so `hasLeft` stays false.
  add('new');
  expect(marks.get()).toEqual(['new']);
  setStorageCustomer('ann');
  expect([marks.get(), hasLeft()]).toEqual([['old', 'new'], false]);

  setStorageCustomer(undefined);
  expect(hasLeft()).toBe(true);
  setStorageCustomer(null);
  add('of somebody who left');
  // Signing out from null throws the queue away, so bob's id finds nothing to replay.
  setStorageCustomer(undefined);
  setStorageCustomer(null);
  setStorageCustomer('bob');
  expect(marks.get()).toEqual([]);
});

test('only a text stands in for the text that is not there at first', () => {
  const reference = defineStoredValue('reference', {
    default: null,
    owner: 'device',
    schema: textOrNull,
  });
  // Writes past `set`, straight into the store; `get` still notices, because it compares the
  // stored text with the last one it parsed.
  const read = (text: string) => {
    persistentStorage.set('reference', text);
    return reference.get();
  };
  expect([read('"a1"'), read('{"a":1}'), read('7')]).toEqual(['a1', null, null]);
});

// Only the first fails to parse. The rest are valid JSON, but not a list free of nulls.
test.each(['{', '"text"', 'null', '[null]'])(
  'the damaged value %s reads as the default',
  (text) => {
    persistentStorage.set('list', text);
    expect(defineStoredValue('list', { default: ['a'], owner: 'device' }).get()).toEqual(['a']);
  },
);

test('where the browser has no room left, copies that can be fetched again give way', () => {
  const choice = defineStoredValue('choice', { default: '', owner: 'device' });
  // Halving from 4,194,304 characters down to 1 fills nearly all the room, so that the write below
  // has to push these copies out.
  for (let size = 2 ** 22; size >= 1; size /= 2) {
    try {
      ephemeralStorage.set(`copy ${size}`, 'x'.repeat(size));
    } catch {
      // Half of it may still fit.
    }
  }
  choice.set('dark');
  expect(choice.get()).toBe('dark');
});
