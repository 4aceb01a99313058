jest.mock('expo/internal/async-require-module', () => jest.fn((id) => `module ${id}`));

const { LONGEST_LOADING_MS } = require('../packages/zweb-request/src/patience');

const preloads = () => [...document.head.querySelectorAll('link')];

let asyncRequire;
beforeEach(() => {
  jest.useFakeTimers();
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
  const screens = [asyncRequire(0), asyncRequire(1)];
  const [a, b] = preloads();
  expect(preloads()).toHaveLength(2);
  await jest.advanceTimersByTimeAsync(LONGEST_LOADING_MS - 1000);
  b.onload();
  await jest.advanceTimersByTimeAsync(LONGEST_LOADING_MS - 1000);
  expect(preloads()).toEqual([a]);
  a.onload();
  expect(await Promise.all(screens)).toEqual(['module 0', 'module 1']);
  expect(globalThis.__loadBundleAsync).toHaveBeenCalledTimes(2);
});

test('a silent file gives its connection back, and is asked for again', async () => {
  const screen = asyncRequire(0);
  const [silent] = preloads();
  await jest.advanceTimersByTimeAsync(LONGEST_LOADING_MS + 1000);
  expect(silent.isConnected).toBe(false);
  preloads()[0].onload();
  expect(await screen).toBe('module 0');
});
