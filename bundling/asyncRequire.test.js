/** @jest-environment node */
jest.mock('expo/internal/async-require-module', () => jest.fn((id) => `module ${id}`));

test('several screens that wait for a silent file ask for it anew together, and a late answer counts', async () => {
  jest.useFakeTimers();
  const answers = {};
  globalThis.__chunks = { base: 'https://app.test/chunks.js', files: ['a.js'], needs: [[0], [0]] };
  globalThis.__loadBundleAsync = (address) =>
    new Promise((resolve) => {
      answers[address] = [...(answers[address] ?? []), resolve];
    });
  const asyncRequire = require('./asyncRequire');
  const first = asyncRequire(0);
  await jest.advanceTimersByTimeAsync(1000);
  const second = asyncRequire(1);
  await jest.advanceTimersByTimeAsync(20_000);
  expect(Object.keys(answers)).toEqual(['https://app.test/a.js', 'https://app.test/a.js?1']);
  for (const answer of answers['https://app.test/a.js']) answer();
  expect(await Promise.all([first, second])).toEqual(['module 0', 'module 1']);
});
