/*
 * Checks what storeQueries leaves on the device and what a later launch finds there. Each start
 * makes a new client over the same ephemeralStorage, so a second start reads what the first has
 * written. Time is faked, and nothing is on the device until pass has run the delayed write.
 */
import { ephemeralStorage } from '@frontend/storage';
import { QueryClient } from '@tanstack/react-query';
import { isStoredQuery, storeQueries } from './storedQueries';

// The tests change this object to switch the release, which also reaches clients that have already
// started.
jest.mock('./platform', () => ({ release: 'first' }));

const HOUR_MS = 3_600_000;
const written = jest.spyOn(ephemeralStorage, 'set');
/**
 * Clears the record as it reads it, so each call tells only of the writes since the last one.
 */
const takeWritten = () => {
  const texts = written.mock.calls.map(([, text]) => String(text)).join();
  written.mockClear();
  return texts;
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  ephemeralStorage.clearAll();
  jest.useRealTimers();
});

/**
 * Longer than the second that a write is put off, and it lets promises settle between the timers.
 */
const pass = () => jest.advanceTimersByTimeAsync(2000);

/** Another launch of the app. */
function start() {
  const client = new QueryClient();
  const forget = storeQueries(client);
  // An hour is exactly the least gcTime that is stored. The backslash checks that a key with
  // characters to be escaped finds its answer again.
  const load = (name: string, answer: unknown = `${name}’s answer`) =>
    client.fetchQuery({ queryKey: [name, '\\'], queryFn: () => answer, gcTime: HOUR_MS });
  return { client, forget, load, read: (name: string) => client.getQueryData([name, '\\']) };
}

test('only what has changed is written, and the next start has all of it', async () => {
  const { client, load } = start();
  await Promise.all([load('assets'), load('texts')]);
  await pass();
  expect(takeWritten()).toMatch(/assets.*texts/);

  // Without a gcTime of its own the query has the library's five minutes, too short to be stored.
  await client.fetchQuery({ queryKey: ['price'], queryFn: () => 1 });
  await pass();
  expect(takeWritten()).toBe('');
  await load('texts', 'newer');
  await pass();
  expect(takeWritten()).toMatch(/^(?!.*assets).*newer/);

  const next = start();
  expect([next.read('assets'), next.read('texts')]).toEqual(['assets’s answer', 'newer']);
  // What a raised cache version drops, whether or not a screen has read it.
  expect(next.client.getQueryCache().getAll().every(isStoredQuery)).toBe(true);
  // An hour unread drops the answers from the caches, and the two seconds more let the delayed
  // write remove them from the device.
  await jest.advanceTimersByTimeAsync(HOUR_MS + 2000);
  expect(start().read('assets')).toBeUndefined();
});

test('what is forgotten is gone at once, but for what the cache still holds', async () => {
  const { client, forget, load } = start();
  await Promise.all([load('markets'), load('balances')]);
  await pass();
  client.removeQueries({ queryKey: ['balances'] });
  // Clears the device at once but not the cache. So the markets are written again a second later,
  // while the balances, removed from the cache before, stay away.
  forget();
  expect(start().read('markets')).toBeUndefined();
  await pass();
  const next = start();
  expect([next.read('markets'), next.read('balances')]).toEqual(['markets’s answer', undefined]);
});

test('another release, which may expect other shapes, finds nothing', async () => {
  ephemeralStorage.set('REACT_QUERY_OFFLINE_CACHE', 'of an earlier version');
  const { load } = start();
  await load('assets');
  await pass();
  expect(start().read('assets')).toBeDefined();
  Object.assign(jest.requireMock('./platform'), { release: 'second' });
  expect(start().read('assets')).toBeUndefined();
  // The release is gone too, as it is written only along with an answer.
  expect(ephemeralStorage.getAllKeys()).toEqual([]);
});

test('a tab that still runs the former release leaves no answers to the new one', async () => {
  const run = (release: string) => Object.assign(jest.requireMock('./platform'), { release });
  run('former');
  const former = start();
  await former.load('texts');
  await pass();
  run('new');
  await start().load('assets');
  await pass();
  // Both clients read the same release, so it is set to that of the tab whose write comes next.
  // That write finds the other release on the device and stops.
  run('former');
  await former.load('texts', 'of another shape');
  await pass();
  run('new');
  const next = start();
  expect([next.read('assets'), next.read('texts')]).toEqual(['assets’s answer', undefined]);
});

test('an answer is asked for again that was stored while the device’s date was ahead', async () => {
  jest.setSystemTime(Date.now() + HOUR_MS);
  await start().load('assets');
  await pass();
  // The answer is now dated almost an hour ahead, so the next start drops it.
  jest.setSystemTime(Date.now() - HOUR_MS);
  expect(start().read('assets')).toBeUndefined();
});

test('where the browser has no room, the app goes on', async () => {
  const { load, read } = start();
  // Fails the first write, that of the release, so the answer isn't stored either; the cache still
  // holds it.
  written.mockImplementationOnce(() => {
    throw new Error('QuotaExceededError');
  });
  await load('assets');
  await pass();
  expect(read('assets')).toBeDefined();
});
