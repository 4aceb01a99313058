/*
 * Tests the recovery of saved requests, the checks on a decoded one, and the debounce that the
 * request field relies on. The fake clock starts at 0 for each test, so expiries and ages can be
 * written as small numbers.
 */
import { getFundingSDKAddress } from '../../../core/utils';
import { debounceAsync } from '../../../core/utils/debounceAsync';
import {
  findRecoverableLightningRequest,
  generateLightningRequestName,
  getRequestProblem,
  LIGHTNING_REQUEST_RECOVERABLE_TTL,
} from './lightningRequests';

beforeEach(() => jest.useFakeTimers({ now: 0 }));
afterEach(() => jest.useRealTimers());

test('the newest request is offered again, until its time is up', () => {
  // The default `id` is made before the body moves the clock, so 'older' is named at 0 ms, 'newer'
  // at 1 ms and the one without an address at 2 ms. That last one is the newest, yet must be
  // passed over; 'named' has no date in its name.
  const save = (address?: string, id = generateLightningRequestName()) => {
    jest.advanceTimersByTime(1);
    const addressModel = {
      id,
      asset: 'BTC',
      method: 'Lightning',
      verified: true,
      info: { address },
    };
    return getFundingSDKAddress({ mode: 'withdraw', asset: 'BTC', addressModel });
  };
  const saved = [save('older'), save('newer'), save(undefined), save('named', 'Lightning request')];
  expect(findRecoverableLightningRequest(saved, Date.now())).toBe('newer');
  // 'newer' is now exactly as old as the limit allows, 900001 - 1 = 900000 ms, which already
  // counts as too old.
  jest.setSystemTime(LIGHTNING_REQUEST_RECOVERABLE_TTL + 1);
  expect(findRecoverableLightningRequest(saved, Date.now())).toBeUndefined();
});

// With the clock at 0, an expiry of 0 has just passed and 1 is a second away. 1000 satoshis are
// exactly the minimum of 0.00001 and pass.
test.each([
  [undefined, 'invalid'],
  [{ num_satoshis: 1000, expiry: 0 }, 'expired'],
  [{ num_satoshis: 0, expiry: 1 }, 'noAmount'],
  [{ num_satoshis: 999, expiry: 1 }, 'belowMinimum'],
  [{ num_satoshis: 1000, expiry: 1 }, undefined],
  [{ num_satoshis: 50_000_001, expiry: 1 }, 'aboveMaximum'],
])('the request %j is %s', (decoded, type) => {
  expect(getRequestProblem(decoded, { minAmount: 0.00001, maxAmount: 0.5 }, Date.now())?.type).toBe(
    type,
  );
});

// The second call comes at 299 ms and restarts the pause, so `run` sees only 'ab'.
test('calls before a pause share the last one’s outcome, and later ones start anew', async () => {
  const run = jest.fn(async (text: string) => text || Promise.reject(new Error('empty')));
  const debounced = debounceAsync(run, 300);
  const first = debounced('a');
  jest.advanceTimersByTime(299);
  const second = debounced('ab');
  await jest.advanceTimersByTimeAsync(300);
  expect(await Promise.all([first, second])).toEqual(['ab', 'ab']);
  expect(run).toHaveBeenCalledTimes(1);
  const third = debounced('');
  jest.advanceTimersByTime(300);
  await expect(third).rejects.toThrow('empty');
});
