// Tests the loading of files ahead of a module, with fake timers and no network. A test plays the
// browser by calling onload or onerror on the preload links in the head.
jest.mock('expo/internal/async-require-module', () => jest.fn((id) => `module ${id}`));

const MINUTE_MS = 60_000;
const preloads = () => [...document.head.querySelectorAll('link')];

let asyncRequire;
beforeEach(() => {
  jest.useFakeTimers();
  // The module remembers fetched and silent files, so each test needs a fresh copy.
  jest.resetModules();
  globalThis.__chunks = {
    base: 'https://app.test/chunks.js',
    files: ['a.js', 'b.js'],
    needs: [[0], [0, 1]],
  };
  globalThis.__loadBundleAsync = jest.fn(async () => {});
  asyncRequire = require('./asyncRequire');
});

test('several screens that wait for a file fetch it once, for as long as others arrive', async () => {
  // The two modules need three files between them, but a.js is shared: two links.
  const screens = [asyncRequire(0), asyncRequire(1)];
  const [a, b] = preloads();
  expect(preloads()).toHaveLength(2);
  await jest.advanceTimersByTimeAsync(MINUTE_MS - 1000);
  b.onload();
  // By now a.js has waited 118 seconds; the arrival of b.js renewed its minute.
  await jest.advanceTimersByTimeAsync(MINUTE_MS - 1000);
  expect(preloads()).toEqual([a]);
  a.onload();
  expect(await Promise.all(screens)).toEqual(['module 0', 'module 1']);
  expect(globalThis.__loadBundleAsync).toHaveBeenCalledTimes(2);
});

test('a file that fails is asked for again before anybody hears of it', async () => {
  const screen = asyncRequire(0);
  preloads()[0].onerror();
  await jest.advanceTimersByTimeAsync(1000);
  preloads()[0].onload();
  expect(await screen).toBe('module 0');
});

test('a silent file gives its connection back and is told of, and has longer the next time', async () => {
  // Expecting the rejection before the clock moves keeps it from going unhandled.
  const first = expect(asyncRequire(0)).rejects.toThrow('a.js');
  await jest.advanceTimersByTimeAsync(MINUTE_MS + 1000);
  await first;
  expect(preloads()).toEqual([]);
  const second = asyncRequire(0);
  // The same wait that failed before is now survived, as a.js was silent once.
  await jest.advanceTimersByTimeAsync(MINUTE_MS + 1000);
  expect(preloads()).toHaveLength(1);
  preloads()[0].onload();
  expect(await second).toBe('module 0');
});
