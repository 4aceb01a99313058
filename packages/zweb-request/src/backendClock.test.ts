import { backendNow, learnBackendTime } from './backendClock';

const MINUTE_MS = 60_000;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** By how much the app corrects the clock after an answer that took as long. */
function correctionAfter(
  offByMs: number,
  { tookMs = 80, dateMs = 40, headers = {} as Record<string, string> } = {},
) {
  const sentAt = Date.now();
  const date = new Date(sentAt + dateMs - offByMs).toUTCString();
  jest.advanceTimersByTime(tookMs);
  const all: Record<string, string> = { date, ...headers };
  learnBackendTime({ headers: { get: (name: string) => all[name] ?? null } } as never, sentAt);
  return backendNow() - Date.now();
}

test('a right clock is left alone, however long an answer takes', () => {
  for (let count = 0; count < 25; count += 1) expect(correctionAfter(0)).toBe(0);
  expect(correctionAfter(0, { tookMs: 29_000 })).toBe(0);
  expect(correctionAfter(0, { tookMs: 29_000, dateMs: 28_000 })).toBe(0);
  expect(correctionAfter(0, { headers: { date: '' } })).toBe(0);
});

test('a wrong clock is corrected to the second, until it has been put right', () => {
  for (const minutes of [11, -11, 0]) {
    const left = correctionAfter(minutes * MINUTE_MS) + minutes * MINUTE_MS;
    expect(Math.abs(left)).toBeLessThanOrEqual(1100);
  }
});

test('an answer out of a cache says nothing of the time', () => {
  const before = correctionAfter(0);
  const headers = { 'cache-control': 'private, max-age=3600' };
  expect(correctionAfter(11 * MINUTE_MS, { headers })).toBe(before);
});
