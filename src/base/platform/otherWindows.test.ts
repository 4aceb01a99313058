/*
 * Tries a persisted slice against changes that another tab makes to the same local storage.
 * openTab builds a store that persists and follows other windows, storeElsewhere plays the other
 * tab by writing the slice and sending the storage event, and readStored shows what ended up in
 * storage. Each test awaits change, which flushes, before it reads the storage, so that the write
 * has been tried by then.
 */
import { persistSlice } from '@frontend/app-core';
import { legacy_createStore, type UnknownAction } from '@reduxjs/toolkit';
import { persistStore } from 'redux-persist';
import { followOtherWindows } from '.';

/**
 * followOtherWindows takes the slice's key from what stands after 'persist:', here 'choices'.
 */
const PLACE = 'persistent\\persist:choices';
const initial = { theme: 'light', watchlist: ['BTC'], isHidden: false };
type Choices = typeof initial;

/**
 * Each field is JSON text within the JSON object: the theme light is stored with its own quotation
 * marks, and _persist, which carries the version, is encoded twice likewise.
 */
const toText = (fields: object, version: number) =>
  JSON.stringify(
    Object.fromEntries(
      Object.entries({ ...fields, _persist: { version, rehydrated: true } }).map(
        ([name, value]) => [name, JSON.stringify(value)],
      ),
    ),
  );

/**
 * A browser sends the storage event only to other windows, so a write made here has to be
 * announced by hand.
 */
function storeElsewhere(fields: object, version = 1) {
  const oldValue = localStorage.getItem(PLACE);
  const newValue = toText(fields, version);
  localStorage.setItem(PLACE, newValue);
  window.dispatchEvent(new StorageEvent('storage', { key: PLACE, oldValue, newValue }));
}

function readStored(): object {
  const slice: Record<string, string> = JSON.parse(localStorage.getItem(PLACE) ?? '{}');
  return Object.fromEntries(Object.entries(slice).map(([name, text]) => [name, JSON.parse(text)]));
}

async function openTab() {
  const reducer = persistSlice<Choices>(
    {
      key: 'choices',
      version: 1,
      migrations: { 1: (stored) => stored },
      fields: ['theme', 'watchlist', 'isHidden'],
    },
    (state = initial, action: UnknownAction) =>
      action.type === 'change' ? { ...state, ...(action.fields as object) } : state,
  );
  const store = legacy_createStore(reducer);
  const persistor = persistStore(store);
  followOtherWindows(store.dispatch);
  // What is passed as meanwhile runs between the dispatch and the flush, when the change is in the
  // state but need not be in storage yet.
  const change = async (fields: Partial<Choices>, meanwhile = () => {}) => {
    store.dispatch({ type: 'change', fields });
    meanwhile();
    await persistor.flush();
  };
  // Restoring the stored state is asynchronous, and gets a turn to finish before the first change.
  await new Promise((resolve) => setTimeout(resolve));
  await change({});
  return { change, getState: store.getState };
}

beforeEach(() => localStorage.clear());

test('what another tab has changed holds here, and outlasts a change made here', async () => {
  const { change, getState } = await openTab();
  await change({ theme: 'dark' });
  storeElsewhere({ ...initial, theme: 'dark', watchlist: ['BTC', 'ETH'] });
  expect(getState()).toMatchObject({ theme: 'dark', watchlist: ['BTC', 'ETH'] });
  await change({ isHidden: true });
  expect(readStored()).toMatchObject({
    theme: 'dark',
    watchlist: ['BTC', 'ETH'],
    isHidden: true,
  });
});

test('what another tab has changed can be changed back here', async () => {
  const { change } = await openTab();
  storeElsewhere({ ...initial, isHidden: true, watchlist: ['BTC', 'ETH'] });
  await change({ isHidden: false, watchlist: ['BTC'] });
  expect(readStored()).toMatchObject({ isHidden: false, watchlist: ['BTC'] });
});

test('a change that isn’t stored yet is kept beside another tab’s', async () => {
  const { change, getState } = await openTab();
  await change({ isHidden: true }, () => storeElsewhere({ ...initial, theme: 'dark' }));
  expect(getState()).toMatchObject({ theme: 'dark', isHidden: true });
  expect(readStored()).toMatchObject({ theme: 'dark', isHidden: true });
});

test('a tab of another release is not followed, and a newer one’s state is left alone', async () => {
  const { change, getState } = await openTab();
  // The slice has version 1, so an event with version 0 is dropped before it reaches the store.
  storeElsewhere({ ...initial, theme: 'base' }, 0);
  expect(getState().theme).toBe('light');
  await change({ isHidden: true });
  expect(readStored()).toMatchObject({ theme: 'light', isHidden: true });

  // This tab still takes its own change into its state, but its write must not replace the newer
  // slice.
  storeElsewhere({ theme: { name: 'dusk' } }, 2);
  await change({ theme: 'dark' });
  expect(getState().theme).toBe('dark');
  expect(readStored()).toMatchObject({ theme: { name: 'dusk' } });
});

test('a change that found no room is stored with the next one', async () => {
  const { change } = await openTab();
  jest.spyOn(console, 'error').mockImplementation(() => {});
  // Every write fails until mockRestore; the dark theme must then be stored along with isHidden.
  const store = jest.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
    throw new DOMException('It is full', 'QuotaExceededError');
  });
  await change({ theme: 'dark' });
  store.mockRestore();
  await change({ isHidden: true });
  expect(readStored()).toMatchObject({ theme: 'dark', isHidden: true });
});
