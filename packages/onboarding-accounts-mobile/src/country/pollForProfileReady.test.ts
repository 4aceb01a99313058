/*
 * Runs the polling loop against scripted country answers on fake timers, and checks its outcome,
 * its number of reads and the fake time it took.
 */
import { pollForProfileReady } from './useUpdateProfile';

const mockRead = jest.fn();
jest.mock('@frontend/app-core', () => ({
  ...jest.requireActual('@frontend/app-core'),
  queryClient: { fetchQuery: () => mockRead() },
}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const FAILS = null;

test.each([
  ['is ready at once', ['DE'], 'ready', 1, 0],
  ['fails, is blank, and is ready', [FAILS, '  ', 'DE'], 'ready', 3, 6000],
  ['has its former country for a moment', ['US', 'DE'], 'ready', 2, 3000],
  ['stays without a country', [], 'COUNTRY_POLLING_TIMEOUT', 6, 15_000],
])('a profile that %s', async (_, countries, outcome, reads, waitedMs) => {
  // The count already includes the running call, so the first read takes entry 0. Past the end of
  // the list the country is undefined, which is how the empty list stands for a profile that stays
  // without one; FAILS is null to differ from that.
  mockRead.mockReset().mockImplementation(async () => {
    const country = countries[mockRead.mock.calls.length - 1];
    if (country === FAILS) throw new Error('Offline');
    return { data: { result: { country } } };
  });
  const start = Date.now();
  const ended = pollForProfileReady(undefined, undefined, (country) => country === 'DE')
    .then(() => 'ready')
    .catch((error: Error) => error.message)
    .then((result) => [result, mockRead.mock.calls.length, Date.now() - start]);
  await jest.advanceTimersByTimeAsync(20_000);
  expect(await ended).toEqual([outcome, reads, waitedMs]);
});
