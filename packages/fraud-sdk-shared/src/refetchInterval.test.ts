/** @jest-environment node */
import { refetchInterval } from './refetchInterval';

test.each([
  [undefined, 1_560_000],
  [{ expires: 0 }, 1_560_000],
  [{ expires: 6000 }, 880_000],
  [{ expires: 5100 }, -20_000],
  [{ state: { data: { data: { result: { expires: 6000 } } } } }, 880_000],
])('the session %j is fetched again in %d ms', (source, delay) => {
  jest.spyOn(Date, 'now').mockReturnValue(4_999_500);
  expect(refetchInterval(source)).toBe(delay);
});
